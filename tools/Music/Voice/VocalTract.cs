/*
 * Turns the raw sound of the vocal folds into a vowel by sending it through a chain of two-pole
 * filters. Follow retunes the mouth and the nasal gap to the current shape and pitch, and Next
 * then passes one sample through nose, gap, mouth and throat. Follow must come before the first
 * Next, since an untuned gap divides by a zero gain. The filters remember past samples, so one
 * instance serves one voice, in order.
 */
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Voice;

public sealed class VocalTract
{
    private const double NasalPitch = 270;
    private const int HighestResonance = 20_000;
    private static readonly double[] Bandwidths = [70, 85, 130, 210];

    private readonly Singer singer;
    private readonly Resonance[] mouth = [new(), new(), new(), new()];
    private readonly Resonance[] throat;
    private readonly Resonance nose = new();
    private readonly AntiResonance nasalGap = new();

    public VocalTract(Singer singer)
    {
        this.singer = singer;
        var spacing = 1000 * singer.FormantScale;
        var first = 4.5 * spacing * (1 - 0.12 * singer.Ring);
        // Resonances above the mouth's four lie evenly up to HighestResonance. With FormantScale 1
        // and Ring 0 they start at 4500 and end at 19500, 16 in all.
        throat =
        [
            .. Enumerable
                .Range(0, (int)((HighestResonance - first) / spacing) + 1)
                .Select(i => first + i * spacing)
                .Select(pitch => new Resonance(pitch, 120 + 0.05 * pitch)),
        ];
        nose.Tune(NasalPitch, 100);
    }

    public void Follow(MouthShape shape, double voicePitch)
    {
        var nasality = Math.Min(1, shape.Nasality + singer.Nasality);
        // Full nasality widens each mouth bandwidth 2.5 times, the first from 70 to 175.
        var damping = 1 + 1.5 * nasality;
        var scale = singer.FormantScale;
        // Singers open the mouth on high notes, so that the first resonance never falls below the note itself.
        var first = Math.Max(shape.F1 * scale, voicePitch * 1.05);
        mouth[0].Tune(first, Bandwidths[0] * damping);
        // The second resonance stays 150 above a raised first: a voice at 600 lifts the first to
        // at least 630, the second to at least 780.
        mouth[1].Tune(Math.Max(shape.F2 * scale, first + 150), Bandwidths[1] * damping);
        mouth[2].Tune(shape.F3 * scale, Bandwidths[2] * damping);
        mouth[3].Tune(shape.F4 * scale * (1 - 0.08 * singer.Ring), Bandwidths[3] * damping);
        // At nasality 0 the gap has the nose's own pitch and bandwidth and undoes it; at 1 it has
        // moved up to 450.
        nasalGap.Tune(NasalPitch + 180 * nasality, 100);
    }

    public double Next(double sample)
    {
        sample = nasalGap.Next(nose.Next(sample));
        foreach (var resonance in mouth)
            sample = resonance.Next(sample);
        foreach (var resonance in throat)
            sample = resonance.Next(sample);
        return sample;
    }

    private sealed class Resonance
    {
        private double gain,
            last,
            beforeLast,
            previous,
            earlier;

        public Resonance() { }

        public Resonance(double pitch, double bandwidth) => Tune(pitch, bandwidth);

        /// <summary>
        /// Only the coefficients change. The remembered outputs stay, so the sound runs on through
        /// a retuning.
        /// </summary>
        public void Tune(double pitch, double bandwidth) =>
            (gain, last, beforeLast) = Coefficients(pitch, bandwidth);

        public double Next(double sample)
        {
            var output = gain * sample + last * previous + beforeLast * earlier;
            (earlier, previous) = (previous, output);
            return output;
        }
    }

    private sealed class AntiResonance
    {
        private double gain,
            last,
            beforeLast,
            previous,
            earlier;

        public void Tune(double pitch, double bandwidth) =>
            (gain, last, beforeLast) = Coefficients(pitch, bandwidth);

        public double Next(double sample)
        {
            // Solves the resonance's equation for its input, which is why it remembers inputs and
            // not outputs.
            var output = (sample - last * previous - beforeLast * earlier) / gain;
            (earlier, previous) = (previous, sample);
            return output;
        }
    }

    private static (double Gain, double Last, double BeforeLast) Coefficients(
        double pitch,
        double bandwidth
    )
    {
        var radius = Math.Exp(-Math.PI * bandwidth / StereoSound.SampleRate);
        var last = 2 * radius * Math.Cos(2 * Math.PI * pitch / StereoSound.SampleRate);
        var beforeLast = -radius * radius;
        // This gain lets a constant signal through unchanged. A positive bandwidth keeps the
        // radius below 1, so the ringing dies away.
        return (1 - last - beforeLast, last, beforeLast);
    }
}
