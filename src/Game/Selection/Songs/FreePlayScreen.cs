using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Duel;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Shooting;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Selection;

/// <summary>All songs, to be searched, sorted by tabs, bought and played.</summary>
internal static class FreePlayScreen
{
    private const float SearchTop = 108;
    private const float TabsTop = 184;
    private const float ListTop = 262;
    private const float RowGap = 16;
    private const float FootHeight = Space.IconButton + 2 * Space.Gap;

    /// <summary>How much of the last row the ground below the list covers.</summary>
    private const float HillHeight = 20;

    /// <summary>The width of the button that chooses it.</summary>
    private const float Difficulty = 146;

    public static GameObject Build(ModeSelectController controller)
    {
        var canvas = Screens.AddCanvas("Songs");
        canvas.SetActive(false);
        canvas.AddNight();
        var screen = canvas.SafeArea();
        var templates = screen.AddTemplates();
        var songs = AddList(screen, templates);
        screen.AddHeading("").Clicked.Bind(controller.CloseSubScreen);
        screen.AddPurse(hasGems: true);
        var free = new FreePlayController
        {
            listSongController = songs,
            difficulty = AddChoices(screen, songs),
            help = AddHelp(screen),
            ownMusic = AddOwnMusic(songs.btnGoToTop!, controller),
        };
        free.freePlaySettings = [.. GameModes.Where(mode => mode.IsListed).Select(Furnish)];
        screen.Add(free);
        RatingStage.Add(canvas, songs);
        DuelPickLook.Add(canvas);
        SelectTapAreaControlMode.Add(canvas);
        return canvas;

        FreePlaySetting Furnish(GameMode mode) =>
            new()
            {
                gameMode = mode,
                heading =
                    mode == GameMode.FreePlay
                        ? AddFreePlay(screen, templates, free)
                        : AddPlain(screen, templates, controller, songs, mode),
                songWithButtonPlayFullPrefab =
                    GameModes.Of(mode).Entry?.Invoke(templates) ?? songs.songPrefab,
            };
    }

    private static GameObject AddFreePlay(
        GameObject screen,
        GameObject templates,
        FreePlayController free
    )
    {
        var head = AddHead(screen, "Free play");
        var tabs = TabStrip.Add(head, templates, free, TabsTop);
        tabs.searchInputField = AddSearch(head, hasHelp: true);
        tabs.searchInputField.findings = free.listSongController.scroller;
        tabs.searchInputField.Changed.Bind(tabs.OnSearch);
        free.tabBar = tabs;
        return head;
    }

    /// <summary>With fewer tabs than free play.</summary>
    private static GameObject AddPlain(
        GameObject screen,
        GameObject templates,
        ModeSelectController controller,
        ListSongController songs,
        GameMode mode
    )
    {
        var traits = GameModes.Of(mode);
        var head = AddHead(screen, traits.English);
        var tabs = PracticeTabs.Add(head, templates, songs, TabsTop);
        tabs.gSearchBox = AddSearch(head, traits.HasHelp);
        tabs.gSearchBox.findings = songs.scroller;
        tabs.gSearchBox.Changed.Bind(songs.OnSearchSong);
        if (traits.Difficulty is { } always)
            head.AddDifficultyBadge(always, Difficulty)
                .At(Anchor.TopRight, Space.Edge, SearchTop + 7);
        if (mode == GameMode.FreePlayShottingGame)
            head.WithWayToWeapons(controller, TabsTop);
        return head;
    }

    private static GameObject AddHead(GameObject screen, string english)
    {
        var head = new GameObject(english, screen);
        head.Add<Rectangle>().Fill();
        head.AddText(english, TextStyle.Title, Purse.HeadingRoom).At(Anchor.TopLeft, 102, 28);
        return head;
    }

    /// <param name="top">Where the rows begin.</param>
    public static ListSongController AddList(
        GameObject screen,
        GameObject templates,
        float top = ListTop
    )
    {
        var room = new GameObject("room", screen);
        room.Add(new Column { FillAcross = true });
        room.Transform.Rectangle!.Fill(new(0, 0, 0, top));
        var list = new GameObject("list", room).Add(
            new ScrollList
            {
                spacing = RowGap,
                padding = new(Space.Edge, FootHeight + HillHeight, Space.Edge, 8),
            }
        );
        list.Rectangle.Grow = 1;
        // While it is there, the rows end above it.
        var foot = new GameObject("foot", room);
        foot.Add<Rectangle>().SizeOffset = new(0, FootHeight);
        foot.AddPiece("ground", new(0, FootHeight + HillHeight), new Hill())
            .Across(Anchor.Bottom, 0, 0);
        var up = foot.AddIconButton(Icon.Up, Skin.Amber).At(Anchor.Right, Space.Edge);
        var songs = new ListSongController
        {
            scroller = list,
            songPrefab = templates.AddSongRow(),
            songAdsPrefab = templates.AddAdvertisedRow(),
            textNoticeSongPrefab = templates.AddNoticeRow(),
            elementSize = SongRows.Height,
            btnGoToTop = foot,
            verticalSlider = AddScrollBar(screen, top),
            informText = screen.AddEmptyNote(Emoji.Confused, "Nobody here sings that", top),
            noFavourites = screen.AddEmptyNote(Emoji.Love, "Songs that you love wait here", top),
        };
        Company.Add(list, "nell", FootHeight);
        Eaves.Add(list);
        up.Clicked.Bind(songs.ScrollToTop);
        // The list knows whether it needs them as soon as it has its songs.
        foot.SetActive(false);
        songs.verticalSlider.GameObject.SetActive(false);
        return list.GameObject.Add(songs);
    }

    /// <summary>Beside the rows of a long list.</summary>
    private static Slider AddScrollBar(GameObject screen, float top)
    {
        const float knob = 70;
        var bar = new GameObject("scroll-bar", screen).Add(new Slider { isUpright = true });
        var place = bar.Rectangle;
        (place.AnchorMin, place.AnchorMax, place.Pivot) = (
            Anchor.BottomRight,
            Anchor.TopRight,
            Anchor.Right
        );
        place.SizeOffset = new(Space.Edge, -Space.Edge - top);
        place.AnchoredPosition = new(0, (Space.Edge - top) / 2);
        var track = new GameObject("track", bar.GameObject).Add<Rectangle>();
        track.Fill(new(0, knob / 2));
        bar.knob = track
            .GameObject.AddPiece("knob", new(10, knob), new Strip(Skin.Violet, 20))
            .At(Anchor.Middle)
            .Rectangle;
        return bar;
    }

    /// <param name="hasHelp">There is a button for it beside the field.</param>
    private static TextField AddSearch(GameObject head, bool hasHelp)
    {
        int buttons = hasHelp ? 2 : 1;
        float others = Difficulty + buttons * Space.IconButton + (buttons + 1) * Space.Gap;
        return head.AddSearch("Song or singer", Space.Width - others)
            .Across(Anchor.Top, Space.Edge, Space.Edge + others, SearchTop);
    }

    /// <summary>A song by chance, and how hard songs are.</summary>
    /// <returns>The last one.</returns>
    private static GameObject AddChoices(GameObject screen, ListSongController songs)
    {
        screen
            .AddIconButton(Icon.Shuffle, Skin.Paper, isSquare: true)
            .At(Anchor.TopRight, Space.Edge + Difficulty + Space.Gap, SearchTop)
            .Clicked.Bind(songs.OnClickPlayRandomSong);
        var difficulty = screen.AddDifficultyButton(Difficulty);
        difficulty.At(Anchor.TopRight, Space.Edge, SearchTop + 7).onValueChanged = songs
            .scroller
            .RefreshVisible;
        return difficulty.GameObject;
    }

    /// <summary>Below the last song, where those look who want more of them.</summary>
    private static GameObject AddOwnMusic(GameObject foot, ModeSelectController controller)
    {
        var button = foot.AddButton("Your own music", new(300, 56), Skin.Night, Icon.Tune);
        button.At(Anchor.Left, Space.Edge).Clicked.Bind(() => OwnMusicScreen.Choose(controller));
        return button.GameObject;
    }

    private static GameObject AddHelp(GameObject screen) =>
        BoostButton
            .AddTo(screen, isSquare: true)
            .At(
                Anchor.TopRight,
                Space.Edge + Difficulty + Space.IconButton + 2 * Space.Gap,
                SearchTop
            )
            .GameObject;
}
