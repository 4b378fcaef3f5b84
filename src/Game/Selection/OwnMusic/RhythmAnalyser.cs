using Lanternfall.Engine.Sound;

namespace Lanternfall.Game.Selection;

/// <summary>Finds the onsets of a whole clip, on another thread: where its loudness suddenly rises.</summary>
public sealed class RhythmAnalyser
{
    private const int WindowsASecond = 100;
    private const float UsualShare = 0.05f;

    private Task<List<float>>? analysis;

    /// <summary>The onsets are there.</summary>
    public bool IsDone => analysis is { IsCompleted: true };

    /// <summary>In seconds. Empty while the analysis runs.</summary>
    public IReadOnlyList<float> Onsets => IsDone ? analysis!.Result : [];

    /// <param name="sensitivity">How much an onset stands out: the larger, the more onsets are found.</param>
    public void Analyse(AudioClip clip, float sensitivity) =>
        analysis = Task.Run(() => FindOnsets(clip, 1 + 2 / sensitivity));

    private static List<float> FindOnsets(AudioClip clip, float threshold)
    {
        var onsets = new List<float>();
        var sound = clip.Samples;
        int window = Math.Max(1, clip.SampleRate / WindowsASecond);
        double usual = 0;
        double last = 0;
        for (int start = 0; start + window <= clip.Frames; start += window)
        {
            double level = LevelOf(sound.Slice(start * clip.Channels, window * clip.Channels));
            bool isRising = level > threshold * usual && level > threshold * last;
            if (isRising && level > 0.001)
                onsets.Add((float)start / clip.SampleRate);
            usual += (level - usual) * UsualShare;
            last = level;
        }
        return onsets;
    }

    private static double LevelOf(ReadOnlySpan<short> sound)
    {
        double power = 0;
        foreach (short sample in sound)
            power += (double)sample * sample;
        return Math.Sqrt(power / sound.Length) / short.MaxValue;
    }
}
