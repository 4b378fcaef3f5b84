using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Content;

/// <summary>A bundle file that was opened once.</summary>
public sealed class AssetBundleInfo(
    string absoluteLocalAssetPath,
    ResourceBundle assetBundle,
    bool isManualRelease,
    string activatedScene,
    string? bundleHash
)
{
    public readonly string absoluteLocalAssetPath = absoluteLocalAssetPath;
    public ResourceBundle assetBundle = assetBundle;

    /// <summary>It stays when its scene goes.</summary>
    public readonly bool isManualRelease = isManualRelease;

    /// <summary>The scene that it was opened in.</summary>
    public readonly string activatedScene = activatedScene;

    /// <summary>That scene has been loaded again since.</summary>
    public bool sceneLoadedSince;

    /// <summary>The same for files with the same content. None when the file could not be read.</summary>
    public string? bundleHash = bundleHash;

    public bool IsPresent => assetBundle.IsOpen;
}
