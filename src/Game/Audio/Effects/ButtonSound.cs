using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Audio;

/// <summary>Gives the button or switch on the same object its sound, unless the press has set off another one.</summary>
public sealed class ButtonSound : Component
{
    public ButtonSoundType buttonType;

    /// <summary>The paths of all of them.</summary>
    public static string[] Clips =>
        [.. Enum.GetNames<ButtonSoundType>().Select(static name => "Audio/" + name)];

    protected override void OnFirstFrame()
    {
        Get<Button>()?.Clicked.Add(Play);
        Get<Toggle>()?.Changed.Add(_ => Play());
    }

    /// <summary>What belongs to the scene has heard of the press before.</summary>
    private void Play()
    {
        if (!AudioManager2.Instance.HasPlayedEffectNow)
            AudioManager2.Instance.PlaySFX(buttonType.ToString());
    }
}

/// <summary>The names are those of the clips.</summary>
public enum ButtonSoundType
{
    se_bt = 0,
    se_bt_ok = 1,
    se_bt_cancel = 2,
}
