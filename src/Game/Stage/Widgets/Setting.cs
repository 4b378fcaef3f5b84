using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Stage;

/// <summary>
/// A switch with a preference of its own. Whatever that is, the music of the menus goes with it. No file can name one: it would
/// reach every preference there is.
/// </summary>
public sealed class Setting : Component
{
    /// <summary>The preference, on until the player says otherwise.</summary>
    public string settingName = "";
    public GameObject? on;
    public GameObject? off;

    public bool isOn { get; private set; }

    public void ChangeSetting()
    {
        Show(!isOn);
        World.Preferences.SetInt(settingName, isOn ? 1 : 0);
        SoundManager.Instance.Sounds(isOn);
    }

    protected override void OnWake() => Show(World.Preferences.GetInt(settingName, 1) == 1);

    private void Show(bool state)
    {
        isOn = state;
        on?.SetActive(state);
        off?.SetActive(!state);
    }
}
