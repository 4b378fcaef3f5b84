using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Animation;

/// <summary>A running tween or sequence. A routine can wait for it.</summary>
public interface ITween : ILoading
{
    internal Motion? Live { get; }
}

/// <summary>A hold on a running change. It may be kept: once the change is over, it does nothing.</summary>
public readonly struct Tween : ITween
{
    private readonly Motion motion;
    private readonly int use;

    internal Tween(Motion motion)
    {
        this.motion = motion;
        use = motion.Use;
    }

    /// <summary>It reached its end, was ended, or never was one.</summary>
    public bool IsDone => Live is not { IsOver: false };

    Motion? ITween.Live => Live;

    private Motion? Live => motion?.Use == use ? motion : null;
}
