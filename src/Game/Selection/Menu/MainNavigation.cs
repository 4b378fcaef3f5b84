using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Selection.Menu;

/// <summary>The screens that the bar at the lower edge leads to.</summary>
internal enum Destination
{
    Battle,
    CloudSongs,
    Play,
    Ranking,
    Events,
}

/// <summary>The same bar on every main screen. What is added here appears on all of them.</summary>
internal static class MainNavigation
{
    private static readonly Way[] Ways =
    [
        new(Destination.Play, Icon.Home, "Play", menu => menu.CloseSubScreen()),
    ];

    /// <returns>What a list keeps free so that its last member can be read above the bar.</returns>
    public static float AddMainNavigation(
        this GameObject screen,
        ModeSelectController controller,
        Destination chosen
    )
    {
        if (Ways.Length == 1)
            return 0;
        var navigation = screen.AddNavigation();
        foreach (var way in Ways)
        {
            var button = navigation.AddDestination(way.Icon, way.English);
            button.IsSelected = way.Destination == chosen;
            if (way.Destination != chosen)
                button.Clicked.Bind(() => way.Go(controller));
        }
        return Navigation.Height;
    }

    private sealed record Way(
        Destination Destination,
        Icon Icon,
        string English,
        Action<ModeSelectController> Go
    );
}
