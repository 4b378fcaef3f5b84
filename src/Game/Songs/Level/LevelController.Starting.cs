using Lanternfall.Engine;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Songs;

/// <summary>Every game begins here.</summary>
public partial class LevelController
{
    private const string Starting = "LevelController.ContinueGame: ";

    /// <summary>The next start keeps the index to which a jump led.</summary>
    private bool keepSongIndex;

    /// <summary>Makes the song the present one. Its scene is still to be opened.</summary>
    public void StartGame(SongStart wanted)
    {
        start = wanted;
        isSwapCharacter = wanted.IsSwapped;
        isWeekPaid = false;
        if (!wanted.GoesOn)
            BeginRun();
        numRevival = wanted.Revivals;
        if (!keepSongIndex)
            currentSongId = 0;
        SetGameMode(wanted.Mode);
        var id = wanted.SongId.Replace("(Clone)", "");
        if (IsStoryMode() || IsEventMode())
            id = PrepareWeek(id);
        FindStart(id);
        keepSongIndex = false;
    }

    /// <summary>As hard as the song before, and with the same part for the player.</summary>
    public void StartGame(GameMode mode, string levelId, bool isTryWeek = false) =>
        StartGame(LikeThis(levelId) with { Mode = mode, IsTryWeek = isTryWeek, GoesOn = false });

    /// <summary>The score of the run so far is kept.</summary>
    /// <inheritdoc cref="StartGame(GameMode, string, bool)"/>
    [Promised]
    public void ContinueGame(GameMode mode, string levelId, bool isTryWeek = false) =>
        StartGame(LikeThis(levelId) with { Mode = mode, IsTryWeek = isTryWeek, GoesOn = true });

    /// <summary>To play another song in the way of this one, but for what was chosen for this one alone.</summary>
    public SongStart LikeThis(string songId) =>
        new(gameMode, songId)
        {
            Difficulty = start.Difficulty,
            IsSwapped = start.IsSwapped,
            IsFirstLower = start.IsFirstLower,
            Singer = start.Singer,
            Challenge = start.Challenge,
            Shared = start.Shared,
            IsTryWeek = start.IsTryWeek,
            BackTo = start.BackTo,
            GoesOn = IsStoryMode(),
        };

    private string PrepareWeek(string levelId)
    {
        if (levelId.Length == 0)
            levelId = Songs.OfWeek(currentWeek).FirstOrDefault()?.id ?? "";
        start = start with { IsSwapped = false };
        isSwapCharacter = false;
        LogStart("Story mode, using levelId: " + levelId);
        return levelId;
    }

    private void FindStart(string levelId)
    {
        var previous = Songs.Listed.ElementAtOrDefault(currentSongId)?.id;
        currentSongId = FindIndex(levelId);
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
        LogStart(
            $"Completed with Previous songId: {previous}, New songId: {song?.id}, Index: {currentSongId}"
        );
    }

    /// <summary>Below 0 when there is no such song. An event that is over leaves the index as it is.</summary>
    private int FindIndex(string levelId)
    {
        if (IsEventMode())
            return FindEventStart(levelId);
        if (gameMode == GameMode.Online)
            levelId = TakeSongOfBattle(levelId);
        int index = Songs.IndexOf(levelId);
        LogStart($"Standard mode, found song at index: {index} for levelId: {levelId}");
        return index;
    }

    private int FindEventStart(string levelId)
    {
        if (eventService.IsCurrentRegularEvent(eventId))
        {
            int index = Songs.Listed.FindIndex(song =>
                song.id == levelId && song.week == currentWeek
            );
            LogStart("Regular event mode, found song at index: " + index);
            return index;
        }
        if (
            eventService.IsCurrentFarmingEvent(eventId)
            || eventService.IsCurrentPPRankingEvent(eventId)
        )
        {
            int index = Songs.IndexOf(levelId);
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

    private int IndexOf(string songId) => Songs.Listed.FindIndex(song => song.id == songId);

    private static void LogStart(string text) => DebugLog.Log(Starting + text);
}
