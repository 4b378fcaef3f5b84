using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Stage;

/// <summary>A skill as the content describes it. Many characters may share one.</summary>
public abstract class BaseSkill : Asset, ISkill
{
    public Sprite? icon;
    public string skillName = "";

    public Sprite? Icon => icon;
    string ISkill.Name => skillName;
    public abstract string Information { get; }
}
