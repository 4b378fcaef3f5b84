using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>A panel inside a screen that warns in place of what could not be shown.</summary>
public sealed class SomethingWentWrong : Component
{
    public Label? txtContent;

    /// <param name="text">In the player's language.</param>
    public void ShowWarning(string text)
    {
        if (txtContent != null)
            txtContent.Text = text;
        GameObject.SetActive(true);
    }

    public void Hide() => GameObject.SetActive(false);
}
