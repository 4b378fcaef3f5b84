/*
 * Turns a song into the notes of its band, grouped by instrument. Each part of each section goes
 * to the drummer, the bassist or the accompanist. All three share one Feel and so one random
 * sequence, which makes the order of sections and parts decide every small deviation.
 */
using Lanternfall.Music.Notation;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Band;

public sealed class BandLeader
{
    private const int Seed = 7;

    private readonly Library library;
    private readonly Song song;
    private readonly Drummer drummer;
    private readonly Bassist bassist;
    private readonly Accompanist accompanist;

    public BandLeader(Library library, Song song)
    {
        this.library = library;
        this.song = song;
        var feel = new Feel(song.Clock, Seed);
        drummer = new(library, feel);
        bassist = new(library, feel, song);
        accompanist = new(library, feel, song);
    }

    /// <summary>
    /// Building the lookup runs the lazy players to their end, in song order. A second call goes on
    /// with the same random sequence, so it can give slightly different notes.
    /// </summary>
    public ILookup<Instrument, BandNote> Play() =>
        song
            .Sections.SelectMany(section => section.Parts.SelectMany(part => Play(section, part)))
            .ToLookup(played => played.Instrument, played => played.Note);

    private IEnumerable<(Instrument Instrument, BandNote Note)> Play(Section section, Part part)
    {
        // Drums are told by the part's name before an instrument is looked up, because one drum
        // part yields notes for several instruments: each piece finds its own drum.
        if (part.Instrument == Drummer.Name)
            return drummer.Play(section, part);
        var instrument = library.Instrument(part.Instrument, part.Place);
        var notes =
            instrument.Plays == PlayingStyle.Bass
                ? bassist.Play(section, part, instrument)
                : accompanist.Play(section, part, instrument);
        return notes.Select(note => (instrument, note));
    }
}
