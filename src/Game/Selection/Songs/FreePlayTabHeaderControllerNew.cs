/*
 * Holds the tab bar's data and feeds it to the scroller as its source. LoadListTabHeader builds
 * allTabs and copies it to shownTabs, the list that rows are counted and drawn from and that a
 * search narrows. Both lists hold the same tab objects, so the active mark set by SetTabEnable is
 * kept on the tab, not on its cell. A click comes back from the cell through OnClickTabHeader and
 * goes on to the FreePlayController, which selects the songs.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>The tabs of free play: all songs, new ones, favourites, and a tab for each pack, the pinned ones first.</summary>
public sealed partial class FreePlayTabHeaderControllerNew : Component, IListSource
{
    public const int TAB_PLAYER_INFO = 1000;

    /// <summary>A thin line between two groups.</summary>
    public const int TAB_SEPARATE = 1002;

    private const float TabSize = 84;
    private const float SeparatorSize = 1;
    private const string FirstPack = "week0";

    public FreePlayTabHeaderNew tabPlayerInfoPrefab = null!;
    public FreePlayTabHeaderNew tabAllPrefab = null!;
    public FreePlayTabHeaderNew tabNewPrefab = null!;
    public FreePlayTabHeaderNew tabFavoritePrefab = null!;

    /// <summary>For packs.</summary>
    public FreePlayTabHeaderNew tabHeaderPrefab = null!;
    public FreePlayTabHeaderNew tabSeparatePrefab = null!;
    public ScrollList scroller = null!;
    public FreePlayController freePlayController = null!;

    private List<FreePlayTabHeaderData> allTabs = [];

    /// <summary>All, or those that a search left.</summary>
    private List<FreePlayTabHeaderData> shownTabs = [];
    private FreePlayTabHeaderData? selectedTab;

    /// <summary>
    /// Pins are read and written for this way to play, so another may have other pins.
    /// </summary>
    private GameMode Mode => freePlayController.gameMode;

    /// <summary>
    /// Both separators are put in even when nothing is pinned, since pinning looks for the last
    /// one. A pinned pack is listed in its group and, if IsWorthATab lets it, once more among the
    /// packs.
    /// </summary>
    public void LoadListTabHeader(int tab, string id)
    {
        allTabs =
        [
            new(TAB_PLAYER_INFO),
            new(ListSongController.ALL_SONGS),
            new(ListSongController.NEWS_SONGS),
            new(ListSongController.FAVOURITE_SONGS),
            new(TAB_SEPARATE),
            .. GetPinned(),
            new(TAB_SEPARATE),
            .. GetPacks().Where(IsWorthATab).Select(week => MakeTab(week, isPinned: false)),
        ];
        shownTabs = [.. allTabs];
        scroller.Source = this;
        SetTabEnable(tab, id);
    }

    /// <summary>Lights the open tab: a pinned pack in both of its places.</summary>
    public void SetTabEnable(int tab, string id)
    {
        foreach (var one in shownTabs)
            one.active = one.type == tab && one.modId == id;
        // The first match: for a pinned pack its pinned copy, which stands before the other. None
        // if the shown tabs lack the one asked for.
        selectedTab = shownTabs.Find(one => one.active);
        scroller.RefreshVisible();
        ShowPin();
    }

    public int GetNumberOfCells(ScrollList list) => shownTabs.Count;

    public float GetCellViewSize(ScrollList list, int row) =>
        shownTabs[row].type switch
        {
            TAB_PLAYER_INFO => PlayerTab.Width,
            TAB_SEPARATE => SeparatorSize,
            _ => TabSize,
        };

    public ListCell GetCellView(ScrollList list, int row, int cell)
    {
        var shown = shownTabs[row];
        var tab = list.TakeCell(
            shown.type switch
            {
                TAB_PLAYER_INFO => tabPlayerInfoPrefab,
                ListSongController.ALL_SONGS => tabAllPrefab,
                ListSongController.NEWS_SONGS => tabNewPrefab,
                ListSongController.FAVOURITE_SONGS => tabFavoritePrefab,
                TAB_SEPARATE => tabSeparatePrefab,
                _ => tabHeaderPrefab,
            }
        );
        tab.SetInfo(this, shown);
        return tab;
    }

    /// <summary>
    /// The tab's data is taken before the search is left, because that reloads the bar and the cell
    /// may then stand for another tab. The songs are chosen last, and their list begins at row 0.
    /// </summary>
    public void OnClickTabHeader(FreePlayTabHeaderNew tab)
    {
        if (tab.data is not { } chosen)
            return;
        if (isSearchFiltered)
            LeaveSearch(chosen);
        freePlayController.SelectListSong(chosen.type, force: false, chosen.modId, 0);
    }

    protected override void OnDisabled() => CloseSearchContainer();

    /// <summary>Each pack is known by its first week.</summary>
    private static IEnumerable<WeekInfo> GetPacks() =>
        LevelController.ins!.Catalogue.Weeks.DistinctBy(week => week.modId);

    /// <summary>
    /// The pack that begins with week0 needs at least two songs in that week: with one it gets no
    /// tab. Other packs get theirs without a count.
    /// </summary>
    private static bool IsWorthATab(WeekInfo week) =>
        week.weekId != FirstPack || LevelController.ins!.Songs.OfWeek(week.weekId).Count > 1;

    /// <summary>
    /// Pin numbers give the order: packs with 3, 0 and 1 yield the third, then the first, and the
    /// second is left out.
    /// </summary>
    private IEnumerable<FreePlayTabHeaderData> GetPinned() =>
        GetPacks()
            .Select(week => (week, order: LocalProgressStore.GetModPinStatus(Mode, week.modId)))
            .Where(pin => pin.order > 0)
            .OrderBy(pin => pin.order)
            .Select(pin => MakeTab(pin.week, isPinned: true));

    private static FreePlayTabHeaderData MakeTab(WeekInfo week, bool isPinned) =>
        new(ListSongController.MOD_SONGS, week.week, week.modId, week.iconOP, isPinned);
}
