/*
 * Finds the written songs and sound pieces in the notation folder, reads them against one shared
 * library and hands them to the studio for recording. Reading and charting do not touch the
 * studio, which is built at the first recording and looks for the sound font only then. Callers
 * usually pass an id to Read and the resulting song to ChartsOf or RecordSound, while Record takes
 * ids and does both steps itself.
 */
using Lanternfall.Music.Band;
using Lanternfall.Music.Chart;
using Lanternfall.Music.Mix;
using Lanternfall.Music.Notation;
using Lanternfall.Music.Score;
using Lanternfall.Music.Sound;
using Lanternfall.Music.Voice;

namespace Lanternfall.Music;

/// <summary>All songs as they are written, and the studio that records them.</summary>
public sealed class SongBook
{
    private const int LowestPianoKey = 21;
    /// <summary>
    /// A count, not an end: from key 21 on, RecordNotes names its sounds piano/21 to piano/108.
    /// </summary>
    private const int PianoKeys = 88;

    private static readonly string Songs = Path.Combine(Workplace.Notation, "songs");
    private static readonly string Sounds = Path.Combine(Workplace.Notation, "sounds");

    /// <summary>The notes at which the game expects each lane's instrument.</summary>
    private static readonly int[] LaneKeys = [48, 50, 52, 54];

    /// <summary>
    /// Lazy remembers a failure too: if no sound font is found, later uses of this instance throw
    /// the same exception again.
    /// </summary>
    private readonly Lazy<Studio> studio;

    public SongBook() =>
        studio = new(() => new(Library, new MeltySynth.SoundFont(FindSoundFont())));

    /// <summary>
    /// The ids that Read accepts for songs, in an order that does not depend on the machine's
    /// language.
    /// </summary>
    public static IReadOnlyList<string> All =>
        [
            .. Directory
                .GetFiles(Songs, "*.txt")
                .Select(Path.GetFileNameWithoutExtension)
                .Order(StringComparer.Ordinal)!,
        ];

    public Library Library { get; } = new(Path.Combine(Workplace.Notation, "library"));

    /// <summary>Every section of a sound file is a sound of its own.</summary>
    public IEnumerable<Song> Pieces =>
        Directory
            .GetFiles(Sounds, "*.txt")
            .Order(StringComparer.Ordinal)
            .SelectMany(path => SongReader.ReadPieces(path, Library, Finish.Lead));

    /// <summary>
    /// A song file wins over a piece with the same id. Pieces are searched only without one, file
    /// by file until an id matches.
    /// </summary>
    public Song Read(string id)
    {
        var path = Path.Combine(Songs, id + ".txt");
        return File.Exists(path)
            ? SongReader.Read(path, Library)
            : Pieces.FirstOrDefault(piece => piece.Id == id)
                ?? throw new FileNotFoundException($"There is no song {id} in tools/Music/songs.");
    }

    public ChartMaker ChartsOf(Song song) => new(song, new BandLeader(Library, song).Play());

    public StereoSound RecordSound(Song piece) => studio.Value.RecordSound(piece);

    /// <summary>The piano note by note, and an instrument for each lane: the game plays with them by itself.</summary>
    public IEnumerable<(string Name, StereoSound Sound)> RecordNotes() =>
        [
            .. Enumerable
                .Range(LowestPianoKey, PianoKeys)
                .Select(key => ($"piano/{key}", studio.Value.RecordNote("parlourpiano", key, 1.6))),
            .. LaneKeys.Select(
                (key, lane) => ($"lanes/{lane}", studio.Value.RecordNote("kalimba", key, 1.2))
            ),
        ];

    public SampleSet Sample(Singer singer) => studio.Value.Sample(singer);

    private static string FindSoundFont() =>
        File.Exists(Workplace.SoundFont)
            ? Workplace.SoundFont
            : throw new FileNotFoundException(
                $"There is no {Workplace.SoundFont}. Install Debian's fluid-soundfont-gm, or name a SoundFont in SOUNDFONT."
            );

    /// <summary>
    /// Songs are read and recorded one at a time while the caller enumerates, so an unknown id
    /// throws only when its turn comes, and a second enumeration records again.
    /// </summary>
    public IEnumerable<Recording> Record(IEnumerable<string> ids) =>
        ids.Select(id => studio.Value.Record(Read(id)));
}
