using System.Text.Json;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>
/// Values that retune the game, by short keys: those that come with the game, over them those for a game that has a server,
/// and over all a file "remote-values.json" in the player's folder.
/// </summary>
internal sealed class RemoteValues
{
    private readonly Dictionary<string, string> values = [];

    public RemoteValues(World world)
    {
        Take(() => world.Resources.Load<TextAsset>("remote-values")?.Text);
        if (LocalSettings.Server is { Length: > 0 } server)
            Take(() =>
                world
                    .Resources.Load<TextAsset>("remote-values-online")
                    ?.Text.Replace("{server}", server)
            );
        var own = Path.Combine(world.Data.Path, "remote-values.json");
        Take(() => File.Exists(own) ? File.ReadAllText(own) : null);
    }

    public string? Find(string key) => values.GetValueOrDefault(key);

    private void Take(Func<string?> read)
    {
        try
        {
            if (read() is { } json)
                foreach (var (key, value) in JsonTree.Parse(json).Members)
                    values[key] = value.AsText();
        }
        catch (Exception damage)
            when (damage is JsonException or IOException or UnauthorizedAccessException)
        {
            Log.Warning($"A file of remote values cannot be read: {damage.Message}");
        }
    }
}
