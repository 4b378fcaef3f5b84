/*
 * Sends a press on a menu button as a design event with the button's name.
 */
namespace Lanternfall.Game.Settings;

public sealed class NavigationMenuEvents : INavigationMenu
{
    public void OnClick(string name) =>
        AnalyticsService.Instance.SendDesignEvent("INavigationMenu:click:" + name);
}
