/*
 * Puts together the screen on which looks are tried on: the stage at the back, the container for
 * the lists, a dancing guest, the back button, the purse and the shelf of kinds. Build ties them
 * together in a SelectCharacterViewUI, which opens a kind when its tab is clicked. AddStage makes
 * the stage with its framing, and AddSilence the button for trying the server again.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Cosmetics;

/// <summary>The stage on which everything is tried on, and the shelf of the kinds.</summary>
internal static class LooksScreen
{
    /// <summary>Of the music that plays here.</summary>
    private const int Tempo = 118;

    public static GameObject Build(MenuController controller)
    {
        var canvas = Screens.AddCanvas("Looks");
        // The canvas is filled while inactive and returned that way, so it has to be switched on
        // by whoever shows it.
        canvas.SetActive(false);
        var screen = canvas.SafeArea();
        var lists = new GameObject("lists", screen);
        lists.Add<Engine.Interface.Rectangle>().Fill();
        var framing = AddStage(canvas);
        var guest = new LookLists(lists, framing).AddSingerPlace("guest");
        guest.SetActive(false);
        guest.Add(new Guest());
        var view = new SelectCharacterViewUI
        {
            framing = framing,
            container = lists,
            guest = guest,
        };
        screen
            .AddIconButton(Icon.Back, Skin.Paper)
            .TakesBackKey()
            .At(Anchor.TopLeft, Space.Edge, 26)
            .Clicked.Bind(() =>
            {
                // While notes are being coloured, back closes only the colour editor. The next
                // press leaves the screen: first the view closes, then the menu is told.
                if (lists.InChildren<ListNoteSelect>() is { IsColouring: true } notes)
                {
                    notes.CloseColorPicker();
                    return;
                }
                view.Close();
                controller.CloseLooks();
            });
        screen.AddPurse();
        // The tabs need view.Open, so the view is made before them, but it joins the canvas only
        // once it has them.
        view.tabs = KindShelf.Add(screen, AddSilence(screen), view.Open);
        canvas.Add(view);
        return canvas;
    }

    /// <summary>While the server does not answer, the player chooses from what the device knows, and is not held up.</summary>
    private static NetworkErrorController AddSilence(GameObject screen)
    {
        var again = screen.AddButton("Try again", new(200, Space.Button), Skin.Berry, Icon.Signal);
        // Right under the back button: its distance from the top, its height and a gap.
        again.At(Anchor.TopLeft, Space.Edge, 26 + Space.IconButton + Space.Gap);
        again.GameObject.SetActive(false);
        var silence = screen.Add(new NetworkErrorController { errorPopup = again.GameObject });
        again.Clicked.Bind(silence.Retry);
        return silence;
    }

    /// <summary>In a wide window, it is seen beside the screen too.</summary>
    public static StageFraming AddStage(GameObject canvas)
    {
        // The safe area is already there, so the index 0 is needed to put the stage behind it.
        var place = new GameObject("stage", canvas) { SiblingIndex = 0 };
        place.Add<Engine.Interface.Rectangle>().Fill();
        var stage = LiveStage.AddEmpty(place.EndsAboveBanner(), middle: 0, height: 1);
        stage.beat.bpm = Tempo;
        canvas.Add(new SeenBeside { topic = () => new(null) { Own = stage } });
        // LookLists.OnStage hangs the places of its lists under this.
        var front = new GameObject("front", stage.stage);
        return stage.GameObject.Add(new StageFraming { stage = stage, front = front });
    }
}
