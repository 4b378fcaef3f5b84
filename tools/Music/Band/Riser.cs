/*
 * Makes the rush of noise that leads out of sections with riser bars. Random noise runs through a
 * resonant filter whose pitch climbs while the sound swells, until the section ends or the band
 * stops, whichever is earlier.
 */
using Lanternfall.Music.Score;
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Band;

public static class Riser
{
    private const double LowestPitch = 250;
    private const double OctavesUp = 5;

    public static StereoSound Play(Song song, int length)
    {
        var sound = new StereoSound(length);
        // The fixed seed gives the same sound on every run. Both channels draw from one sequence,
        // so their noise differs and sounds wide.
        var random = new Random(3);
        foreach (var section in song.Sections.Where(section => section.RiserBars > 0))
        {
            var start = song.Clock.SecondsAt(section.End - section.RiserBars * Meter.BeatsPerBar);
            var end = song.Clock.SecondsAt(Math.Min(section.End, section.BandStops));
            foreach (var channel in sound.Channels)
                Rise(channel, StereoSound.SamplesIn(start), StereoSound.SamplesIn(end), random);
        }
        return sound;
    }

    /// <summary>
    /// Expects a range within the channel; where start is not before end, nothing is written.
    /// </summary>
    private static void Rise(float[] channel, int start, int end, Random random)
    {
        double low = 0,
            band = 0;
        for (var i = start; i < end; i++)
        {
            var progress = (double)(i - start) / (end - start);
            // Climbs from 250 Hz to nearly 8000, as five octaves are a factor of 32; halfway it is
            // at about 1414.
            var pitch = LowestPitch * Math.Pow(2, OctavesUp * progress);
            var step = 2 * Math.Sin(Math.PI * pitch / StereoSound.SampleRate);
            var high = random.NextDouble() * 2 - 1 - low - 0.6 * band;
            // The filter carries low and band from sample to sample, and band must be updated
            // before low, which builds on it.
            band += step * high;
            low += step * band;
            // The swell is loudest at its end, so the last 400 samples fade out to avoid a click.
            var fadeOut = Math.Min(1, (end - i) / 400.0);
            channel[i] = (float)(band * progress * progress * fadeOut);
        }
    }
}
