/*
 * Offers a flat set of names on the controller and passes calls on to the objects that hold the
 * state: Catalogue for the song data and week ids, Songs for the list of the present mode, and
 * Story for which weeks are open or cleared. Little is worked out here beyond turning week numbers
 * into ids, picking the first of several next weeks and forming the storage key from gameMode. The
 * static members reach the same state through ins, so a controller must exist before they are
 * called.
 */
namespace Lanternfall.Game.Songs;

/// <summary>
/// Names by which others know songs, weeks and the story. Nothing here calls them: whoever writes something new asks the class
/// that each of them leads to.
/// </summary>
[Promised]
public partial class LevelController
{
    public SongData? songData
    {
        get => Catalogue.Main;
        set => Catalogue.Main = value;
    }

    public SongData? songDataAds
    {
        get => Catalogue.Adverts;
        set => Catalogue.Adverts = value;
    }

    public SongData? songDataCharacterTest
    {
        get => Catalogue.CharacterTest;
        set => Catalogue.CharacterTest = value;
    }

    /// <summary>
    /// QuitEventMode sets this to null before it has the list updated, so it is not to be relied on
    /// after an event is left.
    /// </summary>
    public SongData? eventSongData
    {
        get => Catalogue.Event;
        set => Catalogue.Event = value;
    }

    public List<Song> listSong
    {
        get => Songs.Listed;
        // The current song is remembered as an index into this list, so putting another list here
        // can make the same index mean another song.
        internal set => Songs.Listed = value;
    }

    public List<Song> listSongAll => Catalogue.Songs;

    public List<WeekInfo> weeksInfo => Catalogue.Weeks;

    public List<WeekRelationship> listWeekRelationships => Catalogue.WeekLinks;

    public DateTime NewSongCreatedDate => Songs.NewSince;

    public bool needUpdateListSong => Songs.IsOutdated;

    public void ClearAllCachedSongAssets() => Catalogue.DeleteDownloads();

    public void UpdateSongDataAds(SongData catalogue) => Catalogue.TakeAdverts(catalogue);

    public void BuildWeekRelationships() => Catalogue.LinkWeeks();

    /// <summary>How the present way to play names the song in what is stored.</summary>
    public string GetSongIdKey(string songId) =>
        gameMode switch
        {
            GameMode.FreePlayShottingGame => GameStatic.MakeKeyForShottingGameMode(songId),
            GameMode.TilesHopFreePlay => GameStatic.MakeKeyForTilesHopMode(songId),
            _ => songId,
        };

    /// <summary>Which of the banners behind the last week of our own the current week is; 0 is that week.</summary>
    public int GetWeekBannerIndex() => currentWeek - Songs.LastWeek;

    public string GetWeekIdByWeek(int week) => Catalogue.GetWeekId(week);

    public int GetWeekByWeekId(string weekId) => Catalogue.GetWeek(weekId);

    public int CompareWeekIds(string a, string b) => Catalogue.CompareWeeks(a, b);

    public Song GetSong(int week) => Catalogue.PickSong(week);

    public Song GetRandomSong(int lowestWeek, int highestWeek) =>
        Catalogue.PickSong(lowestWeek, highestWeek);

    public void PrepareListSong() => Songs.Prepare();

    /// <summary>
    /// SetGameMode, EnterEventMode and QuitEventMode call the same update after they have set
    /// gameMode, whereas PlayListAs changes the mode without it and so keeps the songs.
    /// </summary>
    public void UpdateListSong() => Songs.Update();

    public bool CanUpdateListSongInScene(string sceneName) => Songs.IsOutdatedIn(sceneName);

    public void ChangeListSongWeek(string text) => Songs.Replace(text);

    public bool IsSongInMode(Song song) => Songs.Takes(song);

    /// <summary>
    /// The exact opposite of IsSongInMode, since both ask Takes; a change to that rule changes the
    /// two together.
    /// </summary>
    public bool IsSongSkippedInMode(Song song) => !Songs.Takes(song);

    /// <summary>
    /// The result can be null and has to be checked, whereas GetSongById throws when the listed
    /// songs hold no match.
    /// </summary>
    public Song? GetSong(string id) => Songs.Find(id);

    /// <exception cref="InvalidOperationException">There is none with that id, or more than one.</exception>
    public Song GetSongById(string id) => Songs.Listed.Single(song => song.id == id);

    public int GetCurrentSongIndex(string id) => Songs.IndexOfPart(id);

    public Song GetSongByIndex(int index) => Songs.At(index);

    public Song? GetSongByIndex(int week, int index) => Songs.At(week, index);

    public string? GetSongIdByIndex(int week, int index) => Songs.IdAt(week, index);

    public int GetIndexOfSongId(int week, string id) => Songs.IndexInWeek(week, id);

    public Song SetRandomSong() => Songs.PickAny();

    public string RandomInBuildMap() => Songs.PickStage();

    public List<Song> GetListSongRecommend(Song current) => Songs.Recommend(current);

    /// <summary>
    /// The order matters to callers: LoadMapData and ChangeWeek take the first song of this list as
    /// the one that stands for the week.
    /// </summary>
    public List<Song> GetWeekSong(int week) => Songs.OfWeek(week);

    public List<Song> GetWeekSong(string weekId) => Songs.OfWeek(weekId);

    public List<Song> GetWeekSong(int week, GameMode mode) => Songs.OfWeek(week, mode);

    /// <summary>
    /// Built from the listed songs at each call, so it follows the present mode, while weeksInfo
    /// reads the weeks kept by the catalogue.
    /// </summary>
    public List<WeekInfo> GetWeekInfos() => WeekInfo.Of(Songs.Listed);

    public List<int> GetWeekNumbers() => Songs.WeekNumbers;

    public string GetWeekName(int week) => Songs.GetSinger(week);

    public List<string> GetListWeekName() => Songs.GetSingers();

    /// <summary>
    /// GetWeekBannerIndex counts from this week: if it is 7 and the current week is 9, the banner
    /// index is 2; for an earlier week it is negative.
    /// </summary>
    public int GetMaxWeekLocal() => Songs.LastWeek;

    public int GetMaxWeek() => Songs.LastWeekOrBanner;

    public bool IsWeekDownloaded(string weekId) => Songs.IsWeekDownloaded(weekId);

    public int GetWeekIndexByWeek(int week) => Songs.GetWeekPlace(week);

    public int GetWeekByWeekIndex(int index) => Songs.GetWeekAtPlace(index);

    public List<Song> GetSongsByWeekIndex(int index) => Songs.OfWeekAtPlace(index);

    public List<Backend.UnlockWeek> LoadUnlockWeek(IEnumerable<Backend.UnlockWeek> records) =>
        Songs.Complete(records);

    public bool IsWeekUnlocked(GameMode mode, int week) => Story.IsOpen(mode, week);

    /// <summary>New songs never lock a week.</summary>
    public bool IsWeekInLockPeriod(int week) => false;

    public int GetMaxWeekUnlocked(GameMode mode) => Story.FindLastOpen(mode);

    public void UnlockWeek(int week, GameMode mode) => Story.Open(week, mode);

    public void SetWeekUnlockStatus(GameMode mode, int week, int value) =>
        Story.SetOpen(mode, week, value);

    public bool IsWeekCompleted(GameMode mode, int week) => Story.IsCleared(mode, week);

    public void SetWeekCompleteStatus(GameMode mode, int week, int value) =>
        Story.SetCleared(mode, week, value);

    public void UnlockFirstWeek() => Story.OpenFirstWeek();

    /// <summary>
    /// Throws a NullReferenceException when ins is null, as do the static members below, unlike
    /// ChangeLevel and its like, which then do nothing.
    /// </summary>
    public static void UnlockToWeek(int week) => ins!.Story.OpenUpTo(week);

    public static int GetCurrentWeekUnlock() => ins!.Story.Reached;

    /// <summary>
    /// EnterEventMode copies this value into currentWeek, so what is set here decides the week in
    /// which an event is taken up.
    /// </summary>
    public static void SetCurrentWeekUnlock(int week) => ins!.Story.Reached = week;

    /// <summary>
    /// NextSong takes the same step by itself when a story song leads out of its week, except while
    /// a week is only being tried.
    /// </summary>
    public static void CheckAndUnlockNextWeek(int week) => ins!.Story.LeaveBehind(week);

    public static List<int> GetNextWeeks(int week) => ins!.Story.GetNext(week);

    public static List<int> GetNextWeeksCanUnlock(int week) => ins!.Story.GetOpenedBy(week);

    public static List<string> GetNextWeeksId(int week) =>
        GetNextWeeks(week).ConvertAll(ins!.Catalogue.GetWeekId);

    public static List<string> GetNextWeeksIdCanUnlock(int week) =>
        GetNextWeeksCanUnlock(week).ConvertAll(ins!.Catalogue.GetWeekId);

    /// <summary>
    /// Gives 0 when no week follows, because that is the default of int; a caller can't tell this
    /// from a week numbered 0.
    /// </summary>
    public static int GetNextWeek(int week) => GetNextWeeks(week).FirstOrDefault();

    public static int GetNextWeekCanUnlock(int week) =>
        GetNextWeeksCanUnlock(week).FirstOrDefault();

    /// <summary>
    /// The first of the following weeks in the order that Story gives them, or an empty string when
    /// there are none, which unlike the 0 of GetNextWeek is no week number.
    /// </summary>
    public static string GetNextWeekId(int week) => GetNextWeeksId(week).FirstOrDefault("");

    public static string GetNextWeekIdCanUnlock(int week) =>
        GetNextWeeksIdCanUnlock(week).FirstOrDefault("");
}
