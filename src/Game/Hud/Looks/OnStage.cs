using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Hud;

/// <summary>In a wide window, the middle of this is in that of the stage. Where that is depends on how the player taps.</summary>
internal sealed class OnStage : Component
{
    protected override void OnWake()
    {
        var place = Transform.Rectangle!;
        place.AnchorMin = place.AnchorMax = place.AnchorMin with { X = WideWindow.Middle };
    }
}
