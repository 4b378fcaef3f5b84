/*
 * Builds the screen for events with shared songs once, hidden and without the data of an event.
 * The parts are made first and then handed to a ModeEventSceneController, whose Show fills them
 * and switches the canvas on. GameEventController keeps the returned controller and calls Show
 * again for each event that is explored.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Content;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Events;

/// <summary>An event with shared songs: a stand like those of the other events, and a string of lamps from song to song.</summary>
internal static class ModeEventScreen
{
    /// <summary>Over the board of events.</summary>
    private const int Order = 4;
    /// <summary>
    /// Host and songs are placed from it, at 360 - 2 = 358 and 360 + 40 = 400, so a change moves
    /// them along with the booth.
    /// </summary>
    private const float Stage = 360;

    public static ModeEventSceneController Build()
    {
        var canvas = Screens.AddCanvas("ModeEvent", Order);
        canvas.SetActive(false);
        canvas.AddNight().holdsPresses = true;
        var name = canvas.AddBooth("", Stage);
        var background = canvas
            .Find("stage")!
            .InChildren<Image>(includeInactive: true)!
            .AddLoader();
        var screen = canvas.SafeArea();
        var time = screen.AddTimeLeft();
        var host = new GameObject("host", screen);
        host.Add<Rectangle>().SizeOffset = default;
        host.At(Anchor.TopRight, 130, Stage - 2);
        var songs = screen.AddScrollingColumn(Stage + 40, MainButtons.Room + 12, 0);
        screen.AddMainGround();
        var next = screen.AddMainButton("Next song", Icon.Play);
        // Takes turns with the button above: ListSongs shows one of them and hides the other.
        var finished = screen
            .AddText("Sung to the end", TextStyle.Caption with { Size = 28 }, Space.Width, 0.5f)
            .At(Anchor.Bottom, 0, MainButtons.Foot + 24);
        var back = screen.AddRoof(Skin.Sky);
        // Hiding the canvas also gives up a song that is still loading, since the controller sits
        // on this canvas and checks that it is active before it enters a game.
        back.Clicked.Bind(() => canvas.SetActive(false));
        var busy = BusyRing.Add(screen, 90);
        busy.At(Anchor.Middle, 0, -60);
        var controller = new ModeEventSceneController
        {
            songEventContainer = songs,
            txtTitle = name,
            txtExpireDate = time,
            backgroundImageLoader = background,
            host = host,
            circleLoading = busy,
            somethingWentWrong = canvas.AddNetworkError(),
            nextSong = next.GameObject,
            finishedEvent = finished.GameObject,
        };
        next.Clicked.Bind(controller.OnNextSongButtonClicked);
        return canvas.Add(controller);
    }
}
