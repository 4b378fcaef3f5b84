/*
 * Answers the presses on the settings screen's switches. A handler flips a static property, which
 * is read again wherever the setting matters. Where something that is already running must follow
 * at once, such as the audio, the controller input or the song being played, the handler passes
 * the change on after the flip. The screen for controllers is built when it is first opened, and
 * kept.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Settings;

/// <summary>What the player switches on and off.</summary>
public sealed partial class SettingController
{
    internal Toggle controllerSetting = null!;
    internal Toggle fullScreenSetting = null!;
    private ControllerSettingsUI? controllerSettings;

    public void OnSfxClick()
    {
        isSfxOn = !isSfxOn;
        // Reads the property again, so the audio gets the new value and not the one before the
        // press.
        AudioManager2.Instance.EffectOn(isSfxOn);
    }

    public void OnBgMusicClick()
    {
        isBgMusicOn = !isBgMusicOn;
        AudioManager2.Instance.MusicOn(isBgMusicOn);
    }

    public void OnVibrationClick()
    {
        isVibration = !isVibration;
        // Runs whichever way the switch went, once the new choice is stored.
        Haptics.Medium();
    }

    public void OnGunSFXClick() => IsGunSFXOn = !IsGunSFXOn;

    public void OnDisPlayOpNoteClick() => isDisplayOpNote = !isDisplayOpNote;

    public void OnShowRatingClick() => IsShowRating = !IsShowRating;

    public void OnShowComboClick() => IsShowCombo = !IsShowCombo;

    public void OnShowNoteSplashClick() => IsShowNoteSplash = !IsShowNoteSplash;

    public void OnShowSongLengthClick() => IsShowSongLength = !IsShowSongLength;

    public void OnShowHUDClick() => IsShowHUD = !IsShowHUD;

    public void OnShowFPSClick() => IsShowFPS = !IsShowFPS;

    public void OnTouchEffectRepeatingClick() =>
        IsTouchEffectRepeatingEnable = !IsTouchEffectRepeatingEnable;

    public void OnShowFlashLightClick() => isFlashLightEnable = !isFlashLightEnable;

    public void OnShowCameraEffectClick() => IsCameraEffectEnable = !IsCameraEffectEnable;

    public void OnShowCameraMoveEffectClick() =>
        IsCameraMoveEffectEnable = !IsCameraMoveEffectEnable;

    public void OnCombineNoteClick() => IsCombineNote = !IsCombineNote;

    public void OnContinuosComboEffectClick() =>
        IsContinuosComboEffectEnable = !IsContinuosComboEffectEnable;

    public void OnTapAreaTransparentClick()
    {
        TapAreaTransparentEnabled = !TapAreaTransparentEnabled;
        // Without a Game the flipped property is all that changes.
        Game?.TapAreas.SetTransparent();
    }

    public void OnMultiNoteHitEffectClick()
    {
        MultiNoteHitEffectEnable = !MultiNoteHitEffectEnable;
        // If any link from the game to its level data is missing, the chain ends quietly and only
        // the property has changed.
        Game?.musicController.OrNone()?.levelData.OrNone()?.SetupNoteMainOrSub();
    }

    public void OnControllerEnabledClick()
    {
        IsControllerEnabled = !IsControllerEnabled;
        GameInputManager.Instance.SetControllerInputEnabled(IsControllerEnabled);
    }

    public void OpenControllerSettings()
    {
        // Must come first, since it fills the field that the next line relies on.
        MakeControllerSettings();
        controllerSettings!.ShowWhatIsThere();
    }

    private void MakeControllerSettings() =>
        controllerSettings ??= ControllerScreen.Build(controllerSetting);
}
