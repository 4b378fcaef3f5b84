using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Which camera sees what.</summary>
internal static class StageLayers
{
    private const string MapLayer = "Map";

    /// <summary>What carries it keeps its layer.</summary>
    private const string LayerSkipTag = "LayerSkip";

    /// <summary>Lets the camera of the stage see it, and not that of the lanes.</summary>
    /// <param name="stage">A part of it, or all.</param>
    public static void ShowOnStage(GameObject stage, MapData map) =>
        SetLayerRecursively(stage, MapLayer, FindOwnLayers(stage, map));

    /// <param name="exclusions">What keeps its layer. Without any, all below the object keeps its own too.</param>
    public static void SetLayerRecursively(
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

    private static HashSet<GameObject> FindOwnLayers(GameObject stage, MapData map)
    {
        var own = new HashSet<GameObject>();
        AddTree(map.animCustomGameOver.OrNone()?.GameObject);
        foreach (var film in stage.AllInChildren<VideoPlayer>(includeInactive: true))
            if (FillsView(film))
                AddTree(film.GameObject);
        AddTree(map.introAsset.OrNone()?.GameObject);
        foreach (var template in FindLaneTemplates(map))
            AddTree(template);
        return own;

        // The others stand on the stage like its scenery. Openings and endings get their camera when they begin.
        bool FillsView(VideoPlayer film) =>
            film.targetCamera != null
            || new[] { map.listStartAnimation, map.listEndAnimation, map.listLoseAnimation }.Any(
                list => list.Contains(film.GameObject)
            );

        void AddTree(GameObject? root)
        {
            if (root != null)
                own.UnionWith(root.Tree());
        }
    }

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
}
