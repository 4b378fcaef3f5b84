using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>Which weeks the player has opened and cleared, in each mode.</summary>
public partial class LevelController
{
    /// <summary>The first week of a pack with enough weeks is open to everybody.</summary>
    public bool IsWeekUnlocked(GameMode mode, int week) =>
        FindWeek(week) is { } info
        && (IsFirstOfPack(info) || LocalProgressStore.IsWeekUnlocked(mode, info.weekId));

    /// <summary>New songs never lock a week.</summary>
    [Promised]
    public bool IsWeekInLockPeriod(int week) => false;

    /// <summary>0 when none is. A week of songs for free play alone is none of the story.</summary>
    public int GetMaxWeekUnlocked(GameMode mode) =>
        weeksInfo.FindLast(info => IsWeekUnlocked(mode, info.week) && IsTold(info.week))?.week ?? 0;

    public void UnlockWeek(int week, GameMode mode) => SetWeekUnlockStatus(mode, week, 1);

    public void SetWeekUnlockStatus(GameMode mode, int week, int value)
    {
        if (FindWeek(week) is { } info)
            LocalProgressStore.SetWeekUnlock(mode, info.weekId, value);
    }

    [Promised]
    public bool IsWeekCompleted(GameMode mode, int week) =>
        FindWeek(week) is { } info && LocalProgressStore.IsWeekComplete(mode, info.weekId);

    public void SetWeekCompleteStatus(GameMode mode, int week, int value)
    {
        if (FindWeek(week) is { } info)
            LocalProgressStore.SetWeekComplete(mode, info.weekId, value);
    }

    /// <summary>Every week up to this one, with falling and with rising notes.</summary>
    [Promised]
    public static void UnlockToWeek(int week)
    {
        SetCurrentWeekUnlock(week);
        foreach (var info in ins!.weeksInfo.Where(info => info.week <= week))
            Open(info.weekId, GameMode.StoryMode, GameMode.StoryModeNoteUp);
    }

    /// <summary>How far the player has come in the story, or in the live event.</summary>
    public static int GetCurrentWeekUnlock()
    {
        var store = LocalStoreHub.Instance.GetPlayerDataStorage();
        return ins?.gameMode == GameMode.StoryModeNoteUp
            ? store.GetNoteUpWeekUnlock()
            : store.GetStoryWeekUnlock();
    }

    /// <inheritdoc cref="GetCurrentWeekUnlock"/>
    public static void SetCurrentWeekUnlock(int week)
    {
        var store = LocalStoreHub.Instance.GetPlayerDataStorage();
        if (ins?.gameMode == GameMode.StoryModeNoteUp)
            store.SetNoteUpWeekUnlock(week);
        else
            store.SetStoryWeekUnlock(week);
    }

    /// <summary>The player leaves a week behind: opens what follows it, and goes to the first of those weeks.</summary>
    public static void CheckAndUnlockNextWeek(int week)
    {
        var level = ins!;
        var links = level.FindLinks(level.GetWeekIdByWeek(week));
        if (links == null)
            SetCurrentWeekUnlock(week + 1);
        string[] next = links?.nextWeeksIdCanUnlock ?? [level.GetWeekIdByWeek(week + 1)];
        foreach (var id in next)
            Open(id, level.gameMode);
        int first = level.listSong.FindIndex(song => song.weekId == next.FirstOrDefault());
        if (first >= 0)
            level.currentSongId = first;
    }

    private bool IsTold(int week) =>
        listSongAll.Exists(song => song.week == week && !song.isFreePlayOnly);

    /// <summary>Every catalogue has a week that the story begins with, whatever is listed now.</summary>
    private void UnlockFirstWeek()
    {
        foreach (var mode in GameModes.Where(mode => mode.StoryOf != null))
            if (listSongAll.Find(GameModes.Of(mode).Takes) is { } first)
                Open(first.weekId, mode);
    }

    private bool IsFirstOfPack(WeekInfo week)
    {
        int enough = GameConfig.MIN_WEEK_IN_MOD_TO_UNLOCK_FIRST_WEEK;
        var pack = weeksInfo.FindAll(info => info.modId == week.modId);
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
