using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Paper.Kit;
using Lanternfall.Game.Paper.Kit.Pieces;
using Lanternfall.Game.Selection.Menu;

namespace Lanternfall.Game.Selection.Songs;

/// <summary>All songs, to be searched, sorted by tabs, bought and played.</summary>
internal static class FreePlayScreen
{
    private const float SearchTop = 108;
    private const float TabsTop = 184;
    private const float ListTop = 262;
    private const float RowGap = 16;

    public static GameObject Build(ModeSelectController controller)
    {
        var canvas = Screens.AddCanvas("Songs");
        canvas.SetActive(false);
        canvas.AddNight();
        var screen = canvas.SafeArea();
        var templates = new GameObject("templates", screen);
        templates.Add<Rectangle>();
        templates.SetActive(false);
        var songs = AddList(screen, templates);
        screen.AddHeading("").Clicked.Bind(controller.CloseSubScreen);
        screen.AddPurse(hasGems: true);
        var free = new FreePlayController { listSongController = songs };
        var tabs = TabStrip.Add(screen, templates, free, TabsTop);
        AddSearch(screen, songs, tabs);
        free.tabBar = tabs;
        free.freePlaySettings =
        [
            new()
            {
                gameMode = GameMode.FreePlay,
                heading = AddTitle(screen, "Free play"),
                songWithButtonPlayFullPrefab = songs.songPrefab,
            },
            new()
            {
                gameMode = GameMode.PracticeFreePlay,
                heading = AddTitle(screen, "Practice"),
                songWithButtonPlayFullPrefab = templates.AddPracticeRow(),
            },
        ];
        screen.Add(free);
        RatingStage.Add(canvas, songs);
        return canvas;
    }

    private static GameObject AddTitle(GameObject screen, string english) =>
        screen.AddText(english, TextStyle.Title, 262).At(Anchor.TopLeft, 102, 28).GameObject;

    private static ListSongController AddList(GameObject screen, GameObject templates)
    {
        // The last row can be pulled up from under the button that leads to the top.
        const float foot = 2 * Space.Edge + Space.IconButton;
        var list = new GameObject("list", screen).Add(
            new ScrollList { spacing = RowGap, padding = new(Space.Edge, foot, Space.Edge, 8) }
        );
        list.Rectangle.Fill(new(0, 0, 0, ListTop));
        var top = screen
            .AddIconButton(Icon.Up, Skin.Amber)
            .At(Anchor.BottomRight, Space.Edge, Space.Edge);
        var nothing = screen.AddText(
            "Nobody here sings that",
            TextStyle.Caption,
            Space.Width,
            0.5f
        );
        var songs = new ListSongController
        {
            scroller = list,
            songPrefab = templates.AddSongRow(),
            songAdsPrefab = templates.AddAdvertisedRow(),
            textNoticeSongPrefab = templates.AddNoticeRow(),
            elementSize = SongRows.Height,
            btnGoToTop = top.GameObject,
            verticalSlider = AddScrollBar(screen),
            informText = nothing.At(Anchor.Top, 0, ListTop + 80).GameObject,
        };
        top.Clicked.Bind(songs.ScrollToTop);
        return list.GameObject.Add(songs);
    }

    /// <summary>Beside the rows of a long list.</summary>
    private static Slider AddScrollBar(GameObject screen)
    {
        const float knob = 70;
        var bar = new GameObject("scroll-bar", screen).Add(new Slider { isUpright = true });
        var place = bar.Rectangle;
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (
            Anchor.BottomRight,
            Anchor.TopRight,
            Anchor.Right
        );
        place.SizeOffset = new(Space.Edge, -Space.Edge - ListTop);
        place.AnchoredPosition = new(0, (Space.Edge - ListTop) / 2);
        var track = new GameObject("track", bar.GameObject).Add<Rectangle>();
        track.Fill(new(0, knob / 2));
        bar.knob = track
            .GameObject.AddPiece("knob", new(10, knob), new Strip(Skin.Violet, 20))
            .At(Anchor.Middle)
            .Rectangle;
        return bar;
    }

    private static void AddSearch(
        GameObject screen,
        ListSongController songs,
        FreePlayTabHeaderControllerNew tabs
    )
    {
        const float difficulty = 146;
        const float shuffle = Space.IconButton;
        const float others = difficulty + shuffle + 2 * Space.Gap;
        var field = screen
            .AddSearch("Song or singer", Space.Width - others)
            .Across(Anchor.Top, Space.Edge, Space.Edge + others, SearchTop);
        field.Changed.Bind(tabs.OnSearch);
        tabs.searchInputField = field;
        screen
            .AddIconButton(Icon.Shuffle, Skin.Paper, shuffle, isSquare: true)
            .At(Anchor.TopRight, Space.Edge + difficulty + Space.Gap, SearchTop)
            .Clicked.Bind(songs.OnClickPlayRandomSong);
        screen
            .AddDifficultyButton(difficulty)
            .At(Anchor.TopRight, Space.Edge, SearchTop + 7)
            .onValueChanged = songs.scroller.RefreshVisible;
    }
}
