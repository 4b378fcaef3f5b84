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

    /// <summary>Of the line of sung words, as a share of the canal's width; and how far it stands over the horizon.</summary>
    private const float WordsWidth = 0.8f;
    private const float WordsUp = 0.095f;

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

    /// <summary>The gate would cut them off: they stand before it, over the health bar.</summary>
    internal override bool PlaceSungWords(GameObject line, float width)
    {
        StageLayers.SetLayerRecursively(line, "Default", []);
        var view = HopView.Of(World.Renderer.ScreenSize, 0);
        float up = view.Screen.Height - view.Horizon + WordsUp * view.Width;
        line.Transform.Position = mainCamera.ScreenToWorld(new(view.Screen.Width / 2, up));
        float unit = WordsWidth * GameScene.Width / width;
        line.Transform.LocalScale = new(unit / line.Parent!.Transform.Scale.X);
        return true;
    }

    internal override void FitLayout()
    {
        base.FitLayout();
        var screen = World.Renderer.ScreenSize;
        var view = HopView.Of(screen, 0);
        float width = view.Width;
        LaneCamera.Rest(GameScene.Width / 2 * screen.Y / width);
        StageCamera.Rest(GateSize);
        var middle = new Vector2(screen.X / 2, screen.Y - view.Gate);
        var radius = new Vector2(HopScenery.GateRadius * width);
        mapCamera!.viewport = new((middle - radius) / screen, (middle + radius) / screen);
    }
}
