using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Profile;

/// <summary>While the progress leaves or comes, and after that.</summary>
internal static class Moving
{
    /// <summary>Whatever the player did now would be lost, or be there twice.</summary>
    public static void Hold()
    {
        if (GameConfig.IS_CALL_API_REQUEST > 0)
            SmallLoadingUI.Instance.ShowLoading(withBackground: true);
    }

    public static void LetGo() => SmallLoadingUI.Instance.HideLoading();

    /// <summary>Lets everything be read again that was stored.</summary>
    /// <param name="screen">Opens then; empty for the menu.</param>
    public static void BeginAnew(string screen = "")
    {
        SettingController.ApplySetting();
        GameInputManager.Instance.LoadMappings();
        LocalProgressStore.ForgetCurrentGun();
        SelectedCharacterResource.Instance.ResetSelectedCharacter();
        ModeSelectController.preSubscene = screen;
        World.Current.Scenes.Load(World.Current.Scenes.Active.Name);
    }
}
