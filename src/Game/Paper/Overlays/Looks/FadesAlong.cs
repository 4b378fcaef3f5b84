using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Lets a group appear and disappear together with a picture.</summary>
public sealed class FadesAlong : Component
{
    public Image? leader;

    protected override void OnLateFrame()
    {
        if (leader != null && Get<AlphaGroup>() is { } group)
            group.alpha = leader.color.Alpha;
    }
}
