using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Songs;

/// <summary>The screens that the bar at the lower edge leads to, in the order of <see cref="NavigationMenuItemType"/>.</summary>
internal enum Destination
{
    Battle,
    CloudSongs,
    Play,
    Ranking,
    Events,
}
