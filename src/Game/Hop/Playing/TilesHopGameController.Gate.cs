using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.TilesHop;

/// <summary>The stage is seen through the gate at the end of the canal, and nowhere else.</summary>
public partial class TilesHopGameController
{
    /// <summary>Where feet are on the stages, in their own units.</summary>
    private const float Floor = 2.66f;

    /// <summary>From there to the middle of the gate.</summary>
    private const float AboveFeet = 1.25f;

    /// <summary>Puts the floor of a stage at height 0, where singers come to when they are looked at.</summary>
    internal void PlaceStage(GameObject root)
    {
        var stand = new GameObject("stand", root);
        stand.Transform.LocalPosition = new(0, -Floor * StageScale);
        background!.SetParent(stand, keepWorld: false);
        mapCamera!.Transform.LocalPosition = new(0, AboveFeet);
        mapCamera.size = GameScene.Width * HopScenery.GateRadius;
    }

    protected override void FitLayout()
    {
        base.FitLayout();
        var screen = World.Renderer.ScreenSize;
        const float radius = HopScenery.GateRadius;
        float high = radius * screen.X / screen.Y;
        float middle = 1 - HopScenery.GateHeight * screen.X / screen.Y;
        mapCamera!.viewport = new(0.5f - radius, middle - high, 2 * radius, 2 * high);
    }
}
