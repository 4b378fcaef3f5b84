namespace Lanternfall.Engine.Sound;

/// <summary>
/// The block of a clip that was mixed last: which stretch of the clip it holds and when that begins to be heard.
/// All in seconds; the clip's time runs on through loops.
/// </summary>
internal readonly record struct Playhead(double Start, double End, double HeardAt, double Speed)
{
    /// <summary>Nothing after this time is on its way to the speakers yet.</summary>
    public static Playhead Resting(double time) => new(time, time, double.PositiveInfinity, 1);

    /// <summary>The place in the clip that is heard now. Nothing can be heard that was not mixed yet.</summary>
    public double At(double now) => Math.Min(End, Start + (now - HeardAt) * Speed);
}
