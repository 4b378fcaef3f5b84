using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>The same bar on every main screen. What is added here appears on all of them.</summary>
internal static class MainNavigation
{
    private static readonly Way[] Ways =
    [
        new(Destination.Battle, Icon.Mallets, "Battle", menu => menu.OnOnlineButtonClicked())
        {
            IsOffered = () => GameConfig.IS_ENABLE_ONLINE_MODE != 0,
        },
        new(
            Destination.CloudSongs,
            Icon.Cloud,
            "Cloud songs",
            menu => menu.LoadScene(SceneController.SCENE_CLOUD_SONG)
        )
        {
            IsOffered = HasServer,
        },
        new(Destination.Play, Icon.Home, "Play", menu => menu.CloseSubScreen()),
        new(Destination.Ranking, Icon.Cup, "Ranking", menu => menu.OnClickRanking())
        {
            IsOffered = HasServer,
        },
        new(Destination.Events, Icon.Flag, "Events", menu => menu.OnClickEvents())
        {
            IsWaiting = () => EventReminder.HasSomethingLeft,
        },
    ];

    /// <summary>Songs of other players come from there, and so do their scores.</summary>
    private static bool HasServer() => GameConfig.IS_CALL_API_REQUEST > 0;

    /// <param name="controller">Leads the scene that the screen is in. From other scenes all ways lead through the menu.</param>
    /// <returns>What a list keeps free so that its last member can be read above the bar.</returns>
    public static float AddMainNavigation(
        this GameObject screen,
        SceneController controller,
        Destination chosen
    )
    {
        var navigation = screen.AddNavigation();
        foreach (var way in Ways)
        {
            if (way.IsOffered?.Invoke() == false)
                continue;
            var button = navigation.AddDestination(way.Icon, way.English);
            button.IsSelected = way.Destination == chosen;
            if (way.Destination == chosen)
                continue;
            button.Clicked.Bind(() => Leave(controller, way));
            // The menu itself leads back to the title.
            if (way.Destination == Destination.Play)
                button.TakesBackKey();
            if (way.IsWaiting != null)
                Reminder.Add(button, way.IsWaiting);
        }
        return Navigation.Height;
    }

    /// <summary>Goes on to where the player wanted from another scene.</summary>
    /// <returns>Whether the name is that of a destination.</returns>
    public static bool GoOn(ModeSelectController menu, string destination)
    {
        var wanted = Array.Find(Ways, way => way.Destination.ToString() == destination);
        wanted?.Go(menu);
        return wanted != null;
    }

    private static void Leave(SceneController from, Way way)
    {
        AnalyticsEvents.Progress.OnMenuOpened((NavigationMenuItemType)way.Destination);
        if (from is ModeSelectController menu)
            way.Go(menu);
        else
        {
            ModeSelectController.preSubscene = way.Destination.ToString();
            from.LoadScene(SceneController.SCENE_MODE_SELECT);
        }
    }

    private sealed record Way(
        Destination Destination,
        Icon Icon,
        string English,
        Action<ModeSelectController> Go
    )
    {
        /// <summary>Something waits there for the player.</summary>
        public Func<bool>? IsWaiting { get; init; }

        /// <summary>Whether it is there at all. Asked for when the bar is built.</summary>
        public Func<bool>? IsOffered { get; init; }
    }
}
