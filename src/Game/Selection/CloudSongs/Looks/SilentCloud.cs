/*
 * Builds the notice for a lost connection on a canvas of its own and hands it to a
 * NetworkErrorController as its popup. Back goes to the scene's controller, while trying again
 * goes to the error controller, which is returned for the scene to keep.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Selection;

/// <summary>What players see who have no connection to the songs of the others.</summary>
internal static class SilentCloud
{
    public const string Teller = "posy";

    public static NetworkErrorController Add(CloudSongController controller)
    {
        // A canvas apart from the scene's own, with order 1, that starts hidden.
        var canvas = Screens.AddCanvas("SilentCloud", order: 1);
        canvas.SetActive(false);
        var notice = canvas.AddMoonNotice(
            Teller,
            Icon.Cloud,
            Skin.Violet,
            "No connection",
            "No song comes through the clouds just now. Those of the game are still there."
        );
        // Must exist before the second button, which is bound to its Retry.
        var error = new GameObject("NetworkErrorController").Add(
            new NetworkErrorController { errorPopup = canvas }
        );
        notice
            .AddButton("Back", Popups.Answer, Skin.Amber)
            .TakesBackKey()
            .Clicked.Bind(controller.OnBackButtonClicked);
        notice.AddButton("Try again", Popups.Answer, Skin.Paper).Clicked.Bind(error.Retry);
        return error;
    }
}
