using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Fits stage and lanes to the screen.</summary>
public partial class GameController
{
    private const string MapLayer = "Map";

    /// <summary>What carries it keeps its layer.</summary>
    private const string LayerSkipTag = "LayerSkip";
    private const float PortraitAspect = 0.5625f;
    private const float LargestCamera = 10;

    /// <summary>The screen's size by that of the scene.</summary>
    internal float layoutScale = 1;

    private SceneMeasures? measures;
    private Vector2 fittedScreen;

    /// <summary>Half of the height that is seen of the lanes at least, however wide the window is.</summary>
    protected virtual float SmallestCamera => 3.5f;

    /// <summary>For scenes that see no less of their height in a wide window than in the widest that they are made for.</summary>
    protected static float NarrowCamera => GameScene.Width / 2 / GameConfig.MAX_DEVICE_ASPECT;

    /// <summary>How much of the lanes is seen, by what fits.</summary>
    protected virtual float LaneZoom => 1;

    /// <summary>For a new song. A running one keeps its place when only the window changes.</summary>
    public virtual void FitMapToScreen()
    {
        FitLayout();
        ResetGame();
        SetupMapLayers();
    }

    public virtual void OnSizeChange(float oldSize, float newSize)
    {
        DebugLog.Log($"onSizeChange {oldSize} -> {newSize}");
        layoutScale = newSize / oldSize;
        bottom1Transform.LocalPosition *= layoutScale;
        topTransform.LocalPosition *= layoutScale;
        topLinePosition = topTransform.Position;
        bottomLinePosition = bottom1Transform.Position;
        UpdateTapAreaPosition(0);
        if (background.Exists())
            background.Transform.LocalScale *= layoutScale;
    }

    public virtual void SetupMapLayers()
    {
        StageSize.UpdateMapSize();
        if (IsWide)
            SecondRow.Add(mapData!);
        PutOnMapLayer(mapData!.GameObject);
        foreach (var part in mapData.GameObject.AllInChildren<WorldObjectPositionController>())
            part.OnUpdatePosition();
    }

    /// <summary>Lets the camera of the stage see it, and not that of the lanes.</summary>
    public void PutOnMapLayer(GameObject stage) =>
        SetLayerRecursively(stage, MapLayer, FindOwnLayers(stage));

    /// <param name="exclusions">What keeps its layer. Without any, all below the object keeps its own too.</param>
    public void SetLayerRecursively(
        GameObject root,
        string layer,
        HashSet<GameObject>? exclusions = null
    )
    {
        int number = Layers.Named(layer);
        if (root.Tag == LayerSkipTag || exclusions?.Contains(root) == true)
            return;
        root.Layer = number;
        if (exclusions == null)
            return;
        foreach (var one in root.Tree())
            if (one.Tag != LayerSkipTag && !exclusions.Contains(one))
                one.Layer = number;
    }

    public void CalculateDistanceMoving()
    {
        float line = GetPerfectArea(isNoteDownToUp)!.Position.Y;
        distanceMoving = Math.Abs(defaulBoxPos[0].LocalPosition.Y - line);
        DebugLog.Log("distanceMoving :: " + distanceMoving);
    }

    /// <summary>Everything but the song itself. May be called again whenever the screen has changed.</summary>
    protected virtual void FitLayout()
    {
        RememberScene();
        measures!.Restore();
        fittedScreen = World.Screen.Size;
        float oldSize = mainCamera.size;
        float usual = AreLanesParted ? 1 / PortraitAspect : PortraitAspect;
        float ratio = usual / mainCamera.Aspect;
        float newSize = Math.Clamp(oldSize * ratio, SmallestCamera, LargestCamera) * LaneZoom;
        LaneCamera.Rest(newSize);
        layoutScale = newSize / oldSize;
        if (!Loading.IsDone)
            StageSize.Remember();
        if (mapCamera.Exists())
        {
            // A wide window shows as much of the stage as it is high, whatever the lanes do.
            float stageScale = IsWide ? layoutScale : ratio * LaneZoom;
            float size = mapCamera.size * stageScale * ShowAllOfStage(ratio);
            if (IsWide)
                size = Math.Min(size, WideWindow.MostOfStage * layoutScale);
            StageCamera.Rest(size);
        }
        TapAreas.ReadHeights();
        OnSizeChange(oldSize, newSize);
        // The stage has grown or shrunk towards the middle of the scene: the camera stays before it.
        var place = measures.MapPlace * layoutScale;
        StageCamera.Stand(IsWide ? BelowEndOfSky(place) : place);
    }

    internal void RememberScene()
    {
        if (measures != null)
            return;
        measures = new(this);
        StageCamera.Rest(measures.MapSize);
        StageCamera.Stand(measures.MapPlace);
    }

    /// <summary>The player has resized the window. Notes on their way keep their time, and zooms that were set stay.</summary>
    protected void FollowScreen()
    {
        if (!Loading.IsDone || fittedScreen == World.Screen.Size)
            return;
        World.Tweens.Kill(mainCamera);
        if (mapCamera.Exists())
            World.Tweens.Kill(mapCamera);
        float stageZoom = StageCamera.Zoom;
        FitLayout();
        CameraNudge.End();
        LaneCamera.ComeBack();
        StageCamera.ComeBackTo(stageZoom);
    }

    /// <summary>Who has to see far to both sides sees more of the floor, too, but nothing above the scenery.</summary>
    private Vector2 BelowEndOfSky(Vector2 place)
    {
        float highest = WideWindow.EndOfSky * layoutScale - StageCamera.baseCameraSize;
        return place with { Y = Math.Min(place.Y, highest) };
    }

    /// <param name="ratio">Of the usual shape to that of the window.</param>
    private float ShowAllOfStage(float ratio) =>
        IsWide ? WideWindow.ShareToSee(mapData!.SingersReach, StageSize.baseMapScale, ratio) : 1;

    /// <summary>Targets and notes may stand on the stage that brings them, but are seen in the lanes.</summary>
    private static IEnumerable<GameObject?> FindLaneTemplates(MapData stage) =>
        new[]
        {
            stage.tapArea,
            stage.perfectArea,
            stage.shortNote,
            stage.longNote,
            stage.tapEffect,
        }.Concat(
            stage.noteMappingData?.listNotePrefab.SelectMany(look =>
                new[] { look.GetTemplate(false), look.GetTemplate(true) }
            )
                ?? []
        );

    private HashSet<GameObject> FindOwnLayers(GameObject stage)
    {
        var own = new HashSet<GameObject>();
        AddTree(mapData!.animCustomGameOver.OrNone()?.GameObject);
        foreach (var film in stage.AllInChildren<VideoPlayer>(includeInactive: true))
            if (FillsView(film))
                AddTree(film.GameObject);
        AddTree(mapData.introAsset.OrNone()?.GameObject);
        foreach (var template in FindLaneTemplates(mapData))
            AddTree(template);
        return own;

        // The others stand on the stage like its scenery. Openings and endings get their camera when they begin.
        bool FillsView(VideoPlayer film) =>
            film.targetCamera != null
            || new[]
            {
                mapData.listStartAnimation,
                mapData.listEndAnimation,
                mapData.listLoseAnimation,
            }.Any(list => list.Contains(film.GameObject));

        void AddTree(GameObject? root)
        {
            if (root != null)
                own.UnionWith(root.Tree());
        }
    }
}
