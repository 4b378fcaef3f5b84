using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>Shows how much of the running song is played and how much is left.</summary>
public class MusicTimeBar : Component
{
    /// <summary>From 0 to 1.</summary>
    public Slider? sliderTime;
    public Label? txtTimeLeft;

    /// <summary>The seconds that are played, for developers.</summary>
    public Label? txtTime;
    public Button? buttonSkipTime;

    /// <summary>How many seconds the button skips.</summary>
    public float timeSkip = 10;

    private int shownSecondsLeft;
    private int shownTenths;

    /// <summary>
    /// The clock of the song that plays now, or is counted in again in a turned window; none while it is paused or not loaded.
    /// </summary>
    protected static MusicController? RunningClock =>
        GameStatic.Game is { musicController: { PlayedLength: > 0 } clock } game
        && (game.isPlaying() || game is { Turned.Before: not null, Flow.CanBeHeld: true })
            ? clock
            : null;

    public void OnBtnSkipTimeClick()
    {
        if (RunningClock is { } clock)
            clock.SetTimePlayMusic(clock.GetCurrentTimePlay() + timeSkip);
    }

    /// <summary>What is written elsewhere comes and goes with the bar.</summary>
    protected override void OnEnabled() => txtTimeLeft.OrNone()?.GameObject.SetActive(true);

    protected override void OnDisabled() => txtTimeLeft.OrNone()?.GameObject.SetActive(false);

    protected override void OnFirstFrame()
    {
        sliderTime?.SetSilently(0);
        if (txtTimeLeft != null)
            txtTimeLeft.Text = "00:00";
        txtTime?.GameObject.SetActive(LocalProgressStore.isDebugMode);
        buttonSkipTime?.Clicked.Add(OnBtnSkipTimeClick);
        buttonSkipTime?.GameObject.SetActive(false);
    }

    protected override void OnFrame()
    {
        if (RunningClock is not { } clock)
            return;
        float played = clock.GetCurrentTimePlay() - clock.currentSong.startTime;
        sliderTime?.SetSilently(played / clock.PlayedLength);
        ShowTimes(played, clock.PlayedLength);
    }

    /// <summary>Writes only what has changed: a text costs more than a number.</summary>
    protected void ShowTimes(float played, float length)
    {
        int secondsLeft = Math.Max(0, (int)MathF.Ceiling(length - played));
        int tenths = (int)(played * 10);
        if (txtTimeLeft != null && secondsLeft != shownSecondsLeft)
            txtTimeLeft.Text = DisplayUtils.FormatClock(secondsLeft);
        if (txtTime is { GameObject.IsActive: true } && tenths != shownTenths)
            txtTime.Text = (tenths / 10f).ToString(CultureInfo.CurrentCulture);
        (shownSecondsLeft, shownTenths) = (secondsLeft, tenths);
    }
}
