/*
 * Works out one gain per sample that brings the peaks of several sounds down to a ceiling in
 * decibels, and leaves applying it to the caller. The order of steps matters: NeededAt finds what
 * each moment asks for, LowestAhead brings dips forward, Recover slows the way back up, and Smooth
 * rounds the edges. The first sound sets the length; it must not be empty, and no other may be
 * shorter.
 */
namespace Lanternfall.Music.Sound;

public sealed class Limiter(double ceiling)
{
    private const double Lookahead = 0.0015;
    private const double Release = 0.06;

    private readonly float ceilingGain = (float)Decibels.ToGain(ceiling);

    /// <summary>All sounds share one gain, so that their balance stays as it was mixed.</summary>
    public float[] GainsFor(IReadOnlyList<StereoSound> sounds)
    {
        var needed = new float[sounds[0].Length];
        // Each index writes only its own place, so the threads need no lock.
        Parallel.For(0, needed.Length, i => needed[i] = NeededAt(sounds, i));
        return Smooth(Recover(LowestAhead(needed)));
    }

    private float NeededAt(IReadOnlyList<StereoSound> sounds, int index)
    {
        // Starting at the ceiling keeps the gain from rising above 1. With a ceiling of 0.9, a
        // peak of 1.2 gives 0.75.
        var peak = ceilingGain;
        foreach (var sound in sounds)
        foreach (var channel in sound.Channels)
            if (MayExceed(channel, index))
                peak = Math.Max(peak, Oversampling.PeakAfter(channel, index));
        return ceilingGain / peak;
    }

    /// <summary>Spares the slow oversampling where samples are far below the ceiling.</summary>
    private bool MayExceed(float[] channel, int index)
    {
        var next = Math.Min(index + 1, channel.Length - 1);
        return Math.Max(Math.Abs(channel[index]), Math.Abs(channel[next])) > ceilingGain * 0.5f;
    }

    private static float[] LowestAhead(float[] needed)
    {
        var window = StereoSound.SamplesIn(Lookahead) * 2;
        var lowest = new float[needed.Length];
        // Holds indices whose gains rise from first to last, so the first is the lowest in the
        // window. Each index enters and leaves once at most, which keeps long sounds fast.
        var candidates = new LinkedList<int>();
        // Runs a window past the end, since the result for a sample is known only when all samples
        // ahead of it were seen.
        for (var i = 0; i < needed.Length + window; i++)
        {
            if (i < needed.Length)
            {
                while (candidates.Last is { } last && needed[last.Value] >= needed[i])
                    candidates.RemoveLast();
                candidates.AddLast(i);
            }
            if (i < window)
                continue;
            while (candidates.First!.Value < i - window)
                candidates.RemoveFirst();
            lowest[i - window] = needed[candidates.First.Value];
        }
        return lowest;
    }

    private static float[] Recover(float[] gains)
    {
        var step = (float)(1 - Math.Exp(-1 / (Release * StereoSound.SampleRate)));
        // A drop is taken over at once, while a rise closes only a small share of the gap to 1
        // with each sample, about 63% in the release time.
        for (var i = 1; i < gains.Length; i++)
            gains[i] = Math.Min(gains[i], gains[i - 1] + (1 - gains[i - 1]) * step);
        return gains;
    }

    /// <summary>
    /// A step in the gain would click. The average reaches half as far back as the view ahead, so it is down in time.
    /// </summary>
    private static float[] Smooth(float[] gains)
    {
        var window = StereoSound.SamplesIn(Lookahead);
        var smooth = new float[gains.Length];
        // Acts as if the first gain had held before the start, so the average does not fade in
        // from 0.
        var sum = (double)gains[0] * window;
        for (var i = 0; i < gains.Length; i++)
        {
            sum += gains[i] - gains[Math.Max(0, i - window)];
            smooth[i] = (float)(sum / window);
        }
        return smooth;
    }
}
