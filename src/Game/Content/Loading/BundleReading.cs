using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Content;

/// <summary>Finds things in open bundles by a part of their name, and reads them while the game goes on.</summary>
internal static class BundleReading
{
    /// <param name="tell">Told what was found; not called when there is nothing.</param>
    public static IEnumerator Find<T>(ResourceBundle bundle, string name, Action<T> tell)
        where T : class
    {
        Log.Info($"{name} - {string.Join(", ", bundle.Names)}");
        if (bundle.Find<T>(name) is not { } path)
            yield break;
        var reading = World.Current.Resources.Read(() => bundle.Load<T>(path));
        while (!reading.IsCompleted)
            yield return null;
        if (reading is { IsCompletedSuccessfully: true, Result: { } found })
            tell(found);
    }

    /// <summary>The template object itself, made while its bundle is still open.</summary>
    public static IEnumerator FindObject(
        ResourceBundle bundle,
        string name,
        Action<GameObject> tell
    ) => Find<Template>(bundle, name, template => tell(template.Object));
}
