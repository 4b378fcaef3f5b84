using Lanternfall.Engine.Sound;

namespace Lanternfall.Engine.Tests.Sound;

/// <summary>
/// An output as computers have it: it asks for one block while it plays the one before, calls a little late each time,
/// and its quartz is not quite that of the frames.
/// </summary>
internal sealed class SimulatedSpeakers
{
    private const double UsuallyLate = 0.002;
    private const double QuartzError = 1.0001;

    private readonly Random random = new(3);
    private double nextBlock;
    private double mixed;
    private (double Place, double Start) playing;
    private (double Place, double Start) coming;

    /// <summary>In seconds.</summary>
    public double BlockLength { get; set; } = 1024 / 48000.0;

    /// <summary>How late, in seconds, it may ask for a block once in a while.</summary>
    public double LatestCall { get; set; } = UsuallyLate;

    /// <summary>What the song clock is told.</summary>
    public Playhead Head { get; private set; }

    /// <summary>Starts anew at a place in the song.</summary>
    public void Play(double now, double place)
    {
        mixed = place;
        Head = Playhead.Resting(place);
        FallSilent(now);
    }

    /// <summary>Loses what is on its way and asks for nothing for a while.</summary>
    public void FallSilent(double until)
    {
        nextBlock = until;
        playing = coming = (mixed, double.PositiveInfinity);
    }

    public void RunTo(double now)
    {
        while (nextBlock + LatestCall <= now)
        {
            double latest = random.Next(5) == 0 ? LatestCall : UsuallyLate;
            double call = nextBlock + random.NextDouble() * latest;
            Head = new Playhead(mixed, mixed + BlockLength, call + BlockLength, 1);
            playing = coming;
            coming = (mixed, nextBlock + BlockLength * QuartzError);
            mixed += BlockLength;
            nextBlock += BlockLength * QuartzError;
        }
    }

    /// <summary>The place in the song that really comes out of them; none while they are silent.</summary>
    public double? Heard(double now)
    {
        var (place, start) = now < coming.Start ? playing : coming;
        return now < start ? null : place + (now - start) / QuartzError;
    }
}
