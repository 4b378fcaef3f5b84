using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Leads from the menu of a side game into the game.</summary>
public sealed class UIManager : Singleton<UIManager>, IClipTarget
{
    private static readonly ClipCalls<UIManager> Calls = new ClipCalls<UIManager>().On(
        nameof(CloseMenu),
        static one => one.CloseMenu()
    );

    public GameObject? HUDPanel;
    public Animator? menuAnim;
    public GameObject? gameUI;
    public Label? bestScoreText;

    ClipCalls IClipTarget.ClipCalls => Calls;

    public void CloseMenu()
    {
        menuAnim?.SetTrigger("Close");
        gameUI?.SetActive(true);
    }

    /// <summary>The panel is always there.</summary>
    [Promised]
    public void ShowHUD(bool isShown) { }
}
