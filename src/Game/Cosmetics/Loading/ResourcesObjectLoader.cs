/*
 * Finds a built-in template by its path for the load in TemplateLoader: it starts a preload,
 * yields null until that is completed, then tells the template's object.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Brings what is built in.</summary>
public sealed class ResourcesObjectLoader(string path) : TemplateLoader
{
    public string Path => path;

    protected override IEnumerator Find(Action<GameObject> tell)
    {
        Frame.DebugLog.Log("START LOAD OBJECT FROM RESOUCE: " + path);
        var resources = World.Current.Resources;
        var reading = resources.Preload<Template>(path);
        while (!reading.IsCompleted)
            yield return null;
        // When nothing is told, TemplateLoader ends the load as failed.
        if (resources.Load<Template>(path) is { } template)
            tell(template.Object);
        else
            Log.Error("Couldn't not load object from " + path);
    }
}
