namespace Lanternfall.Game.Audio;

/// <summary>The names are those of the clips.</summary>
public enum ButtonSoundType
{
    se_bt = 0,
    se_bt_ok = 1,
    se_bt_cancel = 2,
}
