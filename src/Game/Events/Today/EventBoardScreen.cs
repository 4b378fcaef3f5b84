using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Events;

/// <summary>Everything that goes on today, as bills on a wall.</summary>
internal static class EventBoardScreen
{
    public static GameObject Build(ModeSelectController menu)
    {
        var canvas = Screens.AddCanvas("Events");
        canvas.SetActive(false);
        canvas.AddEvening();
        var screen = canvas.SafeArea();
        var bills = screen.AddScrollingColumn(128, Navigation.Height + 20, 18);
        var nothing = new GameObject("nothing", screen);
        nothing.Add<Rectangle>().Fill();
        nothing.AddEmptyNote(Emoji.Confused, "No event today");
        screen.AddHeading("Events").Clicked.Bind(menu.CloseSubScreen);
        screen.AddMainNavigation(menu, Destination.Events);
        canvas.Add(
            new GameEventController
            {
                eventContainer = bills,
                noEvent = nothing,
                eventRewardNotificationController = EventRewardNotificationController.Add(canvas),
            }
        );
        return canvas;
    }
}
