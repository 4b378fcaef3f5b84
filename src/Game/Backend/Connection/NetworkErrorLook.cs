using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Backend;

/// <summary>The popup that every online screen has for requests that fail.</summary>
public static class NetworkErrorLook
{
    private const float Width = 420;
    private const float Room = Width - 2 * Space.Inset;

    /// <summary>A press beside it leaves the screen as it is. Add it last, so that it lies over everything else.</summary>
    public static NetworkErrorController AddNetworkError(this GameObject canvas)
    {
        var layer = canvas.AddPopupLayer();
        layer.Name = "network error";
        var controller = canvas.Add(new NetworkErrorController { errorPopup = layer });
        var popup = layer.AddPopup(Icon.Signal, Skin.Berry, Width);
        popup.AddText("No connection", TextStyle.Subject, Room, 0.5f);
        popup.AddParagraph("Network error, please try again later!", new(21, Palette.Quiet), Room);
        var retry = popup.AddButton("Try again", Popups.Answer, Skin.Amber, Icon.Replay);
        retry.Clicked.Bind(controller.Retry);
        return controller;
    }
}
