using Lanternfall.Game.Events;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>The scores of the run, and the best ones.</summary>
public partial class LevelController
{
    private const int NoWeek = -1;
    private const string StoryKey = "mode-story";
    private const string WeekKey = "week-";

    /// <summary>Of the current run: one song, or the songs of the story so far.</summary>
    public int currentScore { get; private set; }

    /// <summary>Of the current week.</summary>
    public int weekScore { get; private set; }

    /// <summary>The week that <see cref="weekScore"/> belongs to.</summary>
    private int weekScoreWeek = NoWeek;

    /// <summary>What the best scores of single songs are kept under: the story shares those of free play.</summary>
    public GameMode SongMode => Traits.StoryOf ?? gameMode;

    /// <summary>Of the current song alone, however it was sung.</summary>
    public int BestOfSong =>
        GetCurrentSong() is { } song
            ? LocalProgressStore.GetHighScore(SongMode, eventId + song.id)
            : 0;

    /// <summary>Counts a song that was played to its end.</summary>
    /// <param name="skipStoring">It counts for the run alone.</param>
    public void AddScore(int score, bool skipStoring)
    {
        if (isBotPlay || IsPracticeMode() || GetCurrentSong() is not { } song)
            return;
        currentScore += score;
        if (weekScoreWeek != song.week)
            weekScore = 0;
        weekScoreWeek = song.week;
        weekScore += score;
        if (!skipStoring)
            Store(song, score);
    }

    /// <summary>The larger of the score and the best one: in the story that of a whole run, elsewhere the song's.</summary>
    public int GetHighScore(int score, string songId)
    {
        var key = eventId + (IsStoryMode() ? StoryKey : songId);
        return Math.Max(score, LocalProgressStore.GetHighScore(gameMode, key));
    }

    /// <summary>Older versions kept a week's best score under its number.</summary>
    public void ConvertHighScoreOldToNew()
    {
        if (LocalProgressStore.IsConvertHighScoreOldToNew())
            return;
        foreach (var info in Catalogue.Weeks)
        foreach (var mode in new[] { GameMode.StoryMode, GameMode.StoryModeNoteUp })
            LocalProgressStore.SetHighScoreIfHigher(
                mode,
                WeekKey + info.weekId,
                LocalProgressStore.GetHighScore(mode, WeekKey + info.week)
            );
        LocalProgressStore.SetConvertHighScoreOldToNew();
    }

    private void Store(Song song, int score)
    {
        LocalProgressStore.SetHighScoreIfHigher(gameMode, eventId + StoryKey, currentScore);
        LocalProgressStore.SetHighScoreIfHigher(
            gameMode,
            eventId + WeekKey + song.weekId,
            weekScore
        );
        LocalProgressStore.SetHighScoreIfHigher(SongMode, eventId + song.id, score);
        // The first week is for learning.
        if (Traits.IsRanked && song.week >= 1)
            BestSongScore.Post(song, SongMode, eventId + song.id);
    }

    /// <summary>What was sung before counts no more.</summary>
    public void BeginRun()
    {
        numRevival = 0;
        currentScore = 0;
        weekScore = 0;
        weekScoreWeek = NoWeek;
    }
}
