using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Profile;

/// <summary>After the progress has left, or has come.</summary>
internal static class Moving
{
    /// <summary>Lets everything be read again that was stored.</summary>
    public static void BeginAnew()
    {
        SettingController.ApplySetting();
        SelectedCharacterResource.Instance.ResetSelectedCharacter();
        World.Current.Scenes.Load(World.Current.Scenes.Active.Name);
    }
}
