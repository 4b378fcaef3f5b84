using Lanternfall.Engine.Interface;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Settings;

/// <summary>How late the player hears the music. Loudspeaker and headphones each have their own delay.</summary>
public sealed partial class SettingController
{
    /// <summary>The output that is not the device's own.</summary>
    public const string Bluetooth = "bluetooth";

    internal Button buttonInternalSpeaker = null!;
    internal Button buttonHeadphones = null!;
    internal Label txtDelayTime = null!;

    private SettingMusicDelayController? songTest;
    private SettingAdjustLatencyAudioController? clickTest;

    /// <summary>Whose delay counts now.</summary>
    public static string ConnectedOutput =>
        GameConfig.ADJUST_LATENCY_ENABLE >= 1 && BluetoothAudioDetector.IsBluetoothOutputConnected()
            ? Bluetooth
            : "";

    public void OnSelectInternalDeviceSpeakerSetting() => SelectOutput("");

    public void OnSelectBluetoothDeviceSpeakerSetting() => SelectOutput(Bluetooth);

    public void OnAddDelayTime() => ChangeDelay(GameConfig.ADJUST_LATENCY_TIME_STEP);

    public void OnMinusDelayTime() => ChangeDelay(-GameConfig.ADJUST_LATENCY_TIME_STEP);

    /// <summary>Measures the delay with a song.</summary>
    public void OpenSongTest() =>
        (songTest ??= LatencyScreen.Build(this)).GameObject.SetActive(true);

    /// <summary>Measures the delay with single clicks.</summary>
    public void OpenClickTest() =>
        (clickTest ??= LatencyClickScreen.Build(this)).GameObject.SetActive(true);

    public void UpdateAudioOutputDeviceSelected()
    {
        buttonInternalSpeaker.IsSelected = CurrentAudioOutputDeviceSelected == "";
        buttonHeadphones.IsSelected = CurrentAudioOutputDeviceSelected == Bluetooth;
        UpdateDelayTimeText();
    }

    /// <summary>Also for the screens that measure the delay.</summary>
    public void UpdateDelayTimeText() =>
        txtDelayTime.Text = GetTimeNoteDelay(CurrentAudioOutputDeviceSelected) + "ms";

    /// <summary>
    /// Edits the delay of an output. Where the system doesn't know better, songs are heard through it from now on.
    /// </summary>
    private void SelectOutput(string output)
    {
        CurrentAudioOutputDeviceSelected = output;
        BluetoothAudioDetector.Tell(output == Bluetooth);
        UpdateAudioOutputDeviceSelected();
    }

    private void ChangeDelay(float step)
    {
        float delay = GetTimeNoteDelay(CurrentAudioOutputDeviceSelected) + step;
        SetTimeNoteDelay(HoldDelay(delay), CurrentAudioOutputDeviceSelected);
        UpdateDelayTimeText();
    }

    /// <summary>To what can be set in steps.</summary>
    internal static float HoldDelay(float delay) =>
        Math.Clamp(delay, -GameConfig.MAX_LATENCY_AUDIO_TIME, GameConfig.MAX_LATENCY_AUDIO_TIME);
}
