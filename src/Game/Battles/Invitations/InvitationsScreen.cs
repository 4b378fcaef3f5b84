/*
 * Builds the board of invitations with its bell, notices and banners, and returns the controller
 * that runs them. Build makes the canvas and the scrolling list, hands them to a
 * NotificationController, then binds the bell to ShowBoard and the back button to Close. AddGoing
 * and AddExpired return layers that are already hidden, and AddBanners puts the news on a canvas
 * of its own.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Battles;

/// <summary>Who wants to play, and who wants to be a friend. Lies over the lobby.</summary>
internal static class InvitationsScreen
{
    /// <summary>
    /// The list begins here, under the heading, and the banners' column is given the same measure.
    /// </summary>
    private const float Top = 112;

    /// <param name="bell">Opens the board, and moves while something waits.</param>
    public static NotificationController Build(Button bell, TimerController timers)
    {
        var canvas = BoardCanvas.Add("Invitations", order: 1);
        var screen = canvas.SafeArea();
        var list = screen.AddScrollingColumn(Top);
        Company.Add(list.Parent!.Get<ScrollArea>()!, LobbyScene.Girlfriend, Space.Edge);
        var back = screen.AddHeading("Invitations", 500);
        // The count hangs on the bell and not on the board, so it does not depend on the board
        // being open.
        var count = bell.GameObject.AddCount();
        count.GameObject.Parent!.At(Anchor.TopRight, -8, -8);
        // The controller has an object of its own, so that switching off the board does not switch
        // it off too.
        var news = new GameObject("NotificationController").Add(
            new NotificationController
            {
                board = canvas,
                remind = count,
                noNotification = screen.AddEmptyNote(Emoji.Cool, "No invitations"),
                goingToMatch = AddGoing(canvas),
                animMatchExpiredAnimator = AddExpired(canvas),
                btnNotification = bell.GameObject,
                notificationsContainer = list,
                newNotificationController = AddBanners(),
                timerController = timers,
            }
        );
        back.Clicked.Bind(news.Close);
        bell.Clicked.Bind(news.ShowBoard);
        return news;
    }

    private static GameObject AddGoing(GameObject canvas)
    {
        // Nothing on this notice closes it; the controller takes it away when the match expires.
        var notice = canvas.AddNotice("Off to the battle!", Emoji.Happy);
        notice.AddBusyLine();
        notice.Parent!.SetActive(false);
        return notice.Parent!;
    }

    private static GameObject AddExpired(GameObject canvas)
    {
        var notice = canvas.AddNotice("The invitation has expired", Emoji.Crying);
        var layer = notice.Parent!;
        // The button and the back key hide the layer without destroying it, so that it can be
        // shown again.
        notice
            .AddButton("OK", Popups.Answer, Skin.Amber)
            .TakesBackKey()
            .Clicked.Bind(() => layer.SetActive(false));
        layer.SetActive(false);
        return layer;
    }

    /// <summary>Over everything else, without being in anybody's way.</summary>
    private static NewNotificationController AddBanners()
    {
        var screen = Screens.AddCanvas("News", order: 5).SafeArea();
        var column = new GameObject("banners", screen);
        column.Add(new Column { Spacing = new(0, Space.Gap), Align = new(0.5f, 1) });
        column.Transform.Rectangle!.Fill(new(Space.Edge, 0, Space.Edge, Top));
        // The controller sits on the column it fills, so its OnDisabled clears the banners when
        // the column goes off.
        return column.Add(new NewNotificationController { newNotificationsContainer = column });
    }
}
