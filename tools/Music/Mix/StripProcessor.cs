/*
 * Turns an instrument's raw track into its place in the mix, changing the given sound itself.
 * Process filters it, brings it to a common loudness, overdrives it if asked, then sets level, pan
 * and width and ducks it last. VocalMix uses Level alone, for voices.
 */
using Lanternfall.Music.Band;
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Mix;

public static class StripProcessor
{
    /// <summary>
    /// Every track is first brought to this loudness, so that a strip's level tells how loud the instrument is in the
    /// mix, whatever the SoundFont makes of it.
    /// </summary>
    private const double CommonLoudness = -23;

    public static StereoSound Process(StereoSound sound, ChannelStrip strip, Ducking ducking)
    {
        foreach (var tone in strip.Tones)
            tone.Apply(sound);
        // Levelled before the drive, so that the same drive distorts quiet and loud tracks alike,
        // and again after it, because tanh changes the loudness.
        Level(sound);
        if (strip.Drive > 0)
        {
            Overdrive(sound, strip.Drive);
            Level(sound);
        }
        Place(sound, Decibels.ToGain(strip.Level), strip.Pan, strip.Width);
        if (strip.Duck > 0)
            sound.Multiply(ducking.GainsFor(strip.Duck));
        return sound;
    }

    public static void Level(StereoSound sound)
    {
        var gain = (float)Decibels.ToGain(CommonLoudness - Loudness.Integrated(sound));
        foreach (var channel in sound.Channels)
            for (var i = 0; i < channel.Length; i++)
                channel[i] *= gain;
    }

    private static void Overdrive(StereoSound sound, double decibels)
    {
        var drive = Decibels.ToGain(decibels);
        foreach (var channel in sound.Channels)
            for (var i = 0; i < channel.Length; i++)
                channel[i] = (float)Math.Tanh(channel[i] * drive);
    }

    private static void Place(StereoSound sound, double gain, double pan, double width)
    {
        // Pan only turns down the far side: at 0.5 the left is halved and the right keeps its full
        // gain.
        var left = gain * Math.Min(1, 1 - pan);
        var right = gain * Math.Min(1, 1 + pan);
        for (var i = 0; i < sound.Length; i++)
        {
            var middle = (sound.Left[i] + sound.Right[i]) / 2;
            // The side signal is what differs between the channels: width 0 makes the track mono,
            // 1 leaves it as it was.
            var side = (sound.Left[i] - sound.Right[i]) / 2 * width;
            sound.Left[i] = (float)(left * (middle + side));
            sound.Right[i] = (float)(right * (middle - side));
        }
    }
}
