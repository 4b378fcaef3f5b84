using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>The songs that can be played freely, a tab at a time.</summary>
public sealed partial class ListSongController : Component
{
    public const int ALL_SONGS = 1;
    public const int FAVOURITE_SONGS = 2;
    public const int SEARCH_SONGS = 3;

    [Promised]
    public const int YOUTUBE_SONGS = 4;
    public const int NEWS_SONGS = 5;
    public const int WEEK_SONGS = 6;
    public const int MOD_SONGS = 7;

    public ScrollList scroller = null!;

    /// <summary>Seen when a search finds nothing.</summary>
    public GameObject? informText;

    /// <summary>Seen in the place of favourites until there are some.</summary>
    public GameObject? noFavourites;

    /// <summary>The way of playing that the screen is for.</summary>
    public GameMode gameMode;

    /// <summary>The rows are those of another tab now, or the same ones anew.</summary>
    public Action? onTabLoaded;

    /// <summary>The rows of the open tab.</summary>
    private List<Song> listSongs = [];

    /// <summary>Everything that the screen has to offer.</summary>
    private List<Song> listAllSongs = [];
    private SongSearch search = new([]);
    private string searchText = "";
    private int selectedWeek = -1;
    private string selectedModId = "";

    private static LevelController Level => LevelController.ins!;

    /// <summary>The last one that was no search.</summary>
    public int currentTab { get; private set; } = ALL_SONGS;

    /// <summary>The pack whose tab is open; empty for other tabs.</summary>
    public string OpenPack => currentTab == MOD_SONGS ? selectedModId : "";

    /// <summary>Those that are listed now.</summary>
    public IEnumerable<Song> Shown => listSongs.Where(song => song != Notice);

    /// <summary>Takes the songs of the mode, and advertised ones after them.</summary>
    public void PrepareListSong()
    {
        listAllSongs = [.. Level.Songs.Listed];
        if (gameMode != GameMode.PracticeFreePlay && Level.Catalogue.Adverts is { } advertised)
        {
            var known = listAllSongs.Select(song => song.id).ToHashSet();
            listAllSongs.AddRange(advertised.listSong.Where(song => !known.Contains(song.id)));
        }
        search = new SongSearch(listAllSongs);
    }

    /// <param name="text">The pack, for its tab.</param>
    /// <param name="scrollIndex">The row that is brought into view.</param>
    public void loadListSong(int tab, string text = "", int scrollIndex = 0)
    {
        if (tab == SEARCH_SONGS && searchText.Length == 0)
            tab = currentTab;
        if (tab == MOD_SONGS && text.Length > 0)
            selectedModId = text;
        if (tab != SEARCH_SONGS)
            currentTab = tab;
        noticeIndex = NoNotice;
        listSongs = tab switch
        {
            ALL_SONGS => GetAllWithNotice(),
            FAVOURITE_SONGS => listAllSongs.FindAll(IsFavourite),
            SEARCH_SONGS => search.Find(searchText),
            NEWS_SONGS => GetNewest(),
            WEEK_SONGS => Level.Songs.OfWeek(selectedWeek, Level.Play.Mode),
            MOD_SONGS => Level.Songs.Listed.FindAll(song => song.ModOrWeekId == selectedModId),
            _ => [],
        };
        informText?.SetActive(tab == SEARCH_SONGS && listSongs.Count == 0);
        noFavourites?.SetActive(tab == FAVOURITE_SONGS && listSongs.Count == 0);
        scroller.Reload();
        scroller.JumpTo(scrollIndex);
        ShowGoToTop();
        onTabLoaded?.Invoke();
    }

    [Promised]
    public void LoadListSongMod(string modId) => loadListSong(MOD_SONGS, modId);

    [Promised]
    public void LoadListSongWeek(int week)
    {
        selectedWeek = week;
        loadListSong(WEEK_SONGS);
    }

    public void OnSearchSong(string text)
    {
        searchText = text;
        loadListSong(SEARCH_SONGS);
    }

    public void reloadData() => loadListSong(currentTab);

    /// <summary>For developers. It counts for free play, whatever is listed.</summary>
    public void unlockAllSong()
    {
        World.Preferences.SaveTogether(() =>
        {
            foreach (var song in Level.Songs.Listed)
                LocalProgressStore.SetSongUnlock(GameMode.FreePlay, song.id, 1);
        });
        loadListSong(ALL_SONGS);
    }

    /// <summary>For rows that are made otherwise, or songs of another mode. Whoever shows the list loads it then.</summary>
    public void Clear()
    {
        PrepareListSong();
        listSongs = [];
        randomSongUI?.GameObject.Destroy();
        randomSongUI = null;
        scroller.Reload();
        scroller.ClearSpareCells();
    }

    protected override void OnWake()
    {
        PrepareListSong();
        scroller.Source = this;
        scroller.Moving.Add(OnMoving);
        scroller.Scrolled.Add(OnScrollRect);
        verticalSlider?.Changed.Add(OnVerticalSlide);
    }

    protected override void OnFirstFrame()
    {
        if (SongDataLoaderController.ins is { } loader)
            loader.onDownloadedSongData += OnSongDataDownloaded;
    }

    protected override void OnDestroyed()
    {
        if (SongDataLoaderController.ins is { } loader)
            loader.onDownloadedSongData -= OnSongDataDownloaded;
    }

    private void OnSongDataDownloaded()
    {
        if (GameObject.IsActive)
            NewSongsQuestion.Ask(this, TakeNewSongs);
        else
            TakeNewSongs();
    }

    private void TakeNewSongs()
    {
        PrepareListSong();
        reloadData();
    }

    /// <summary>The newest songs, together with what else came in their packs; the newest pack first.</summary>
    private static List<Song> GetNewest() =>
        [
            .. Level
                .Songs.FindNewest()
                .GroupBy(song => song.ModOrWeekId)
                .OrderByDescending(pack => pack.Max(song => song.CreatedDate))
                .SelectMany(pack => pack.OrderBy(Level.Songs.Listed.IndexOf)),
        ];
}
