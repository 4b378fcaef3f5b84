using Lanternfall.Engine;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Songs;

/// <summary>Every game begins here.</summary>
public sealed partial class PresentPlay
{
    private const string Starting = "LevelController.ContinueGame: ";

    /// <summary>The next start keeps the index to which a jump led.</summary>
    private bool keepSongIndex;

    /// <summary>Makes the song the present one. Its scene is still to be opened.</summary>
    public void Begin(SongStart wanted)
    {
        Start = wanted;
        IsSwapped = wanted.IsSwapped;
        level.WeekBonus.Reset();
        // A way to play without such a choice would end with that of the song before.
        (DataTransaction.Instance.otherStage, DataTransaction.Instance.guests) = (null, []);
        if (!wanted.GoesOn)
            BeginRun();
        Revivals = wanted.Revivals;
        if (!keepSongIndex)
            Index = 0;
        SetMode(wanted.Mode);
        var id = wanted.SongId.Replace("(Clone)", "");
        if (IsStory || IsEvent)
            id = PrepareWeek(id);
        FindStart(id);
        keepSongIndex = false;
    }

    /// <summary>As hard as the song before, and with the same part for the player.</summary>
    public void Begin(GameMode mode, string songId, bool isTryWeek = false) =>
        Begin(LikeThis(songId) with { Mode = mode, IsTryWeek = isTryWeek, GoesOn = false });

    /// <summary>What was sung before counts no more.</summary>
    public void BeginRun()
    {
        Revivals = 0;
        level.Score.Reset();
    }

    /// <summary>To play another song in the way of this one, but for what was chosen for this one alone.</summary>
    public SongStart LikeThis(string songId) =>
        new(Mode, songId)
        {
            Difficulty = Start.Difficulty,
            IsSwapped = Start.IsSwapped,
            IsFirstLower = Start.IsFirstLower,
            Singer = Start.Singer,
            Challenge = Start.Challenge,
            Shared = Start.Shared,
            IsTryWeek = Start.IsTryWeek,
            BackTo = Start.BackTo,
            GoesOn = IsStory,
        };

    private string PrepareWeek(string levelId)
    {
        if (levelId.Length == 0)
            levelId = level.Songs.OfWeek(Week).FirstOrDefault()?.id ?? "";
        Start = Start with { IsSwapped = false };
        IsSwapped = false;
        LogStart("Story mode, using levelId: " + levelId);
        return levelId;
    }

    private void FindStart(string levelId)
    {
        var previous = level.Songs.Listed.ElementAtOrDefault(Index)?.id;
        Index = FindIndex(levelId);
        if (Index < 0)
        {
            DebugLog.LogWarning(
                Starting + $"Could not find level id {levelId}, resetting to index 0"
            );
            Index = 0;
            Log.Info("Can not find level id " + levelId);
        }
        if (Mode == GameMode.FreePlay && Song is { } song)
            Week = song.week;
        LogStart(
            $"Completed with Previous songId: {previous}, New songId: {Song?.id}, Index: {Index}"
        );
    }

    /// <summary>Below 0 when there is no such song.</summary>
    private int FindIndex(string levelId)
    {
        if (IsEvent)
            return level.LiveEvent.FindIndex(levelId);
        if (Mode == GameMode.Online)
            levelId = TakeSongOfBattle(levelId);
        int index = level.Songs.IndexOf(levelId);
        LogStart($"Standard mode, found song at index: {index} for levelId: {levelId}");
        return index;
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

    internal static void LogStart(string text) => DebugLog.Log(Starting + text);
}
