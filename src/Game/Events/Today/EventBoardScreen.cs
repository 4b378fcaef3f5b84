/*
 * Builds the canvas for today's events, hidden, and returns it for the caller to show. It makes
 * only the empty column, the words for no event and the room for the outlook; GameEventController
 * gets these and fills them anew each time it is enabled.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>Everything that goes on today, as bills on a wall.</summary>
internal static class EventBoardScreen
{
    public static GameObject Build(MenuController menu)
    {
        var canvas = Screens.AddCanvas("Events");
        canvas.SetActive(false);
        canvas.AddEvening();
        var screen = canvas.SafeArea();
        var bills = screen.AddScrollingColumn(128, Navigation.Height + 20, 18);
        // Sits at 150, above the bill of QuietEvening that starts at 266, since both show when
        // nothing goes on.
        var nothing = screen
            .AddText("No event today", TextStyle.Caption with { Size = 26 }, Space.Width, 0.5f)
            .At(Anchor.Top, 0, 150);
        var outlook = new GameObject("outlook", screen);
        outlook.Add<Rectangle>().Fill();
        screen.AddHeading("Events").Clicked.Bind(menu.CloseSubScreen);
        screen.AddMainNavigation(menu, Destination.Events);
        canvas.Add(
            new GameEventController
            {
                eventContainer = bills,
                noEvent = nothing.GameObject,
                outlook = outlook,
                eventRewardNotificationController = EventRewardNotificationController.Add(canvas),
            }
        );
        return canvas;
    }
}
