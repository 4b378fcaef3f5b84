using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>The screen of free play: a list of songs under its tabs. It comes back where the player left it.</summary>
public sealed class FreePlayController : SceneController
{
    private const string SearchPrefix = "search_";

    public ListSongController listSongController = null!;
    public FreePlayTabHeaderControllerNew tabBar = null!;
    public List<FreePlaySetting> freePlaySettings = [];

    /// <summary>Leads to the boosts, where songs take any.</summary>
    public GameObject? help;

    private bool isScrolledToTop;

    public GameMode gameMode { get; private set; }

    private static LevelController Level => LevelController.ins!;

    /// <summary>The one that the player touched last, or has come from.</summary>
    public Song? ChosenSong => listSongController.chosen ?? Level.Play.Song;

    public FreePlaySelection GetLastSelection() => FreePlaySelection.Of(gameMode);

    /// <summary>What was left open, asked for by another screen, or searched for from elsewhere.</summary>
    public override void OpenSubScreen(string name)
    {
        base.OpenSubScreen(name);
        if (currentSubScene.StartsWith(SearchPrefix, StringComparison.Ordinal))
        {
            StartRoutine(SearchSong(currentSubScene[SearchPrefix.Length..]));
            OnCloseSubScreen();
        }
        else if (Level.Play.Week > 0 && Level.Wish.Screen == GameModes.Of(gameMode).Screen)
        {
            var pack = Level.Songs.OfWeek(Level.Play.Week).FirstOrDefault()?.ModOrWeekId;
            int tab = pack == null ? ListSongController.ALL_SONGS : ListSongController.MOD_SONGS;
            StartRoutine(SelectListSongLater(tab, true, pack ?? "", 0));
            Level.Wish.TakeScreen();
        }
        else
        {
            var last = GetLastSelection();
            StartRoutine(SelectListSongLater(last.tab, true, last.id, last.scrollIndex));
        }
    }

    /// <summary>As if the player had typed it: he sees why there are so few songs, and how to have the others back.</summary>
    public IEnumerator SearchSong(string text)
    {
        yield return Wait.FixedStep;
        tabBar.searchInputField!.Value = text;
    }

    /// <summary>A tap on the tab that is open leads to the top, and the next one to the bottom.</summary>
    /// <param name="force">Loads the tab even if it is open.</param>
    public void SelectListSong(int tab, bool force, string id, int scrollIndex)
    {
        var last = GetLastSelection();
        if (force || tab != last.tab || id != last.id)
        {
            isScrolledToTop = false;
            (last.tab, last.id) = (tab, id);
            listSongController.loadListSong(tab, id, scrollIndex);
            tabBar.SetTabEnable(tab, id);
            return;
        }
        if (isScrolledToTop)
            listSongController.ScrollToBottom();
        else
            listSongController.ScrollToTop();
        isScrolledToTop = !isScrolledToTop;
    }

    protected override void OnEnabled()
    {
        var before = gameMode;
        gameMode = listSongController.gameMode = Level.Play.Mode;
        TakeTemplates();
        if (gameMode != before)
            listSongController.Clear();
        OpenSubScreen("");
        var last = GetLastSelection();
        tabBar.LoadListTabHeader(last.tab, last.id);
    }

    /// <summary>What was left open came with the screen.</summary>
    protected override void OnFirstFrame() { }

    /// <summary>The tabs of practice open the list without asking this screen.</summary>
    protected override void OnDisabled()
    {
        var (last, list) = (GetLastSelection(), listSongController);
        (last.tab, last.id) = (list.currentTab, list.OpenPack);
        last.Keep(list);
    }

    /// <summary>The list is made a frame after its screen: both together would be felt.</summary>
    private IEnumerator SelectListSongLater(int tab, bool force, string id, int scrollIndex)
    {
        yield return null;
        yield return listSongController.MakeAhead();
        SelectListSong(tab, force, id, scrollIndex);
        listSongController.LeadKeysTo(GetLastSelection().song);
    }

    private void TakeTemplates()
    {
        var setting =
            freePlaySettings.Find(one => one.gameMode == gameMode)
            ?? freePlaySettings.Find(one => one.gameMode == GameMode.FreePlay);
        if (setting == null)
            return;
        foreach (var one in freePlaySettings.SelectMany(one => one.seen))
            one.SetActive(setting.seen.Contains(one));
        help?.SetActive(BoostItemUI.IsOffered);
        var list = listSongController;
        list.songPrefab = setting.songPrefab ?? list.songPrefab;
        list.songWithButtonPlayFullPrefab =
            setting.songWithButtonPlayFullPrefab ?? list.songWithButtonPlayFullPrefab;
    }
}
