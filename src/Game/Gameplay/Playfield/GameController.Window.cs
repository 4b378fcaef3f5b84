using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>How other ways to play fit the window.</summary>
public partial class GameController
{
    internal WindowFit WindowFit => field ??= new(this);

    /// <summary>Half of the height that is seen of the lanes at least, however wide the window is.</summary>
    internal virtual float SmallestCamera => 3.5f;

    /// <summary>How much of the lanes is seen, by what fits.</summary>
    internal virtual float LaneZoom => 1;

    /// <summary>For a new song. A running one keeps its place when only the window changes.</summary>
    public virtual void FitMapToScreen()
    {
        FitLayout();
        ResetGame();
        SetupMapLayers();
    }

    /// <inheritdoc cref="WindowFit.Run"/>
    internal virtual void FitLayout() => WindowFit.Run();

    /// <inheritdoc cref="WindowFit.Grow"/>
    public virtual void OnSizeChange(float oldSize, float newSize) =>
        WindowFit.Grow(oldSize, newSize);

    public virtual void SetupMapLayers()
    {
        StageSize.Update();
        if (IsWide)
            SecondRow.Add(mapData!);
        PutOnMapLayer(mapData!.GameObject);
        foreach (var part in mapData.GameObject.AllInChildren<WorldObjectPositionController>())
            part.OnUpdatePosition();
    }

    /// <inheritdoc cref="StageLayers.ShowOnStage"/>
    internal void PutOnMapLayer(GameObject stage) => StageLayers.ShowOnStage(stage, mapData!);

    /// <inheritdoc cref="StageLayers.SetLayerRecursively"/>
    [Promised]
    public void SetLayerRecursively(
        GameObject root,
        string layer,
        HashSet<GameObject>? exclusions = null
    ) => StageLayers.SetLayerRecursively(root, layer, exclusions);
}
