using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Gameplay;

/// <summary>Fits stage and lanes to the window.</summary>
internal sealed class WindowFit(GameController game)
{
    private const float PortraitAspect = 0.5625f;
    private const float LargestCamera = 10;
    private SceneMeasures? measures;
    private Vector2 fittedWindow;

    /// <summary>For scenes that see no less of their height in a wide window than in the widest that they are made for.</summary>
    public static float NarrowCamera => GameScene.Width / 2 / GameConfig.MAX_DEVICE_ASPECT;

    /// <summary>The window's size by that of the scene.</summary>
    public float Scale { get; private set; } = 1;

    /// <summary>To be called before anything moves the cameras.</summary>
    public void RememberScene()
    {
        if (measures != null)
            return;
        measures = new(game);
        game.StageCamera.Rest(measures.MapSize);
        game.StageCamera.Stand(measures.MapPlace);
    }

    /// <summary>Everything but the song itself.</summary>
    public void Run()
    {
        RememberScene();
        // They were on their way to what fitted before.
        game.World.Tweens.Kill(game.mainCamera);
        if (game.mapCamera.Exists())
            game.World.Tweens.Kill(game.mapCamera);
        measures!.Restore();
        fittedWindow = game.World.Screen.Size;
        float oldSize = game.mainCamera.size;
        float usual = game.AreLanesParted ? 1 / PortraitAspect : PortraitAspect;
        float ratio = usual / game.mainCamera.Aspect;
        float newSize =
            Math.Clamp(oldSize * ratio, game.SmallestCamera, LargestCamera) * game.LaneZoom;
        game.LaneCamera.Rest(newSize);
        Scale = newSize / oldSize;
        if (!game.Loading.IsDone)
            game.StageSize.Remember();
        game.StageCamera.Rest(FindStageSize(ratio));
        game.TapAreas.ReadHeights();
        game.OnSizeChange(oldSize, newSize);
        // The stage has grown or shrunk towards the middle of the scene: the camera stays before it.
        var place = measures.MapPlace * Scale;
        game.StageCamera.Stand(game.IsWide ? BelowEndOfSky(place) : place);
    }

    /// <summary>Lines and stage grow with the window.</summary>
    public void Grow(float oldSize, float newSize)
    {
        DebugLog.Log($"onSizeChange {oldSize} -> {newSize}");
        Scale = newSize / oldSize;
        game.bottom1Transform.LocalPosition *= Scale;
        game.topTransform.LocalPosition *= Scale;
        game.UpdateTapAreaPosition(0);
        if (game.background.Exists())
            game.background.Transform.LocalScale *= Scale;
    }

    /// <summary>The player may have resized the window. Notes on their way keep their time, and zooms that were set stay.</summary>
    public void Follow()
    {
        if (!game.Loading.IsDone || fittedWindow == game.World.Screen.Size)
            return;
        float stageZoom = game.StageCamera.Zoom;
        game.FitLayout();
        game.CameraNudge.End();
        game.LaneCamera.ComeBack();
        game.StageCamera.ComeBackTo(stageZoom);
    }

    /// <summary>A wide window shows as much of the stage as it is high, whatever the lanes do.</summary>
    /// <param name="ratio">Of the usual shape to that of the window.</param>
    private float FindStageSize(float ratio)
    {
        float usual = measures!.MapSize;
        if (!game.IsWide)
            return usual * (ratio * game.LaneZoom);
        float reach = game.mapData!.SingersReach;
        float share = WideWindow.ShareToSee(reach, game.StageSize.OwnScale, ratio);
        return Math.Min(usual * Scale * share, WideWindow.MostOfStage * Scale);
    }

    /// <summary>Who has to see far to both sides sees more of the floor, too, but nothing above the scenery.</summary>
    private Vector2 BelowEndOfSky(Vector2 place)
    {
        float highest = WideWindow.EndOfSky * Scale - game.StageCamera.UsualSize;
        return place with { Y = Math.Min(place.Y, highest) };
    }
}
