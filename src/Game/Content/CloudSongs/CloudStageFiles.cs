using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Content;

/// <summary>The bundles that a shared song brings for its stage. They stay open as long as the scene.</summary>
public static class CloudStageFiles
{
    private const string Ending = ".object.json";

    /// <summary>A routine. Nothing is told when the file is missing or damaged.</summary>
    /// <param name="take">Gets the template that the bundle is about.</param>
    public static IEnumerator Open(ResourceDownloadInfo file, Action<GameObject> take)
    {
        ResourceBundle? bundle = null;
        yield return AssetBundleCenter.Instance.LoadLocalAssetBundleAsync(
            file.localPath,
            isManualRelease: false,
            loadingText: "",
            opened => bundle = opened
        );
        if (bundle == null || FindPath(bundle, file.id) is not { } path)
            yield break;
        var reading = World.Current.Resources.Read(() => bundle.Load<Template>(path));
        yield return Wait.Until(() => reading.IsCompleted);
        if (reading is { IsCompletedSuccessfully: true, Result.Object: { } template })
            take(template);
    }

    /// <summary>Of that with the resource's id, or else the first one.</summary>
    private static string? FindPath(ResourceBundle bundle, string id)
    {
        var paths = bundle
            .Names.Where(name => name.EndsWith(Ending, StringComparison.Ordinal))
            .Select(name => name[..^Ending.Length])
            .Order(StringComparer.Ordinal)
            .ToList();
        return paths.Find(one => Path.GetFileName(one) == id) ?? paths.FirstOrDefault();
    }
}
