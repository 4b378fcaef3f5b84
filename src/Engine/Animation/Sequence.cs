namespace Lanternfall.Engine.Animation;

/// <summary>
/// Tweens that run as one. Set a tween up before you add it; from then on only the sequence moves it. Inside a sequence,
/// a tween that loops without end runs once.
/// </summary>
public readonly struct Sequence : ITween
{
    private readonly Tweens tweens;
    private readonly Tween whole;

    internal Sequence(Tweens tweens, SequenceMotion motion)
    {
        this.tweens = tweens;
        whole = new Tween(motion);
    }

    public bool IsDone => whole.IsDone;

    Motion? ITween.Live => Live;

    private SequenceMotion? Live => (SequenceMotion?)((ITween)whole).Live;

    /// <summary>To keep it beside other tweens.</summary>
    public static implicit operator Tween(Sequence sequence) => sequence.whole;

    /// <summary>Adds a tween after everything so far.</summary>
    public Sequence Append<T>(T tween)
        where T : struct, ITween
    {
        if (tween.Live is { } part)
            Live?.Append(part);
        return this;
    }

    /// <summary>Adds a tween that starts together with the one added last.</summary>
    public Sequence Join<T>(T tween)
        where T : struct, ITween
    {
        if (tween.Live is { } part)
            Live?.Join(part);
        return this;
    }

    /// <summary>Adds a tween that starts so many seconds after the sequence.</summary>
    public Sequence Insert<T>(float seconds, T tween)
        where T : struct, ITween
    {
        if (tween.Live is { } part)
            Live?.Insert(seconds, part);
        return this;
    }

    public Sequence Pause(float seconds)
    {
        Live?.Pause(seconds);
        return this;
    }

    /// <summary>Calls something after everything so far, in every loop.</summary>
    public Sequence Call(Action action)
    {
        if (Live is not { } motion)
            return this;
        var call = tweens.Make<Change>();
        call.SetUp(null, null, default, 0);
        call.Settings.OnComplete = action;
        motion.Append(call);
        return this;
    }
}
