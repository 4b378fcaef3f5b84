namespace Lanternfall.Game.Settings;

/// <summary>The buttons that lead from screen to screen.</summary>
public interface INavigationMenu
{
    void OnClick(string name);
}
