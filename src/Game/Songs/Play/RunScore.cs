using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>The scores of the run, which is one song or the songs of the story so far, and the best ones.</summary>
public sealed class RunScore(LevelController level)
{
    private const int NoWeek = -1;
    private const string StoryKey = "mode-story";
    private const string WeekKey = "week-";

    public int Total { get; private set; }

    /// <summary>Of the week that was sung last.</summary>
    public int OfWeek { get; private set; }

    private int week = NoWeek;

    /// <summary>What the best scores of single songs are kept under: the story shares those of free play.</summary>
    public GameMode SongMode => Play.Traits.StoryOf ?? Play.Mode;

    /// <summary>Of the present song alone, however it was sung.</summary>
    public int BestOfSong =>
        Play.Song is { } song
            ? LocalProgressStore.GetHighScore(SongMode, Play.EventId + song.id)
            : 0;

    private PresentPlay Play => level.Play;

    /// <summary>What the best score of a week is kept under.</summary>
    public string KeyOfWeek(string weekId) => Play.EventId + WeekKey + weekId;

    /// <summary>Counts a song that was played to its end.</summary>
    /// <param name="skipStoring">It counts for the run alone.</param>
    public void Add(int score, bool skipStoring)
    {
        if (Play.Start.PlaysItself || Play.IsPractice || Play.Song is not { } song)
            return;
        Total += score;
        if (week != song.week)
            OfWeek = 0;
        week = song.week;
        OfWeek += score;
        if (!skipStoring)
            Store(song, score);
    }

    /// <summary>The song is sung again.</summary>
    public void TakeBack(int score)
    {
        Total -= score;
        OfWeek -= score;
    }

    public void Reset()
    {
        Total = 0;
        EndWeek();
    }

    /// <summary>The next week begins its own score.</summary>
    public void EndWeek()
    {
        OfWeek = 0;
        week = NoWeek;
    }

    /// <summary>The larger of the score and the best one: in the story that of a whole run, elsewhere the song's.</summary>
    public int GetBest(int score, string songId)
    {
        var key = Play.EventId + (Play.IsStory ? StoryKey : songId);
        return Math.Max(score, LocalProgressStore.GetHighScore(Play.Mode, key));
    }

    /// <summary>Older versions kept a week's best score under its number.</summary>
    public void ConvertOld()
    {
        if (LocalProgressStore.IsConvertHighScoreOldToNew())
            return;
        foreach (var info in level.Catalogue.Weeks)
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
        var id = Play.EventId;
        LocalProgressStore.SetHighScoreIfHigher(Play.Mode, id + StoryKey, Total);
        LocalProgressStore.SetHighScoreIfHigher(Play.Mode, KeyOfWeek(song.weekId), OfWeek);
        LocalProgressStore.SetHighScoreIfHigher(SongMode, id + song.id, score);
        // The first week is for learning.
        if (Play.Traits.IsRanked && song.week >= 1)
            BestSongScore.Post(song, SongMode, id + song.id);
    }
}
