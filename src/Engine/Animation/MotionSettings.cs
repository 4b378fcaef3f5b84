namespace Lanternfall.Engine.Animation;

/// <summary>What the caller asked of a motion besides its path.</summary>
internal struct MotionSettings()
{
    public const int Endless = int.MaxValue;

    /// <summary>Seconds before it starts.</summary>
    public double Delay = 0;
    public int Loops = 1;
    public bool IsYoyo = false;
    public bool IsUnscaled = false;
    public Easing Easing = Easing.Unset;

    /// <summary>An object or a text to find it by, besides its target.</summary>
    public object? Tag = null;
    public Action? OnStep = null;
    public Action? OnComplete = null;
}
