using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;

namespace Lanternfall.Game.Frame;

/// <summary>Objects that the game names by a path and makes when it needs them, from a file or from code.</summary>
public static class Templates
{
    /// <summary>Tells how the object under a path is made. That happens when it is first needed.</summary>
    public static void Define(World world, string path, Action<GameObject> build) =>
        world.Resources.Put(path, new Template(world, path, build));

    /// <summary>
    /// The same for one of many that are seldom needed: it is forgotten again.
    /// </summary>
    /// <param name="read">Reads its pictures and sounds beside the game, before anything waits for them.</param>
    public static void DefineSeldom(
        World world,
        string path,
        Func<Asset?[]> read,
        Action<GameObject> build
    ) =>
        world.Resources.Put(
            path,
            () =>
            {
                var parts = read();
                return new Template(
                    world,
                    path,
                    root =>
                    {
                        build(root);
                        GC.KeepAlive(parts);
                    }
                );
            }
        );

    /// <summary>None, with a line in the log, when nothing is known under the path.</summary>
    public static GameObject? Make(string path, GameObject? parent = null)
    {
        var template = World.Current.Resources.Load<Template>(path);
        if (template == null)
            Log.Error("There is no template " + path);
        return template?.Copy(parent);
    }

    /// <summary>Makes something that outlives the scene.</summary>
    public static T MakeLasting<T>(string path)
        where T : class
    {
        var made = Make(path) ?? throw new FileNotFoundException("No template", path);
        made.KeepAcrossScenes();
        return made.Get<T>()
            ?? throw new InvalidOperationException($"{path} has no {typeof(T).Name}");
    }
}
