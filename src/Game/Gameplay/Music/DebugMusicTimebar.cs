using Lanternfall.Engine;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Lets developers jump anywhere in the running song. It does not follow the music: the knob stays where it was left.
/// </summary>
public sealed class DebugMusicTimebar : MusicTimeBar
{
    private float lastSliderValue;

    protected override void OnFirstFrame()
    {
        if (sliderTime == null)
            return;
        sliderTime.Changed.Add(OnSliderValueChanged);
        sliderTime.Released.Add(OnPointerUp);
        lastSliderValue = sliderTime.Value;
    }

    protected override void OnFrame() { }

    private void OnSliderValueChanged(float value)
    {
        if (GameStatic.Game?.musicController is { } clock)
            ShowTimes(clock.PlayedLength * value, clock.PlayedLength);
    }

    private void OnPointerUp()
    {
        float value = sliderTime!.Value;
        if (value == lastSliderValue || GameStatic.Game is not { musicController: { } clock } game)
            return;
        Log.Info($"sliderTime value changed from {lastSliderValue} to {value}");
        lastSliderValue = value;
        game.Jumps.Seek(clock.PlayedLength * value + clock.currentSong.startTime);
    }
}
