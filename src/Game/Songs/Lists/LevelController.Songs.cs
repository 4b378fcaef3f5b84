using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>Finds songs in the list of the current mode.</summary>
public partial class LevelController
{
    /// <summary>Items that let a player choose how fast the notes of a song are.</summary>
    private const int GiftOfSpeed = 100;

    /// <summary>None while there is no list.</summary>
    public Song? GetCurrentSong() =>
        gameMode == GameMode.Cloud && cloudSongLevelData is { } chart
            ? chart.GetSong()
            : listSong.ElementAtOrDefault(currentSongId);

    /// <summary>What the current song pays: as much as usual, unless the catalogue says otherwise.</summary>
    public int GetSongCoins(int usual) =>
        GetCurrentSong()?.GetCoinBonus(gameDifficultMode) is { } own and not -1 ? own : usual;

    public Song? GetSong(string id) => listSong.Find(song => song.id == id);

    /// <summary>Whatever the current mode is: few know the lesson, for example.</summary>
    public Song? GetSongOfAnyMode(string id) =>
        listSongAll.Find(song => song.id == id) ?? GetSong(id);

    /// <exception cref="InvalidOperationException">There is none with that id, or more than one.</exception>
    [Promised]
    public Song GetSongById(string id) => listSong.Single(song => song.id == id);

    /// <summary>Of the first song whose id contains the text; -1 when there is none.</summary>
    public int GetCurrentSongIndex(string id) =>
        listSong.FindIndex(song => song.id.Contains(id, StringComparison.Ordinal));

    public Song? GetNextSong() => listSong.ElementAtOrDefault(currentSongId + 1);

    public Song? GetNextSongInCurrentWeek() =>
        GetNextSong() is { } next && next.week == GetCurrentSong()?.week ? next : null;

    /// <summary>Counts on from the start of the list after its end.</summary>
    public Song GetSongByIndex(int index) => listSong[index % listSong.Count];

    /// <summary>
    /// The same among the songs of a week, by their ids. Week 0 stands for the whole list. Other players may send weeks that
    /// this list does not have: none.
    /// </summary>
    public Song? GetSongByIndex(int week, int index) =>
        PickByIndex(week == 0 ? listSong : GetWeekById(week), index);

    /// <inheritdoc cref="GetSongByIndex(int, int)"/>
    public string? GetSongIdByIndex(int week, int index) =>
        PickByIndex(GetWeekById(week), index)?.id;

    /// <summary>The other way round; -1 when the song is not in the week.</summary>
    public int GetIndexOfSongId(int week, string id) =>
        GetSong(id) is { } song ? GetWeekById(week).IndexOf(song) : -1;

    public bool IsSongInMode(Song song) => !IsSongSkippedInMode(song);

    public bool IsSongSkippedInMode(Song song) =>
        song.IsGameModeSkipped(gameMode) && !IsLessonOfStory(song);

    /// <summary>The lesson is over, or not wanted: the story begins without it from now on.</summary>
    public void CloseLesson()
    {
        if (!LocalProgressStore.IsLessonOpen())
            return;
        World.Preferences.SaveTogether(() =>
        {
            LocalProgressStore.SetLessonOpen(0);
            // How fast somebody likes his notes is no luxury.
            int count = LocalProgressStore.GetBoostItemCount(BoostItemKind.Speed);
            LocalProgressStore.SetBoostItemCount(BoostItemKind.Speed, count + GiftOfSpeed);
        });
        needUpdateListSong = true;
    }

    /// <summary>Whoever left the lesson of the first start finds it where the story begins.</summary>
    private bool IsLessonOfStory(Song song) =>
        song.id == Song.TutorialId
        && gameMode == GameMode.StoryMode
        && LocalProgressStore.IsLessonOpen();

    /// <summary>How the current mode names the song in what is stored.</summary>
    [Promised]
    public string GetSongIdKey(string songId) =>
        gameMode switch
        {
            GameMode.FreePlayShottingGame => GameStatic.MakeKeyForShottingGameMode(songId),
            GameMode.TilesHopFreePlay => GameStatic.MakeKeyForTilesHopMode(songId),
            _ => songId,
        };

    private static Song? PickByIndex(List<Song> songs, int index) =>
        songs.Count == 0 || index < 0 ? null : songs[index % songs.Count];

    private List<Song> GetWeekById(int week) =>
        [.. GetWeekSong(week).OrderBy(song => song.id, StringComparer.InvariantCulture)];
}
