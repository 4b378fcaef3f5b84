using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Audio;

/// <summary>Gives the button on the same object its sound.</summary>
public sealed class ButtonSound : Component
{
    public ButtonSoundType buttonType;

    protected override void OnFirstFrame() =>
        Get<Button>()?.Clicked.Add(() => AudioManager2.Instance.PlaySFX(buttonType.ToString()));
}

/// <summary>The names are those of the clips.</summary>
public enum ButtonSoundType
{
    se_bt = 0,
    se_bt_ok = 1,
    se_bt_cancel = 2,
}
