using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Animation;

/// <summary>Something that goes from its start to its end in a set time, once or several times. Used again when it is over.</summary>
internal abstract class Motion
{
    /// <summary>Even an instant change takes this long, so that it has a start and an end like any other.</summary>
    public const double Instant = 1e-6;

    /// <summary>Sums of frame times that fall short of a moment by less than this have reached it.</summary>
    private const double Tolerance = 1e-5;

    public MotionSettings Settings = new();
    private int pass;
    private bool hasBegun;

    /// <summary>Goes up with every use, so that whoever kept an old handle moves nothing new.</summary>
    public int Use { get; private set; }

    /// <summary>The frame it was made in. It starts to move in the next one.</summary>
    public long MadeIn { get; set; }

    public double Elapsed { get; set; }
    public bool IsOver { get; private set; }

    /// <summary>A sequence moves it.</summary>
    public bool IsPart { get; set; }

    /// <summary>Seconds from start to end, once.</summary>
    public double Duration { get; protected set; }

    /// <summary>Seconds until everything is over, delay and loops included.</summary>
    public double Length => Settings.Delay + Duration * Passes;

    /// <summary>Whether what it moves, or what it goes by, was destroyed.</summary>
    public virtual bool IsAbandoned => Settings.Tag is IDestroyable { IsDestroyed: true };

    private int Passes => Duration <= Tolerance ? 1 : Settings.Loops;
    private bool IsBackward => Settings.IsYoyo && pass % 2 == 1;

    /// <summary>Moves on to a time since the start, delay included. Passes every moment on the way once.</summary>
    public void GoOn(double time)
    {
        double moved = time - Settings.Delay;
        if (IsOver || moved < -Tolerance)
            return;
        Begin();
        double done = (moved + Tolerance) / Duration;
        bool isAtEnd = done >= Passes;
        // A callback on the way may end it.
        for (int now = isAtEnd ? Passes - 1 : (int)done; pass < now && !IsOver; pass++)
            FinishPass();
        if (!IsOver)
            ShowAt(isAtEnd ? Duration * Passes : moved);
        if (IsOver || !isAtEnd)
            return;
        IsOver = true;
        if (Settings.OnComplete != null)
            Guard.Run(Settings.OnComplete);
    }

    /// <summary>Goes back to an earlier time, as a sequence does when it runs backwards or starts again.</summary>
    public void GoBack(double time)
    {
        if (!hasBegun)
            return;
        IsOver = false;
        double moved = Math.Max(0, time - Settings.Delay);
        pass = Math.Min((int)(moved / Duration), Passes - 1);
        ShowAt(moved);
    }

    /// <summary>Undoes it, ready to start from wherever its target stands then.</summary>
    public void TakeBack()
    {
        GoBack(0);
        Elapsed = 0;
        hasBegun = false;
    }

    /// <summary>Jumps to the end. One that loops without end has none and stays where it is.</summary>
    public void Complete()
    {
        if (Settings.Loops != MotionSettings.Endless)
            GoOn(Length);
    }

    /// <summary>Ends it where it stands. Handles to it go dead.</summary>
    public void Stop()
    {
        IsOver = true;
        Use++;
    }

    public virtual bool Moves(object thing) => false;

    /// <summary>Makes it as good as new for its next use.</summary>
    public virtual void Clear()
    {
        Use++;
        Settings = new MotionSettings();
        Elapsed = 0;
        IsOver = IsPart = hasBegun = false;
        pass = 0;
    }

    protected abstract void Start();

    /// <summary>Shows a moment between 0 and the duration.</summary>
    protected abstract void Show(double time);

    private void Begin()
    {
        if (hasBegun)
            return;
        hasBegun = true;
        Start();
    }

    private void FinishPass()
    {
        Show(IsBackward ? 0 : Duration);
        if (!Settings.IsYoyo && !IsOver)
            Show(0);
    }

    private void ShowAt(double moved)
    {
        double inPass = Math.Clamp(moved - pass * Duration, 0, Duration);
        Show(IsBackward ? Duration - inPass : inPass);
        if (Settings.OnStep != null)
            Guard.Run(Settings.OnStep);
    }
}
