/*
 * Sends opened menus and played finds as progression events, and searches as design events with
 * the searched text in the id.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

public sealed class ProgressEvents : IProgressEvent
{
    /// <summary>
    /// The enum member's name is what is sent, so renaming one changes the event.
    /// </summary>
    public void OnMenuOpened(NavigationMenuItemType item) =>
        AnalyticsService.Instance.SendProgressionEvent(ProgressionStatus.Start, [item.ToString()]);

    public void OnSearchedCloudSong(string text) =>
        AnalyticsService.Instance.SendDesignEvent("IProgressEvent:OnSearchedCloudSong:" + text);

    public void OnPlayedFoundCloudSong(string songId) =>
        AnalyticsService.Instance.SendProgressionEvent(
            ProgressionStatus.Complete,
            ["CloudSongs", "OnPlayedFoundedCloudSong", songId]
        );
}
