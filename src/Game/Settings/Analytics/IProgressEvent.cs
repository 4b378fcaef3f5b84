/*
 * Takes opened menus, searches for cloud songs and the playing of songs found that way.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>How players find their way.</summary>
public interface IProgressEvent
{
    void OnMenuOpened(NavigationMenuItemType item);
    void OnSearchedCloudSong(string text);
    void OnPlayedFoundCloudSong(string songId);
}
