using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Songs;

/// <summary>Leads the scene of the menu, as the screens in it know it.</summary>
public abstract class MenuController : SceneController
{
    private static MenuController? instance;

    /// <summary>Opens with the next visit; empty for what was left open.</summary>
    public static string preSubscene = "";

    static MenuController() =>
        ProcessState.OnReset(() =>
        {
            instance = null;
            preSubscene = "";
        });

    /// <summary>None outside its scene.</summary>
    public static MenuController? ins => instance.OrNone();

    /// <summary>The player came for one of its screens, not for the menu.</summary>
    internal bool HasLedOn { get; private protected set; }

    /// <summary>Opens another screen in place of the menu. <see cref="CloseSubScreen"/> leads back.</summary>
    /// <param name="build">Makes its canvas at the first time.</param>
    public abstract void OpenScreen(Func<MenuController, GameObject> build);

    /// <summary>Back to the menu, which is then what the next visit finds too.</summary>
    public abstract void CloseSubScreen();

    public abstract void OnClickLooks();

    /// <summary>Back to where the looks were opened.</summary>
    public abstract void CloseLooks();

    protected override void OnWake()
    {
        base.OnWake();
        instance = this;
    }
}
