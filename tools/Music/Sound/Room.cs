/*
 * Makes the reflections of a room, without the sound itself, from eight delay lines that feed one
 * another. For each sample Reflect reads all lines, spreads them over left and right with
 * alternating signs, and writes the input and the mixed outputs back. Each line has to be read
 * before it is written, as Write moves it on.
 */
namespace Lanternfall.Music.Sound;

public sealed class Room(double decaySeconds, double brightness)
{
    private const double PreDelay = 0.009;

    /// <summary>Long decays pile up: this keeps the reflections of a steady sound as loud as the sound itself.</summary>
    private readonly double loudness = 1.55 / Math.Sqrt(decaySeconds);

    /// <summary>
    /// They share no common factor, so the echoes of different lines rarely coincide and ring.
    /// </summary>
    private static readonly int[] Lengths = [1031, 1213, 1399, 1583, 1787, 1993, 2203, 2411];

    public StereoSound Reflect(StereoSound source)
    {
        var lines = Lengths
            .Select(length => new DelayLine(length, decaySeconds, brightness))
            .ToArray();
        var reflections = new StereoSound(source.Length);
        var late = StereoSound.SamplesIn(PreDelay);
        var outputs = new double[lines.Length];
        for (var i = late; i < source.Length; i++)
        {
            for (var line = 0; line < lines.Length; line++)
                outputs[line] = lines[line].Read();
            reflections.Left[i] = (float)(
                loudness * (outputs[0] - outputs[2] + outputs[4] - outputs[6])
            );
            reflections.Right[i] = (float)(
                loudness * (outputs[1] - outputs[3] + outputs[5] - outputs[7])
            );

            // Taking a quarter of the sum from each line mixes them without changing their energy:
            // a lone 1 becomes 0.75 and seven times -0.25, whose squares add up to 1 again.
            var shared = outputs.Sum() * 2 / lines.Length;
            for (var line = 0; line < lines.Length; line++)
            {
                var input = line % 2 == 0 ? source.Left[i - late] : source.Right[i - late];
                lines[line].Write(input * 0.5 + outputs[line] - shared);
            }
        }
        return reflections;
    }

    private sealed class DelayLine(int length, double decaySeconds, double brightness)
    {
        private readonly double[] samples = new double[length];
        /// <summary>
        /// Longer lines lose more per pass, so that all fall by 60 dB in decaySeconds.
        /// </summary>
        private readonly double gain = Math.Pow(
            10,
            -3.0 * length / StereoSound.SampleRate / decaySeconds
        );
        private int position;
        private double dull;

        public double Read()
        {
            // A simple low-pass: brightness 1 lets everything through, and smaller values dull
            // each pass further.
            dull += (samples[position] - dull) * brightness;
            return dull * gain;
        }

        public void Write(double sample)
        {
            samples[position] = sample;
            position = (position + 1) % samples.Length;
        }
    }
}
