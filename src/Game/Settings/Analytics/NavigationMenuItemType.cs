namespace Lanternfall.Game.Settings;

/// <summary>The entries of the menu at the foot of the main screens.</summary>
public enum NavigationMenuItemType
{
    Battle = 0,
    CloudSongs = 1,
    FreePlay = 2,
    Leaderboard = 3,
    Event = 4,
}
