using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Settings;

/// <summary>
/// The short way to the delay: a flame falls on every click. The player taps when he hears it, and moves the delay to where
/// he tapped.
/// </summary>
public sealed class SettingAdjustLatencyAudioController : Component
{
    /// <summary>From one click to the next, in seconds.</summary>
    internal const float CycleTime = 2;

    /// <summary>Units that the flame falls in a second.</summary>
    internal const float NoteSpeed = 210;

    /// <summary>How long it falls until it is in the ring.</summary>
    internal const float TravelTime = 1.38f;

    internal SettingController settingController = null!;

    /// <summary>Plays one click after the other as long as the screen is open.</summary>
    internal AudioSource audioSource = null!;
    internal Dancer drummer = null!;

    /// <summary>Their heights count from the ring.</summary>
    internal Rectangle noteTransform = null!;

    /// <inheritdoc cref="noteTransform"/>
    internal Rectangle lineTransform = null!;

    /// <inheritdoc cref="noteTransform"/>
    internal Rectangle lineTouchTransform = null!;
    internal Label offsetTimeText = null!;
    internal Label lineText = null!;
    internal Label offsetTimeTouchText = null!;

    private float latencyOffset;
    private bool isBeaten;

    private static string Output => SettingController.CurrentAudioOutputDeviceSelected;

    public void OnClickButtonTouchNote()
    {
        float step = GameConfig.ADJUST_LATENCY_TIME_STEP;
        float late = LateAt(audioSource.TimeAt(DrumPad.TimeOfBeat(World)));
        float tap = MathF.Round(late * 1000 / step) * step;
        lineTouchTransform.GameObject.SetActive(true);
        Place(lineTouchTransform, tap);
        offsetTimeTouchText.Text = tap + "ms";
    }

    public void InCreaseOffsetTime() =>
        ChangeOffset(latencyOffset + GameConfig.ADJUST_LATENCY_TIME_STEP);

    public void DecreaseOffsetTime() =>
        ChangeOffset(latencyOffset - GameConfig.ADJUST_LATENCY_TIME_STEP);

    public void OnClickButtonResetOffsetTime() =>
        ChangeOffset(SettingController.GetUsualDelay(Output));

    public void OnClickButtonDone()
    {
        SettingController.SetTimeNoteDelay(latencyOffset, Output);
        Close();
    }

    public void Close() => GameObject.SetActive(false);

    protected override void OnEnabled()
    {
        lineTouchTransform.GameObject.SetActive(false);
        ChangeOffset(SettingController.GetTimeNoteDelay(Output));
        GameInputManager.Instance.OnLanePressed += TapWithKey;
    }

    protected override void OnFrame()
    {
        float late = LateAt(audioSource.Time);
        noteTransform.AnchoredPosition = new(0, -late * NoteSpeed);
        if (late >= 0 && !isBeaten)
            drummer.singer.Sing(1);
        isBeaten = late >= 0;
    }

    protected override void OnDisabled()
    {
        GameInputManager.Instance.OnLanePressed -= TapWithKey;
        settingController.UpdateDelayTimeText();
    }

    /// <summary>Seconds since the flame was in the ring. As in a song, what is heard is the clock.</summary>
    private static float LateAt(double time) => (float)time - TravelTime - MusicController.Delay;

    private void ChangeOffset(float offset)
    {
        latencyOffset = SettingController.HoldDelay(offset);
        offsetTimeText.Text = lineText.Text = latencyOffset + "ms";
        Place(lineTransform, latencyOffset);
    }

    private static void Place(Rectangle line, float milliseconds) =>
        line.AnchoredPosition = line.AnchoredPosition with { Y = -milliseconds / 1000 * NoteSpeed };

    private void TapWithKey(int lane) => OnClickButtonTouchNote();
}
