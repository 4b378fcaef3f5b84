using Lanternfall.Engine.Drawing;

namespace Lanternfall.Game.Content;

/// <summary>A pack of story weeks as the catalogue knows it.</summary>
public sealed class ModInfo
{
    public string modId = "";
    public string modName = "";
    public Sprite? icon;
    public string[] tags = [];
    public string[] listWeekId = [];
}
