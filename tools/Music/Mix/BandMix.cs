/*
 * Mixes the parts of a song into one stereo sound. Process plays each part, runs it and the riser
 * through their strips with one Ducking built from the kicks, and sums them. The room is fed from
 * the separate tracks, each at its strip's own level, and joins the sum before Widen, so its echo
 * is widened too.
 */
using Lanternfall.Music.Band;
using Lanternfall.Music.Notation;
using Lanternfall.Music.Score;
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Mix;

public sealed class BandMix(Library library, MeltySynth.SoundFont soundFont, Song song)
{
    private const string Kick = "kick";
    private const string RiserName = "riser";
    private const double WideFrom = 250;
    private const double Wider = 5;

    public StereoSound Process(ILookup<Instrument, BandNote> parts, int length)
    {
        var orchestra = new Orchestra(soundFont, song.Kit);
        var kicks = parts
            .Where(part => part.Key.Name == Kick)
            .SelectMany(part => part)
            .Select(note => note.Start);
        // Must be complete before the tracks run in parallel, since they all share it. A song
        // without kicks leaves its depth at zero.
        var ducking = new Ducking(kicks, length);
        var tracks = parts
            .AsParallel()
            .AsOrdered()
            .Select(part => (part.Key.Strip, Sound: orchestra.Play(part.Key, part, length)))
            .Append(
                (library.Instrument(RiserName, song.Title).Strip, Sound: Riser.Play(song, length))
            )
            .Select(track =>
                (track.Strip, Sound: StripProcessor.Process(track.Sound, track.Strip, ducking))
            )
            .ToList();

        var band = StereoSound.Sum(tracks.Select(track => track.Sound), length);
        var roomSend = new StereoSound(length);
        foreach (var (strip, sound) in tracks)
            roomSend.Add(sound, Decibels.ToGain(strip.Room));
        band.Add(new Room(decaySeconds: 0.6, brightness: 0.5).Reflect(roomSend));
        Widen(band);
        return band;
    }

    /// <summary>The singers stand in the middle, so the band makes room for them. In mono nothing changes.</summary>
    private static void Widen(StereoSound band)
    {
        // The filter carries its state from sample to sample, so one instance runs through the
        // band in order.
        var shelf = Biquad.HighShelf(WideFrom, Wider);
        for (var i = 0; i < band.Length; i++)
        {
            // Left 0.6 and right 0.2 give middle 0.4 and side 0.2. Were side doubled, they would
            // become 0.8 and 0, with the same sum.
            var middle = (band.Left[i] + band.Right[i]) / 2;
            var side = (float)shelf.Next((band.Left[i] - band.Right[i]) / 2);
            band.Left[i] = middle + side;
            band.Right[i] = middle - side;
        }
    }
}
