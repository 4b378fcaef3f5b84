using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Fits stage and lanes to the screen, and prepares what play will need.</summary>
public partial class GameController
{
    /// <summary>The screen's size by that of the scene.</summary>
    internal float layoutScale = 1;
    internal float mainCameraSize;

    /// <summary>Of the stage.</summary>
    internal float baseMapScale;

    /// <summary>Of the map camera.</summary>
    internal float baseCameraSize;

    public virtual IEnumerator PreloadVideos()
    {
        yield break;
    }

    public virtual void FitMapToScreen() { }

    public virtual void OnSizeChange(float oldSize, float newSize) { }

    public virtual void SetupMapLayers() { }

    public void SetLayerRecursively(
        GameObject root,
        string layer,
        List<Transform>? exclusions = null
    ) { }

    public void CalculateDistanceMoving() { }

    /// <summary>Fills the pools, so that nothing has to be made while the song runs.</summary>
    public virtual void PreCacheTemplates() { }

    /// <summary>The player's own zoom of this song's stage.</summary>
    public void UpdateMapSize() { }
}
