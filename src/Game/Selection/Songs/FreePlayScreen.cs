/*
 * Puts the screen of songs together on a canvas that Build hands back switched off. AddList makes
 * the rows, their foot and the scroll bar around one ListSongController, which the
 * FreePlayController, the head, the marquee and the rating stage then share. For the ways to play
 * that are listed, Furnish gathers what is seen in them and the entry that their songs use. Begin
 * sets where rows and scroll bar start: first in AddList, and again from the callback that the
 * marquee gets.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Duel;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Selection;

/// <summary>All songs, to be searched, sorted by tabs, bought and played.</summary>
internal static class FreePlayScreen
{
    private const float ListTop = 262;
    private const float RowGap = 16;
    /// <summary>
    /// An icon button with a gap above it and one below.
    /// </summary>
    private const float FootHeight = Space.IconButton + 2 * Space.Gap;

    /// <summary>How much of the last row the ground below the list covers.</summary>
    private const float HillHeight = 20;

    /// <summary>
    /// The list is made first, because the parts after it take hold of it. The FreePlayController
    /// exists early but joins the screen late, once the head has given it its help button and tab
    /// bar and its settings are filled.
    /// </summary>
    public static GameObject Build(MenuController controller)
    {
        var canvas = Screens.AddCanvas("Songs");
        canvas.SetActive(false);
        canvas.AddNight();
        var screen = canvas.SafeArea();
        var templates = screen.AddTemplates();
        var songs = AddList(screen, templates);
        screen.AddHeading("").Clicked.Bind(controller.CloseSubScreen);
        screen.AddPurse(hasGems: true);
        var free = new FreePlayController { listSongController = songs };
        canvas.Add(
            new SeenBeside { topic = () => new(MusicPlayerScreen.Heard ?? free.ChosenSong) }
        );
        var head = new FreePlayHead(screen, templates, free);
        // Shows the song that is heard, else the chosen one, else the first in the list, if there
        // is one. The room that it reports is added to ListTop: with 60 the rows begin at 322.
        SongMarquee.Add(
            screen,
            ListTop,
            () => MusicPlayerScreen.Heard ?? free.ChosenSong ?? songs.Shown.FirstOrDefault(),
            room => Begin(songs, ListTop + room)
        );
        // Hangs on the foot, so it can be seen only while the foot is switched on, whatever the
        // way to play.
        var ownMusic = AddOwnMusic(songs.btnGoToTop!, controller);
        free.freePlaySettings = [.. GameModes.Where(mode => mode.IsListed).Select(Furnish)];
        screen.Add(free);
        RatingStage.Add(canvas, songs);
        DuelPickLook.Add(canvas);
        SelectTapAreaControlMode.Add(canvas);
        return canvas;

        FreePlaySetting Furnish(GameMode mode)
        {
            var seen = head.Furnish(mode, controller, templates, free);
            if (mode == GameMode.FreePlay)
                seen.Add(ownMusic);
            // A way to play without an entry of its own falls back to the plain row.
            return new()
            {
                gameMode = mode,
                seen = seen,
                songWithButtonPlayFullPrefab =
                    GameModes.Of(mode).Entry?.Invoke(templates) ?? songs.songPrefab,
            };
        }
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
        var list = new GameObject("list", room).Add(
            new ScrollList
            {
                spacing = RowGap,
                padding = new(Space.Edge, FootHeight + HillHeight, Space.Edge, 8),
            }
        );
        // The list takes the height that the foot leaves in the column, and the foot's share too
        // while that is off.
        list.Rectangle.Grow = 1;
        // While it is there, the rows end above it.
        var foot = new GameObject("foot", room);
        foot.Add<Rectangle>().SizeOffset = new(0, FootHeight);
        // Taller than the foot by HillHeight and held at its lower edge, so it reaches 20 up over
        // the rows.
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
            verticalSlider = AddScrollBar(screen),
            informText = screen.AddEmptyNote(Emoji.Confused, "Nobody here sings that", top),
            noFavourites = screen.AddEmptyNote(Emoji.Love, "Songs that you love wait here", top),
        };
        Company.Add(list, "nell", FootHeight);
        Eaves.Add(list);
        up.Clicked.Bind(songs.ScrollToTop);
        // The list knows whether it needs them as soon as it has its songs.
        foot.SetActive(false);
        songs.verticalSlider.GameObject.SetActive(false);
        // Has to wait until the slider is set and the list hangs in its room, as Begin reaches for
        // both.
        Begin(songs, top);
        return list.GameObject.Add(songs);
    }

    /// <param name="top">Where the rows begin.</param>
    private static void Begin(ListSongController songs, float top)
    {
        // Moves the room, the list's parent, and so keeps list and foot together.
        songs.scroller.GameObject.Parent!.Transform.Rectangle!.Fill(new(0, 0, 0, top));
        var bar = songs.verticalSlider!.Rectangle;
        // The bar is stretched over the screen's height, so its size is an offset from that, and
        // its middle shifts by half the difference of the two gaps. Were Space.Edge 20 and top 262
        // on a height of 1000, the bar would be 718 high with its middle 121 below the screen's,
        // ending 20 above the bottom.
        bar.SizeOffset = new(Space.Edge, -Space.Edge - top);
        bar.AnchoredPosition = new(0, (Space.Edge - top) / 2);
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
        var track = new GameObject("track", bar.GameObject).Add<Rectangle>();
        // Half a knob shorter at both ends, so that the knob, placed by its middle, stays within
        // the bar.
        track.Fill(new(0, knob / 2));
        bar.knob = track
            .GameObject.AddPiece("knob", new(10, knob), new Strip(Skin.Violet, 20))
            .At(Anchor.Middle)
            .Rectangle;
        return bar;
    }

    /// <summary>Below the last song, where makers look who want more of them.</summary>
    private static GameObject AddOwnMusic(GameObject foot, MenuController controller)
    {
        var button = foot.AddButton("Your own music", new(300, 56), Skin.Night, Icon.Tune);
        button.At(Anchor.Left, Space.Edge).Clicked.Bind(() => OwnMusicScreen.Choose(controller));
        return button.GameObject;
    }
}
