using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Lets a character sing with its own voice, or not.</summary>
public sealed class CharacterVoiceButton : Component
{
    public GameObject? gEnable;
    public GameObject? gDisable;

    private CharacterResource? character;

    /// <summary>Stands for this character from now on.</summary>
    public void Enable(CharacterResource shown)
    {
        character = shown;
        ShowState();
    }

    public void OnTogged()
    {
        if (character is not { } one)
            return;
        one.IsVoiceEnabled = !one.IsVoiceEnabled;
        ShowState();
    }

    private void ShowState()
    {
        bool isOn = character?.IsVoiceEnabled == true;
        gEnable?.SetActive(isOn);
        gDisable?.SetActive(!isOn);
    }
}
