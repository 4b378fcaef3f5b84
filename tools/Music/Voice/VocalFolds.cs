/*
 * Renders the raw voice of a performance, before any mouth shapes it. Render runs at an
 * oversampled rate: every few samples Move reads the timelines and updates pitch and loudness, and
 * each time the phase completes a cycle StartPulse fixes the shape, speed and strength of the next
 * pulse. The fields carry this state from sample to sample. Timelines only read forwards, so a
 * performance can be rendered just once.
 */
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Voice;

/// <param name="Hertz">The pitch, once every movement.</param>
public sealed record FoldsSound(float[] Voice, double[] Hertz);

/// <summary>Perfectly even pulses are what makes a synthetic voice buzz, so these waver like a living throat's.</summary>
public sealed class VocalFolds(Singer singer, Performance performance, Random random)
{
    /// <summary>
    /// At 48,000 samples a second this makes 3000 movements a second.
    /// </summary>
    public const int SamplesPerMovement = 16;
    private const int FineRate = StereoSound.SampleRate * Oversampling.Factor;
    private const int FineSamplesPerMovement = SamplesPerMovement * Oversampling.Factor;
    private const double Jitter = 0.012;
    private const double Shimmer = 0.01;
    private const double VibratoInLoudness = 0.1;
    private const double DriftInLoudness = 0.12;

    /// <summary>Whoever sings louder also presses more: so a tone that swells changes its colour.</summary>
    private const double Pressing = 0.6;

    private GlottalPulse pulse = GlottalPulse.Shaped(1);
    /// <summary>
    /// The cycle values change only between pulses, so no pulse is bent midway. cycleLoudness
    /// starts at 0, which keeps the folds silent until the first full cycle has passed.
    /// </summary>
    private double phase,
        hertz = 200,
        cycleHertz = 200,
        loudness,
        cycleLoudness,
        vibratoPhase,
        drift,
        pressure;
    private bool isWeakPulse;

    public FoldsSound Render(int length)
    {
        var fine = new float[length * Oversampling.Factor];
        var breath = new float[length];
        // The extra entry takes the last movement when length is no multiple of 16.
        var pitch = new double[length / SamplesPerMovement + 1];
        for (var i = 0; i < fine.Length; i++)
        {
            var time = (double)i / FineRate;
            if (i % FineSamplesPerMovement == 0)
                pitch[i / FineSamplesPerMovement] = Move(time);
            fine[i] = (float)(loudness * cycleLoudness * pulse.FlowChange(phase));
            // Breath is made at the final rate and added after the reduction.
            if (i % Oversampling.Factor == 0)
                breath[i / Oversampling.Factor] = (float)(Noise() * BreathAt(time));
            phase += cycleHertz / FineRate;
            if (phase >= 1)
                StartPulse(time);
        }
        var voice = Oversampling.Reduce(fine);
        for (var i = 0; i < length; i++)
            voice[i] += breath[i];
        return new(voice, pitch);
    }

    private double Move(double time)
    {
        const double seconds = (double)FineSamplesPerMovement / FineRate;
        vibratoPhase += singer.VibratoHertz * seconds * 2 * Math.PI * (1 + 0.1 * Noise());
        // A random walk that is pulled back to zero. The root of the time step keeps its spread
        // independent of how often Move runs.
        drift += 2 * Noise() * Math.Sqrt(seconds) - 2 * drift * seconds;
        var held = performance.Vibrato.At(time);
        var swing = held * Math.Sin(vibratoPhase);
        var semitones =
            performance.Pitch.At(time)
            + swing * singer.VibratoCents / 100
            + drift * singer.WanderCents / 100;
        // MIDI key 69 is 440 Hz, and 12 semitones double it.
        hertz = 440 * Math.Pow(2, (semitones - 69) / 12);
        loudness =
            performance.Loudness.At(time)
            * (1 + VibratoInLoudness * swing + DriftInLoudness * held * drift);
        // Held scales this, so only notes with vibrato press. At full vibrato and loudness 1.15 it
        // is 0.6 × 0.35 = 0.21, which StartPulse takes off the softness.
        pressure = Pressing * held * (loudness - Performance.Sustain);
        return hertz;
    }

    private void StartPulse(double time)
    {
        // Keeps the overshoot; resetting to 0 would round each cycle up to whole samples and
        // flatten the pitch.
        phase -= 1;
        isWeakPulse = !isWeakPulse;
        var emphasis = performance.Emphasis.At(time);
        pulse = GlottalPulse.Shaped(singer.Softness - 0.25 * emphasis - pressure);
        cycleHertz = hertz * (1 + Jitter * Noise());
        // Weakening every other pulse roughens the tone: a growl of 0.5 leaves 0.85 of it without
        // emphasis and 0.35 at emphasis 1.
        cycleLoudness =
            (1 + Shimmer * Noise()) * (isWeakPulse ? 1 - singer.Growl * (0.3 + emphasis) : 1);
    }

    private double BreathAt(double time)
    {
        // The whisper does not depend on loudness, so consonants are heard while the voice is
        // silent; the voiced part lets more air through while the folds are open.
        var whisper = 0.3 * performance.Breath.At(time);
        var voiced = singer.Breath * loudness * (pulse.IsOpen(phase) ? 0.2 : 0.06);
        return whisper + voiced;
    }

    private double Noise() => random.NextDouble() * 2 - 1;
}
