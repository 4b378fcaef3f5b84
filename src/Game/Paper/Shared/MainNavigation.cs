using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper.Kit;

namespace Lanternfall.Game.Paper.Shared;

/// <summary>The same five ways on every main screen.</summary>
internal static class MainNavigation
{
    /// <summary>What a list keeps free so that its last member can be read above the bar.</summary>
    public const float Room = Navigation.Height + 40;

    private static readonly (Icon Icon, string English)[] Ways =
    [
        (Icon.Mallets, "Battle"),
        (Icon.Cloud, "Cloud songs"),
        (Icon.Home, "Play"),
        (Icon.Cup, "Ranking"),
        (Icon.Flag, "Events"),
    ];

    public static void AddMainNavigation(this GameObject screen, Destination chosen)
    {
        var navigation = screen.AddNavigation();
        for (int i = 0; i < Ways.Length; i++)
            navigation.AddDestination(Ways[i].Icon, Ways[i].English).IsSelected = i == (int)chosen;
    }
}

internal enum Destination
{
    Battle,
    CloudSongs,
    Play,
    Ranking,
    Events,
}
