using System.Globalization;
using System.Text.Json;

namespace Lanternfall.Driving.Wandering;

/// <summary>
/// An account of a player's things that the game knows nothing of: it reads each save from the disk as it was written, so that
/// it also sees what a program that is killed between two saves would leave behind. Money never moves alone, what was won
/// once is not won again, and what belongs to the player stays.
/// </summary>
/// <param name="preferences">The game's file.</param>
/// <param name="journal">Goes on over all lives of a player.</param>
internal sealed class Ledger(string preferences, string journal)
{
    private const string NumberKey = "#save";

    /// <summary>Filled by every save with which progress leaves or comes, and empty or gone when its files have followed.</summary>
    private const string MoveKey = "OpenMove";

    /// <summary>Set by every save with which progress leaves.</summary>
    private const string LeavingKey = "SentBackup";

    /// <summary>There from the beginning of a ranked battle until its cups are settled.</summary>
    private const string BattleKey = "AbandonedGameIdKey";

    /// <summary>It burns while a song is sung, and fills up again by itself.</summary>
    private const string Oil = "PlayerItem-lamp_oil";

    /// <summary>The shop gives one for every advert.</summary>
    private const string LuckyStar = "num_LuckyStar";

    private const string Coins = "PlayerCoin";
    private const int CoinsOfABeginner = 100;

    private static readonly string[] Money =
    [
        Coins,
        "PlayerGem",
        "PlayerItem-",
        "num_",
        "gachaItem_",
    ];

    private static readonly string[] Belongings =
    [
        "unlock_",
        "UnlockCharacter",
        "WeekUnlock-",
        "AvatarIdStatus_",
        "AvatarFrameStatus_",
        "high_score_",
        "Rating_",
        "AchievementStorage_Collected_",
        "ReceivedLoginRewardKey",
        "EventRewardReceived-",
        "EventRewardClaimed-",
        "EventPoint-",
    ];

    /// <summary>What a save tells that changes such a key.</summary>
    private static readonly Dictionary<string, string> Deeds = new()
    {
        ["unlock_song_"] = "song opened",
        ["WeekUnlock-"] = "week opened",
        ["UnlockCharacter"] = "singer, stage or look won",
        ["AvatarIdStatus_"] = "face bought",
        ["_TotalClaimed"] = "pack bought",
        ["num_"] = "boost bought or used",
        ["gachaItem_"] = "lantern filled or drawn",
        ["login-bonus-claimed-"] = "login bonus collected",
        ["ReceivedLoginRewardKey"] = "event board's coins collected",
        ["EventRewardReceived-"] = "week of an event rewarded",
        ["EventRewardClaimed-"] = "event over and rewarded",
        ["EventPoint-"] = "points for an event",
        ["AchievementStorage_Collected_"] = "goal reached",
        ["ChallengeStorage_"] = "challenge sung",
        ["OpenBattleVictories"] = "battle won",
        ["OpenWeekPurchase"] = "week of battles bought",
        [BattleKey] = "ranked battle begun or counted",
    };

    private readonly Dictionary<string, string> values = [];
    private HashSet<string> gains = [];
    private int lastSave;
    private DateTime lastRead;

    /// <summary>What is gone from here and waits elsewhere, with how it was won: a beginner wins all of that again.</summary>
    private (Dictionary<string, string> Values, HashSet<string> Gains)? away;

    private bool isRecalling;

    /// <summary>Something cannot be right.</summary>
    public bool HasFound { get; private set; }

    /// <summary>Goes through all that was written down in earlier lives.</summary>
    public void Recall()
    {
        if (!File.Exists(journal))
            return;
        isRecalling = true;
        foreach (var line in File.ReadLines(journal))
            if (line.Split('\t', 2) is [var deed, var save])
                Take(JsonDocument.Parse(save).RootElement, deed);
        isRecalling = false;
    }

    /// <param name="deed">What the player does at this time: the day and, after a blank, some words.</param>
    public void Read(string deed)
    {
        if (!File.Exists(preferences) || File.GetLastWriteTimeUtc(preferences) == lastRead)
            return;
        lastRead = File.GetLastWriteTimeUtc(preferences);
        foreach (var line in ReadLines())
            if (TryParse(line) is { } save && save.GetProperty(NumberKey).GetInt32() > lastSave)
            {
                Take(save, deed);
                File.AppendAllText(journal, $"{deed}\t{line}\n");
            }
    }

    /// <summary>Without their checksums.</summary>
    private IEnumerable<string> ReadLines()
    {
        using var file = new FileStream(
            preferences,
            FileMode.Open,
            FileAccess.Read,
            FileShare.ReadWrite | FileShare.Delete
        );
        return new StreamReader(file)
            .ReadToEnd()
            .Split('\n')
            .Skip(1)
            .Select(line => line[..(line.LastIndexOf('}') + 1)]);
    }

    /// <summary>A program that was killed may have written half a line.</summary>
    private static JsonElement? TryParse(string line)
    {
        try
        {
            return JsonDocument.Parse(line).RootElement;
        }
        catch (JsonException)
        {
            return null;
        }
    }

    private void Take(JsonElement save, string deed)
    {
        lastSave = save.GetProperty(NumberKey).GetInt32();
        var before = new Dictionary<string, string>(values);
        var changed = new List<string>();
        foreach (var member in save.EnumerateObject())
        {
            var value =
                member.Value.ValueKind == JsonValueKind.Null ? null : member.Value.ToString();
            if (member.Name == NumberKey || values.GetValueOrDefault(member.Name) == value)
                continue;
            changed.Add(member.Name);
            if (value == null)
                values.Remove(member.Name);
            else
                values[member.Name] = value;
        }
        if (before.Count > 0)
            Check(before, changed, deed);
    }

    private void Check(Dictionary<string, string> before, List<string> changed, string deed)
    {
        if (changed.Contains(MoveKey) && values.GetValueOrDefault(MoveKey) is { Length: > 0 })
        {
            TakeMove(before, changed.Contains(LeavingKey), deed);
            return;
        }
        foreach (var (part, what) in Deeds)
            if (changed.Exists(key => key.Contains(part, StringComparison.Ordinal)))
                Reach(what);
        foreach (
            var key in changed.Where(key => IsOneOf(Belongings, key) && before.ContainsKey(key))
        )
            if (Amount(values, key) < Amount(before, key))
                Find(
                    $"LOST: {key} fell from {before[key]} to {values.GetValueOrDefault(key)}",
                    deed
                );
        var marks = changed.Where(key => !IsOneOf(Money, key)).Order().ToList();
        foreach (var key in changed.Where(key => IsOneOf(Money, key)))
        {
            int change = Amount(values, key) - Amount(before, key);
            bool isExchange = changed.Exists(other =>
                IsOneOf(Money, other)
                && (Amount(values, other) - Amount(before, other)) * change < 0
            );
            if (key != Oil)
                Reach(change < 0 ? "something paid for" : "something won");
            if (marks.Count == 0 && !isExchange && !IsWithoutTrace(key, deed))
                Find(
                    $"{(change < 0 ? "LOST" : "TWICE")}: {key} changed by {change}, and nothing else did",
                    deed
                );
            var gain =
                $"{deed.Split(' ')[0]} {key} {change} {string.Join(' ', marks.Select(mark => Describe(mark, before)))}";
            if (change > 0 && marks.Count > 0 && !isExchange && !gains.Add(gain))
                Find("TWICE: " + gain, deed);
        }
    }

    /// <summary>
    /// Money lights a lost song again, and a won one can bring more for an advert: neither leaves another trace. The adverts of the
    /// lobby are counted by the server. What a game saved just before it was killed is read at the next start.
    /// </summary>
    private static bool IsWithoutTrace(string key, string deed) =>
        key is Oil or LuckyStar
        || deed.Contains("Game", StringComparison.Ordinal)
        || key == Coins && deed.Contains(" Battle/", StringComparison.Ordinal)
        || deed.EndsWith(" start", StringComparison.Ordinal);

    private void TakeMove(Dictionary<string, string> before, bool isLeaving, string deed)
    {
        Reach(isLeaving ? "progress moved away" : "progress brought back");
        if (isLeaving)
        {
            away = (before, gains);
            gains = [];
        }
        else if (away is var (sent, won))
        {
            Compare(sent, deed);
            gains = won;
            away = null;
        }
    }

    /// <summary>Neither is anything missing, nor does he keep what he had as a beginner.</summary>
    private void Compare(Dictionary<string, string> sent, string deed)
    {
        foreach (var key in sent.Keys.Union(values.Keys))
            if (
                (IsOneOf(Money, key) || IsOneOf(Belongings, key))
                && values.GetValueOrDefault(key) != sent.GetValueOrDefault(key)
            )
                Find(
                    $"{(sent.ContainsKey(key) ? "LOST" : "TWICE")}: {key} was {sent.GetValueOrDefault(key)} and came back as {values.GetValueOrDefault(key)}",
                    deed
                );
    }

    private string Describe(string mark, Dictionary<string, string> before) =>
        $"{mark}={before.GetValueOrDefault(mark)}>{values.GetValueOrDefault(mark)}";

    private void Reach(string what)
    {
        if (!isRecalling)
            Console.WriteLine("Reached: " + what);
    }

    /// <summary>Said at once, as the program may not live to its end.</summary>
    private void Find(string what, string deed)
    {
        if (isRecalling)
            return;
        HasFound = true;
        Console.WriteLine($"{what} (save {lastSave}, {deed})");
    }

    private static bool IsOneOf(string[] parts, string key) =>
        Array.Exists(parts, one => key.Contains(one, StringComparison.Ordinal));

    private static int Amount(Dictionary<string, string> from, string key) =>
        int.TryParse(from.GetValueOrDefault(key), CultureInfo.InvariantCulture, out int amount)
            ? amount
        : key == Coins ? CoinsOfABeginner
        : 0;
}
