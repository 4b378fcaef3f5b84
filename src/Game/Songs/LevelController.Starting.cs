using Lanternfall.Engine;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Songs;

/// <summary>Every game begins here.</summary>
public partial class LevelController
{
    private const string Starting = "LevelController.ContinueGame: ";

    /// <summary>A week outside the player's progress: it ends with its last song and opens nothing.</summary>
    public bool IsTryWeek { get; private set; }

    /// <summary>Options that the player chose for another game are forgotten: those of this one are set after it.</summary>
    /// <param name="levelId">The song's id; empty in the story for the first song of the week.</param>
    /// <param name="isTryWeek">See <see cref="IsTryWeek"/>.</param>
    public void StartGame(GameMode mode, string levelId, bool isTryWeek = false)
    {
        ResetCustomSong();
        ContinueGame(mode, levelId.Replace("(Clone)", ""), isTryWeek);
        ClearScores();
    }

    /// <summary>The score of the story so far is kept.</summary>
    /// <inheritdoc cref="StartGame"/>
    public void ContinueGame(GameMode mode, string levelId, bool isTryWeek = false)
    {
        if (!keepSongIndex)
            currentSongId = 0;
        numRevival = 0;
        isWeekPaid = false;
        IsTryWeek = isTryWeek;
        SetGameMode(mode);
        if (IsStoryMode() || IsEventMode())
            levelId = PrepareWeek(levelId);
        var previous = listSong.ElementAtOrDefault(currentSongId)?.id;
        currentSongId = FindStart(levelId);
        if (currentSongId < 0)
        {
            DebugLog.LogWarning(
                Starting + $"Could not find level id {levelId}, resetting to index 0"
            );
            currentSongId = 0;
            Log.Info("Can not find level id " + levelId);
        }
        var song = GetCurrentSong();
        if (gameMode == GameMode.FreePlay && song != null)
            currentWeek = song.week;
        keepSongIndex = false;
        LogStart(
            $"Completed with Previous songId: {previous}, New songId: {song?.id}, Index: {currentSongId}"
        );
    }

    public void SetGameMode(GameMode mode)
    {
        if (gameMode == mode)
            return;
        gameMode = mode;
        UpdateListSong();
    }

    /// <summary>The player's options for a song are forgotten.</summary>
    public void ResetCustomSong()
    {
        startTimeCustom = 0;
        endTimeCustom = 0;
        isBotPlay = false;
        isCustomSong = false;
    }

    private string PrepareWeek(string levelId)
    {
        if (levelId.Length == 0)
            levelId = GetWeekSong(currentWeek).FirstOrDefault()?.id ?? "";
        isSwapCharacter = false;
        LogStart("Story mode, using levelId: " + levelId);
        return levelId;
    }

    /// <summary>The song's index, below 0 when there is none. An event that is over leaves the index as it is.</summary>
    private int FindStart(string levelId)
    {
        if (IsEventMode())
            return FindEventStart(levelId);
        if (gameMode == GameMode.Online)
            levelId = TakeSongOfBattle(levelId);
        int index = IndexOf(levelId);
        LogStart($"Standard mode, found song at index: {index} for levelId: {levelId}");
        return index;
    }

    private int FindEventStart(string levelId)
    {
        if (eventService.IsCurrentRegularEvent(eventId))
        {
            int index = listSong.FindIndex(song => song.id == levelId && song.week == currentWeek);
            LogStart("Regular event mode, found song at index: " + index);
            return index;
        }
        if (
            eventService.IsCurrentFarmingEvent(eventId)
            || eventService.IsCurrentPPRankingEvent(eventId)
        )
        {
            int index = IndexOf(levelId);
            LogStart("Farming event mode, found song at index: " + index);
            return index;
        }
        return currentSongId;
    }

    private static string TakeSongOfBattle(string levelId)
    {
        var agreed = BattleGameConfiguration.Instance.Settings.songId;
        if (agreed.Length == 0)
            return levelId;
        LogStart("Using custom song ID from BattleGameConfiguration: " + agreed);
        if (agreed != levelId)
            LogStart($"Overriding provided levelId: {levelId} with customSongId: {agreed}");
        return agreed;
    }

    private int IndexOf(string songId) => listSong.FindIndex(song => song.id == songId);

    private static void LogStart(string text) => DebugLog.Log(Starting + text);
}
