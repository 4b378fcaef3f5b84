/*
 * Moves a number from one value to another over time and writes it into a label in each frame.
 * startRun sets the ends and the speed; OnFrame then lets Step move the number, shows it between
 * prefix and suffix, and lets Tick play a sound. numFrom is both the start and the present value,
 * so it changes throughout a run. When the end is reached, Complete calls back once and the frames
 * do nothing until the next startRun.
 */
using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

/// <summary>Lets a text count up or down to a number.</summary>
public sealed class NumberRunning : Component
{
    /// <summary>None for the text on the same object.</summary>
    public Label? text;
    public string prefix = "";
    public string suffix = "";

    /// <summary>Seconds that a run takes, for who starts it.</summary>
    public float timeRun = 1;

    /// <summary>Thousands are set apart.</summary>
    public bool isDotFormat;

    /// <summary>Near the end it goes on at <see cref="slowDownOffset"/> a second.</summary>
    public bool isSlowDownAtEnd;

    /// <summary>How near that is.</summary>
    public float slowDownRange = 5;
    public float slowDownOffset = 50;

    /// <summary>Ticks while the number changes.</summary>
    public AudioClip? sound;

    /// <summary>The least time between two ticks, in seconds.</summary>
    public float soundTimeLength = 0.2f;

    private double numFrom;
    private double numTo;
    /// <summary>
    /// Negative when counting down; Step reads the direction from its sign.
    /// </summary>
    private double speedPerSecond;
    private Action? onComplete;
    private bool isRunning;
    private float sinceLastSound;
    private int lastSoundedValue;

    public void startRun(double from, double to, float seconds, Action? onComplete = null)
    {
        (numFrom, numTo) = (from, to);
        speedPerSecond = (to - from) / seconds;
        Log.Info(
            $"_offset: {speedPerSecond} numFrom: {from} numTo: {to} timeRun: {seconds} Time.deltaTime: {Clock.FrameTime}"
        );
        this.onComplete = onComplete;
        isRunning = true;
        // With equal ends the callback runs at once, inside startRun. The run still lasts one
        // frame, which writes the number; its own Complete then finds no callback left.
        if (speedPerSecond == 0)
            Complete();
    }

    public void setText(string shown)
    {
        text ??= Get<Label>();
        if (text != null)
            text.Text = shown;
    }

    public void setPrefix(string shown) => prefix = shown;

    [Promised]
    public void setSuffic(string shown) => suffix = shown;

    protected override void OnFrame()
    {
        if (!isRunning)
            return;
        // A callback runs in here at the end of a run, before the last number is written below.
        Step(speedPerSecond * Clock.FrameTime);
        // The cast drops the fraction, so 7.9 is shown as 7.
        var number = isDotFormat
            ? DisplayUtils.FormatThousands(numFrom)
            : ((long)numFrom).ToString(CultureInfo.InvariantCulture);
        setText(prefix + number + suffix);
        Tick((int)numFrom);
    }

    private void Step(double way)
    {
        if (isSlowDownAtEnd && Math.Abs(numTo - numFrom) < slowDownRange)
        {
            // Used up by its first effect: a later run slows down only if the flag is set again.
            // The step of this frame was worked out before and keeps the old speed.
            isSlowDownAtEnd = false;
            speedPerSecond = slowDownOffset;
        }
        // Goes on only while a whole step still falls short of the end. From 0 to 100 in steps of
        // 5, the test fails at 95 and the number is set to exactly 100, so it cannot overshoot.
        if (speedPerSecond > 0 ? numFrom < numTo - way : numFrom > numTo - way)
        {
            numFrom += way;
            return;
        }
        isRunning = false;
        numFrom = numTo;
        Complete();
    }

    private void Complete()
    {
        var done = onComplete;
        // Cleared before the call, so that a callback which starts a new run does not lose the one
        // it hands over.
        onComplete = null;
        done?.Invoke();
    }

    private void Tick(int value)
    {
        if (sound == null)
            return;
        // Both must hold: the whole number differs from the one last sounded, and enough time has
        // passed. Changes in between stay silent.
        if (value != lastSoundedValue && sinceLastSound > soundTimeLength)
        {
            sinceLastSound = 0;
            lastSoundedValue = value;
            AudioManager2.Instance.PlaySFX(sound);
        }
        sinceLastSound += Clock.FrameTime;
    }
}
