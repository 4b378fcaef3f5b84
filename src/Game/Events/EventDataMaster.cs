using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>A live event, as the song catalogue tells of it. Its times are those of the server.</summary>
public sealed class EventDataMaster
{
    public string eventId = "";
    public string eventName = "";
    public string eventDescription = "";
    public string bgUrl = "";
    public EventMasterType eventType;

    /// <summary>In the order in which they are played.</summary>
    public List<EventWeekData> eventWeeksData = [];
    public List<RankingRewardData> rankingRewards = [];
    public string startTime = "";

    /// <summary>From here on nobody can play for it.</summary>
    public string endTime = "";

    /// <summary>Until here its results are told.</summary>
    public string closeTime = "";

    /// <summary>What a song of it costs; none when it is free.</summary>
    public ItemMaster? itemRequired;

    /// <summary>It begins anew with every month between its times, under an id of that month: all start from nothing.</summary>
    public bool isMonthly;

    /// <summary>By their ids. Whoever shows an event asks for it again and again.</summary>
    private readonly Dictionary<string, EventDataMaster> editions = [];

    /// <summary>A time that is missing or unreadable fits no comparison: such an event never runs.</summary>
    public bool IsRunning
    {
        get
        {
            var now = GameTimeUtils.Now;
            return StartsAt <= now && EndsAt > now;
        }
    }

    /// <summary>It is over, and its results are still told.</summary>
    public bool IsClosing
    {
        get
        {
            var now = GameTimeUtils.Now;
            return EndsAt <= now && ReadTime(closeTime) > now;
        }
    }

    public DateTime? StartsAt => ReadTime(startTime);

    public DateTime? EndsAt => ReadTime(endTime);

    /// <summary>
    /// The week whose stage is seen behind the event. One that is sung week by week begins with its first; the others take
    /// their last, so that events look different.
    /// </summary>
    public string StageWeekId =>
        (
            eventType == EventMasterType.REGULAR
                ? eventWeeksData.FirstOrDefault()
                : eventWeeksData.LastOrDefault()
        )?.weekId
        ?? "";

    public int RewardedPlaces => rankingRewards.Select(band => band.rankTo).DefaultIfEmpty().Max();

    /// <param name="month">Its first day.</param>
    public EventDataMaster InMonth(DateTime month)
    {
        var id = $"{eventId}-{month.ToString("yyyy-MM", CultureInfo.InvariantCulture)}";
        if (editions.TryGetValue(id, out var known))
            return known;
        var edition = (EventDataMaster)MemberwiseClone();
        edition.eventId = id;
        edition.startTime = WriteTime(month);
        edition.endTime = edition.closeTime = WriteTime(month.AddMonths(1));
        TakeOverInto(id);
        return editions[id] = edition;
    }

    /// <summary>The event was not always monthly: the first edition that is seen has what was earned before.</summary>
    private void TakeOverInto(string edition)
    {
        var preferences = World.Current.Preferences;
        if (!KeysOf(eventId).Any(preferences.Has))
            return;
        preferences.SaveTogether(() =>
        {
            int points =
                LocalProgressStore.GetEventPoint(eventId)
                + LocalProgressStore.GetEventPoint(edition);
            foreach (var (key, to) in KeysOf(eventId).Zip(KeysOf(edition)))
                preferences.Rename(key, to);
            LocalProgressStore.SetEventPoint(edition, points);
        });
        if (PPRankingService.LoadAllSongPP(eventId) is { listPlayerPP.Count: > 0 } songs)
            PPRankingService.SavePlayerPPList(edition, songs);
    }

    /// <summary>What the player has in an event. Other keys may contain its id too: it can be that of a week.</summary>
    private IEnumerable<string> KeysOf(string id) =>
        [
            $"EventPoint-{id}",
            $"EventRank-{id}",
            $"EventSong-{id}",
            $"EventRewardClaimed-{id}",
            $"{id}current-week-unlock",
            $"listPlayerPP_{id}",
            .. eventWeeksData.Select(week => $"EventRewardReceived-{id}-{week.weekId}"),
            .. LevelController.ins?.Catalogue.Songs.Select(song =>
                $"high_score_{GameMode.EventMode}_{id}{song.id}"
            ) ?? [],
        ];

    /// <summary>Where bands overlap, the first one holds. None for a place that wins nothing.</summary>
    public List<RewardData>? GetRankingRewards(int rank) =>
        rankingRewards.Find(band => band.rankFrom <= rank && rank <= band.rankTo)?.rewards;

    private static string WriteTime(DateTime time) =>
        time.ToString(EventLeaderboardService.EVENT_DATE_FORMAT, CultureInfo.InvariantCulture);

    private static DateTime? ReadTime(string text) =>
        DateTime.TryParseExact(
            text,
            EventLeaderboardService.EVENT_DATE_FORMAT,
            CultureInfo.InvariantCulture,
            DateTimeStyles.None,
            out var time
        )
            ? time
            : null;
}

/// <summary>How a live event is played. Stored as its number.</summary>
public enum EventMasterType
{
    /// <summary>Week by week.</summary>
    REGULAR,

    /// <summary>Every song brings points.</summary>
    FARMING,

    /// <summary>Nobody can take part in these yet.</summary>
    RANKING,

    /// <summary>The best songs count.</summary>
    PP_RANKING,
}

/// <summary>A week of songs that belongs to a live event.</summary>
public sealed class EventWeekData
{
    /// <summary>Of the catalogue's week that has the songs.</summary>
    public string weekId = "";
    public string weekName = "";

    /// <summary>All songs of the week are played like this.</summary>
    public GameDifficulty gameDifficultMode;
    public List<RewardData> rewards = [];
}

/// <summary>What the places from one to another win.</summary>
public sealed class RankingRewardData
{
    public int rankFrom;
    public int rankTo;
    public List<RewardData> rewards = [];
}
