using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>Counts seconds down on a label, in real time: a paused game does not stop it.</summary>
public sealed class TimeCountDown : Component
{
    /// <summary>None for the label on the same object.</summary>
    public Label? text;

    /// <summary>Write "1m 5sec" and not 65.</summary>
    public bool isTimeFormat;

    /// <summary>Written before the number, in English.</summary>
    public string prefixTxt = "";

    /// <summary>Written behind it, in English.</summary>
    public string endTxt = "";

    /// <summary>Seconds that are left. Above 0 at the start, it begins by itself.</summary>
    public float time;

    /// <summary>Seconds from one step to the next.</summary>
    public float updateInterval = 1;

    private string translatedPrefix = "";
    private string translatedEnd = "";
    private bool isRunning;
    private bool isUpdateText;
    private int lastShownSecond;
    private double lastStepRealtime;
    private Action<bool>? onFinish;
    private Action<int>? onTick;

    private int WholeSeconds => (int)MathF.Ceiling(time);

    /// <param name="onFinish">Called with true when the time is over. It may start the next count.</param>
    /// <param name="onTick">Called with every new second.</param>
    public void StartRun(int seconds, Action<bool>? onFinish = null, Action<int>? onTick = null)
    {
        time = lastShownSecond = seconds;
        lastStepRealtime = Clock.RealTime;
        isRunning = true;
        isUpdateText = true;
        ShowTime();
        this.onFinish = onFinish;
        this.onTick = onTick;
    }

    /// <summary>Calls nobody.</summary>
    public void Stop() => isRunning = false;

    /// <summary>Whole seconds that are left.</summary>
    [Promised]
    public int GetTime() => (int)time;

    public void setText(string shown)
    {
        if (text.Exists())
            text.Text = shown;
    }

    /// <summary>While off, it counts on without writing.</summary>
    [Promised]
    public void setUpdateTextFlag(bool isOn) => isUpdateText = isOn;

    protected override void OnFirstFrame()
    {
        text ??= Get<Label>();
        if (prefixTxt.Length > 0)
            translatedPrefix = prefixTxt.Translated();
        if (endTxt.Length > 0)
            translatedEnd = endTxt.Translated();
        if (time > 0)
            StartRun((int)time, onFinish, onTick);
    }

    protected override void OnFrame()
    {
        if (isRunning && time < 0)
        {
            isRunning = false;
            onFinish?.Invoke(true);
        }
        if (isRunning && Clock.RealTime >= lastStepRealtime + updateInterval)
            Step();
    }

    private void Step()
    {
        time -= (float)(Clock.RealTime - lastStepRealtime);
        if (WholeSeconds < lastShownSecond)
        {
            lastShownSecond = WholeSeconds;
            onTick?.Invoke(lastShownSecond);
        }
        ShowTime();
        lastStepRealtime = Clock.RealTime;
    }

    private void ShowTime()
    {
        if (!isUpdateText)
            return;
        var number = isTimeFormat
            ? DisplayUtils.FormatDuration(WholeSeconds)
            : WholeSeconds.ToString();
        setText(translatedPrefix + number + translatedEnd);
    }
}
