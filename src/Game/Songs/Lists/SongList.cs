using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>The songs that the present way to play has, in the order in which they are shown.</summary>
public sealed partial class SongList(LevelController level)
{
    public List<Song> Listed { get; internal set; } = [];

    public Song? Find(string id) => Listed.Find(song => song.id == id);

    /// <summary>Whatever the way to play is: few know the lesson, for example.</summary>
    public Song? FindAnywhere(string id) =>
        level.Catalogue.Songs.Find(song => song.id == id) ?? Find(id);

    /// <summary>-1 when there is none.</summary>
    public int IndexOf(string id) => Listed.FindIndex(song => song.id == id);

    /// <summary>Of the first song whose id contains the text; -1 when there is none.</summary>
    public int IndexOfPart(string text) =>
        Listed.FindIndex(song => song.id.Contains(text, StringComparison.Ordinal));

    /// <summary>Counts on from the start of the list after its end.</summary>
    public Song At(int index) => Listed[index % Listed.Count];

    /// <summary>
    /// The same among the songs of a week, by their ids. Week 0 stands for the whole list. Other players may send weeks that
    /// this list does not have: none.
    /// </summary>
    public Song? At(int week, int index) =>
        PickByIndex(week == 0 ? Listed : GetWeekById(week), index);

    /// <inheritdoc cref="At(int, int)"/>
    public string? IdAt(int week, int index) => PickByIndex(GetWeekById(week), index)?.id;

    /// <summary>The other way round; -1 when the song is not in the week.</summary>
    public int IndexInWeek(int week, string id) =>
        Find(id) is { } song ? GetWeekById(week).IndexOf(song) : -1;

    /// <summary>The way to play has this song.</summary>
    public bool Takes(Song song) =>
        !song.IsGameModeSkipped(level.Play.Mode) || IsLessonOfStory(song);

    /// <summary>Whoever left the lesson of the first start finds it where the story begins.</summary>
    private bool IsLessonOfStory(Song song) =>
        song.id == Song.TutorialId
        && level.Play.Mode == GameMode.StoryMode
        && LocalProgressStore.IsLessonOpen();

    private static Song? PickByIndex(List<Song> songs, int index) =>
        songs.Count == 0 || index < 0 ? null : songs[index % songs.Count];

    private List<Song> GetWeekById(int week) =>
        [.. OfWeek(week).OrderBy(song => song.id, StringComparer.InvariantCulture)];
}
