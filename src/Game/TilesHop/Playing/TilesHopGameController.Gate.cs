using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.TilesHop;

/// <summary>The stage is seen through the gate at the end of the canal, and nowhere else.</summary>
public partial class TilesHopGameController
{
    /// <summary>Where feet are on the stages, in their own units.</summary>
    private const float Floor = 2.66f;

    /// <summary>From there to the middle of the gate.</summary>
    private const float AboveFeet = 1.4f;

    /// <summary>Half of what it shows, in units of the scene.</summary>
    private const float GateSize = 1.12f * GameScene.Width * HopScenery.GateRadius;

    /// <summary>Puts the floor of a stage at height 0, where singers come to when they are looked at.</summary>
    internal void PlaceStage(GameObject root)
    {
        var stand = new GameObject("stand", root);
        stand.Transform.LocalPosition = new(0, -Floor * StageScale);
        background!.SetParent(stand, keepWorld: false);
        mapCamera!.Transform.LocalPosition = new(0, AboveFeet);
        mapCamera.size = GateSize;
    }

    /// <summary>The gate grows with the window, and what it shows with the gate.</summary>
    public override void OnSizeChange(float oldSize, float newSize) { }

    protected override void FitLayout()
    {
        base.FitLayout();
        var screen = World.Renderer.ScreenSize;
        var view = HopView.Of(screen, 0);
        float width = view.Width;
        mainCamera.size = mainCameraSize = GameScene.Width / 2 * screen.Y / width;
        mapCamera!.size = baseCameraSize = cameraSize = GateSize;
        var middle = new Vector2(screen.X / 2, screen.Y - view.Gate);
        var radius = new Vector2(HopScenery.GateRadius * width);
        mapCamera.viewport = new((middle - radius) / screen, (middle + radius) / screen);
    }
}
