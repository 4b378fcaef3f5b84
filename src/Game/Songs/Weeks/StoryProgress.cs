using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>
/// How far the player is in the story: which weeks are open and cleared in each way to play it, and which ones follow. A week
/// without links leads to the next number.
/// </summary>
public sealed class StoryProgress(LevelController level)
{
    /// <summary>Items that let a player choose how fast the notes of a song are.</summary>
    private const int GiftOfSpeed = 100;

    private SongCatalogue Catalogue => level.Catalogue;

    /// <summary>The first week that he has not left behind, in the story or in the live event.</summary>
    public int Reached
    {
        get => IsRising ? Store.GetNoteUpWeekUnlock() : Store.GetStoryWeekUnlock();
        set
        {
            if (IsRising)
                Store.SetNoteUpWeekUnlock(value);
            else
                Store.SetStoryWeekUnlock(value);
        }
    }

    private bool IsRising => level.Play.Mode == GameMode.StoryModeNoteUp;

    private static IPlayerDataStorage Store => LocalStoreHub.Instance.GetPlayerDataStorage();

    /// <summary>The first week of a pack with enough weeks is open to everybody.</summary>
    public bool IsOpen(GameMode mode, int week) =>
        Catalogue.FindWeek(week) is { } info
        && (IsFirstOfPack(info) || LocalProgressStore.IsWeekUnlocked(mode, info.weekId));

    /// <summary>0 when none is. A week of songs for free play alone is none of the story.</summary>
    public int FindLastOpen(GameMode mode) =>
        Catalogue.Weeks.FindLast(info => IsOpen(mode, info.week) && IsTold(info.week))?.week ?? 0;

    public void Open(int week, GameMode mode) => SetOpen(mode, week, 1);

    public void SetOpen(GameMode mode, int week, int value)
    {
        if (Catalogue.FindWeek(week) is { } info)
            LocalProgressStore.SetWeekUnlock(mode, info.weekId, value);
    }

    public bool IsCleared(GameMode mode, int week) =>
        Catalogue.FindWeek(week) is { } info
        && LocalProgressStore.IsWeekComplete(mode, info.weekId);

    public void SetCleared(GameMode mode, int week, int value)
    {
        if (Catalogue.FindWeek(week) is { } info)
            LocalProgressStore.SetWeekComplete(mode, info.weekId, value);
    }

    /// <summary>Every catalogue has a week that the story begins with, whatever is listed now.</summary>
    public void OpenFirstWeek()
    {
        foreach (var mode in GameModes.Where(mode => mode.StoryOf != null))
            if (Catalogue.Songs.Find(GameModes.Of(mode).Takes) is { } first)
                Open(first.weekId, mode);
    }

    /// <summary>Every week up to this one, with falling and with rising notes.</summary>
    public void OpenUpTo(int week)
    {
        Reached = week;
        foreach (var info in Catalogue.Weeks.Where(info => info.week <= week))
            Open(info.weekId, GameMode.StoryMode, GameMode.StoryModeNoteUp);
    }

    /// <summary>The player leaves a week behind: opens what follows it, and goes to the first of those weeks.</summary>
    public void LeaveBehind(int week)
    {
        var links = FindLinks(week);
        if (links == null)
            Reached = week + 1;
        string[] next = links?.nextWeeksIdCanUnlock ?? [Catalogue.GetWeekId(week + 1)];
        foreach (var id in next)
            Open(id, level.Play.Mode);
        int first = level.Songs.Listed.FindIndex(song => song.weekId == next.FirstOrDefault());
        if (first >= 0)
            level.Play.Index = first;
    }

    /// <summary>The lesson is over, or not wanted: the story begins without it from now on.</summary>
    public void CloseLesson()
    {
        if (!LocalProgressStore.IsLessonOpen())
            return;
        level.World.Preferences.SaveTogether(() =>
        {
            LocalProgressStore.SetLessonOpen(0);
            // How fast somebody likes his notes is no luxury.
            int count = LocalProgressStore.GetBoostItemCount(BoostItemKind.Speed);
            LocalProgressStore.SetBoostItemCount(BoostItemKind.Speed, count + GiftOfSpeed);
        });
        level.Songs.IsOutdated = true;
    }

    public List<int> GetNext(int week) => Follow(week, links => links.nextWeeksId);

    /// <summary>Those of the next weeks that its clearing opens.</summary>
    public List<int> GetOpenedBy(int week) => Follow(week, links => links.nextWeeksIdCanUnlock);

    /// <summary>Links to weeks that are not in the list lead nowhere.</summary>
    private List<int> Follow(int week, Func<WeekRelationship, string[]> choose) =>
        FindLinks(week) is { } links
            ?
            [
                .. choose(links)
                    .Select(id => Catalogue.Weeks.Find(info => info.weekId == id))
                    .OfType<WeekInfo>()
                    .Select(info => info.week),
            ]
            : [week + 1];

    private WeekRelationship? FindLinks(int week)
    {
        var id = Catalogue.GetWeekId(week);
        return Catalogue.WeekLinks.Find(links => links.weekId == id);
    }

    private bool IsTold(int week) =>
        Catalogue.Songs.Exists(song => song.week == week && !song.isFreePlayOnly);

    private bool IsFirstOfPack(WeekInfo week)
    {
        int enough = GameConfig.MIN_WEEK_IN_MOD_TO_UNLOCK_FIRST_WEEK;
        var pack = Catalogue.Weeks.FindAll(info => info.modId == week.modId);
        return enough >= 1 && pack.Count >= enough && pack.Min(info => info.week) == week.week;
    }

    private static void Open(string weekId, params GameMode[] modes)
    {
        if (weekId.Length == 0)
            return;
        foreach (var mode in modes)
            LocalProgressStore.SetWeekUnlock(mode, weekId, 1);
    }
}
