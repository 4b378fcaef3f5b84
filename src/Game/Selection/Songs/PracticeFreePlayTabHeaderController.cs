/*
 * Fills a scrolling strip with tabs copied from templates and keeps it in step with the song list.
 * A click goes to the list through loadListSong, and the list answers through onTabLoaded, upon
 * which ShowOpenTab lights the matching tab and scrolls to it. The lit tab therefore follows what
 * the list reports, not the click itself.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>The tabs of practice: all songs, new ones, favourites, and a tab for each pack that the story has reached.</summary>
public sealed class PracticeFreePlayTabHeaderController : TabController
{
    private const float Seconds = 0.2f;

    public FreePlayTabHeader tabAllPrefab = null!;
    public FreePlayTabHeader tabNewPrefab = null!;
    public FreePlayTabHeader tabFavoritePrefab = null!;

    /// <summary>For packs.</summary>
    public FreePlayTabHeader tabHeaderPrefab = null!;
    public TextField gSearchBox = null!;
    public ListSongController listSongController = null!;

    /// <summary>What the tabs lie on.</summary>
    public ScrollArea scroller = null!;

    private static LevelController Level => LevelController.ins!;

    /// <summary>Each pack is known by its first week that is open in the story.</summary>
    public static IEnumerable<WeekInfo> GetUnlockedModWeeks() =>
        Level
            .Catalogue.Weeks.Where(week => Level.Story.IsOpen(GameMode.StoryMode, week.week))
            .DistinctBy(week => week.modId);

    protected override void OnFirstFrame()
    {
        // The tabs must exist before ShowOpenTab searches them. It is called once by hand because
        // the list may have loaded before the handler was added.
        BuildTabs();
        listSongController.onTabLoaded += ShowOpenTab;
        ShowOpenTab();
    }

    protected override void OnDisabled() => gSearchBox.Value = "";

    private void BuildTabs()
    {
        AddTab(tabAllPrefab, ListSongController.ALL_SONGS);
        // With no main catalogue the comparison with null is false, so the tab is left out just as
        // it is for an empty list.
        if (Level.Catalogue.Main?.listNewSongsID.Count > 0)
            AddTab(tabNewPrefab, ListSongController.NEWS_SONGS);
        AddTab(tabFavoritePrefab, ListSongController.FAVOURITE_SONGS);
        foreach (var week in GetUnlockedModWeeks())
        {
            var tab = AddTab(tabHeaderPrefab, ListSongController.MOD_SONGS);
            // Set after AddTab has bound the click, which still works because Open reads modId
            // when the click comes.
            tab.modId = week.modId;
            tab.text!.Text = week.weekName;
            tab.SetIcon(week.iconOP);
        }
        Init();
    }

    private FreePlayTabHeader AddTab(FreePlayTabHeader template, int type)
    {
        var tab = template.GameObject.Copy(scroller.content!.GameObject).Get<FreePlayTabHeader>()!;
        tab.type = type;
        tab.Get<Button>()!.Clicked.Add(() => Open(tab));
        return tab;
    }

    private void Open(FreePlayTabHeader tab)
    {
        gSearchBox.Value = "";
        listSongController.loadListSong(tab.type, tab.modId);
    }

    /// <summary>The list may have been opened elsewhere, such as where the player left it.</summary>
    private void ShowOpenTab()
    {
        DisableAllTab();
        // Pack tabs share one type, so the pack's id is needed to tell them apart. During a search
        // currentTab keeps its former value, so the tab from before the search stays lit.
        var open = (listSongController.currentTab, listSongController.OpenPack);
        var tab = Tabs.OfType<FreePlayTabHeader>()
            .FirstOrDefault(one => (one.type, one.modId) == open);
        // Some lists have no tab here, such as WEEK_SONGS: then no tab is lit and the strip stays
        // where it is.
        if (tab == null)
            return;
        tab.SetActive(true);
        // Puts the tab in the middle of the strip: a tab at 500 in a strip 400 wide gives 500 -
        // 200 = 300.
        float middle = tab.Transform.LocalPosition.X - scroller.Rectangle.Width / 2;
        scroller.ScrollTo(new(middle, 0), Seconds);
    }
}
