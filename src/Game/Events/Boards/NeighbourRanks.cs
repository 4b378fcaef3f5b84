using System.Globalization;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>
/// Where no server is set up, the neighbours sing along in events for points. In each event others are good at it, and they
/// have more with every day, so that a place has to be kept.
/// </summary>
internal static class NeighbourRanks
{
    private const int NotRewardedYet = -1;

    /// <summary>What the weakest and the strongest of them come to in the end.</summary>
    private static readonly (float Least, float Most) Gathered = (250, 45_000);

    /// <summary>The same where only the best songs count, each of them once.</summary>
    private static readonly (float Least, float Most) BestSongs = (120, 1650);

    private static readonly string[] Callings =
    [
        "",
        "Old ",
        "Young ",
        "Little ",
        "Aunt ",
        "Uncle ",
        "Cousin ",
        "Sister ",
        "Granny ",
    ];

    /// <summary>With the singer whose face they wear.</summary>
    private static readonly (string Name, string Face)[] Families =
    [
        ("Marigold", "tallow"),
        ("Tom", "bellows"),
        ("Pepper", "bobbin"),
        ("Fennel", "jack"),
        ("Bramble", "nell"),
        ("Fireflea", "baron"),
        ("Thimble", "twins"),
        ("Moss", "jack"),
        ("Clapper", "nell"),
        ("Sparrow", "bobbin"),
        ("Wendelin", "lustre"),
    ];

    /// <summary>Everybody who has points by now, the best first, and the player among them.</summary>
    public static GetLeaderboardResponse Rank(EventDataMaster live, int points)
    {
        var singers = Sing(live);
        if (points > 0)
            singers.Add((BoardKeys.Entry(GamePlayer.CachedDeviceId), points));
        var board = singers
            .Where(singer => singer.Points > 0)
            .OrderByDescending(singer => singer.Points)
            .Select((singer, place) => ToRow(singer.Key, singer.Points, place + 1, live.IsRunning));
        return new() { board = [.. board] };
    }

    /// <summary>0 for a player without points.</summary>
    public static int FindPlace(EventDataMaster live, int points) =>
        points > 0 ? 1 + Sing(live).Count(singer => singer.Points >= points) : 0;

    private static List<(string Key, int Points)> Sing(EventDataMaster live)
    {
        // The same ones sing equally well for all of the event, however often somebody looks.
        var chance = new Random(live.eventId.Aggregate(17, (seed, letter) => 31 * seed + letter));
        float past = FindPastShare(live);
        var (least, most) = live.eventType == EventMasterType.PP_RANKING ? BestSongs : Gathered;
        List<(string, int)> singers = [];
        foreach (var calling in Callings)
        foreach (var (name, face) in Families)
        {
            float end = least * MathF.Pow(most / least, chance.NextSingle());
            float haste = 0.6f + chance.NextSingle();
            var key = $"neighbour{singers.Count}_{calling}{name}_{face}|default";
            singers.Add((key, (int)(end * MathF.Pow(past, haste))));
        }
        return singers;
    }

    /// <summary>Of the time that the event runs.</summary>
    private static float FindPastShare(EventDataMaster live)
    {
        if (live.StartsAt is not { } start || live.EndsAt is not { } end || end <= start)
            return 1;
        return (float)Math.Clamp((GameTimeUtils.Now - start) / (end - start), 0, 1);
    }

    private static EventLeaderboardPlayer ToRow(string key, int points, int place, bool isRunning)
    {
        int rewarded = isRunning ? NotRewardedYet : place;
        return new()
        {
            playerId = $"{key}|{rewarded.ToString(CultureInfo.InvariantCulture)}",
            score = points,
            index = place,
        };
    }
}
