using System.Collections.Frozen;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Songs;

/// <summary>Where the weeks of the story take place, and who is at home there.</summary>
public static class WeekPlaces
{
    /// <summary>For what has no place of its own.</summary>
    public const string AnyPlace = "pictures/menu/songs";

    private const string Places = "pictures/weeks/";

    /// <summary>Who sings where. The places bear the weeks' ids.</summary>
    internal static readonly FrozenDictionary<string, string> Hosts = new Dictionary<string, string>
    {
        ["market"] = "baron",
        ["harbour"] = "tallow",
        ["garden"] = "jack",
        ["depot"] = "bellows",
        ["theatre"] = "twins",
        ["gate"] = "lustre",
    }.ToFrozenDictionary();

    /// <summary>Of all places.</summary>
    public static string[] Pictures => [.. Hosts.Keys.Select(place => Places + place)];

    /// <summary>The place; that of all songs for a week without one.</summary>
    public static string PictureOf(string weekId) =>
        Hosts.ContainsKey(weekId) ? Places + weekId : AnyPlace;

    /// <summary>Whom one sings against there; none for a place without a host.</summary>
    public static string? HostOf(string weekId) => Hosts.GetValueOrDefault(weekId);

    /// <summary>One of them, always the same for a name.</summary>
    public static string AnyHost(string name) =>
        Hosts.Values.Order().ElementAt(name.Sum(letter => letter) % Hosts.Count);

    /// <summary>Reads the scenery of a week in the background.</summary>
    public static Task Preload(World world, string weekId) =>
        Hosts.TryGetValue(weekId, out var host)
            ? world.Resources.Join(
                Dancer.Preload(world, host),
                world.Resources.Preload<Sprite>(Places + weekId)
            )
            : Task.CompletedTask;
}
