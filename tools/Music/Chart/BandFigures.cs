using Lanternfall.Music.Band;
using Lanternfall.Music.Score;

namespace Lanternfall.Music.Chart;

/// <summary>What is heard between the player's notes: what is struck or plucked, and the friend's answers.</summary>
public sealed class BandFigures(Song song, ILookup<Instrument, BandNote> band)
{
    /// <summary>Softer notes are felt rather than heard.</summary>
    private const double Softest = 0.4;

    /// <summary>Of the strongest stroke that the dynamics allow.</summary>
    private const double FullStroke = 0.7;

    /// <summary>In decibels. Of drums, only kick, snare and toms are that loud.</summary>
    private const double LoudTrack = -8;

    /// <summary>In decibels. Quieter tracks only colour the sound.</summary>
    private const double QuietestTrack = -13;

    /// <summary>In decibels. Drums stand out from other tracks of the same loudness.</summary>
    private const double Sharpness = 10;

    /// <summary>Seconds for which a struck key covers its next stroke.</summary>
    private const double LongestRing = 0.6;

    /// <summary>Seconds for which a syllable covers what is plucked after it. Drums are heard through it.</summary>
    private const double Syllable = 0.12;

    /// <summary>In beats. Where the player pauses longer, others have their say.</summary>
    private const double LongestPause = 2;

    /// <summary>
    /// In beats. Nobody fills the beat that a syncopation leaves out: it would be none any more. Only where a song is loudest,
    /// all stomp along.
    /// </summary>
    private const double Syncope = 1;

    /// <summary>Between two sung notes the band gets so many in for each beat.</summary>
    private const int PerBeat = 2;

    /// <summary>Seconds by which players lean on the beat at most.</summary>
    private const double Lean = 0.042;

    private readonly record struct Sound(double Time, double Level, double Stroke);

    private readonly IReadOnlyList<Cue> heard = Listen(song, band);

    /// <summary>What the band plays between sung notes. The louder the music, the more of it.</summary>
    /// <param name="perSecond">Notes in the densest moment, those that are sung included.</param>
    /// <param name="apart">Seconds between two notes at the least.</param>
    public IEnumerable<Cue> Among(IReadOnlyList<Cue> sung, double perSecond, double apart) =>
        Selection.TakeStrongest(
            sung.Zip(sung.Skip(1), (from, to) => Between(from, to, apart))
                .SelectMany(pause => pause),
            cue => perSecond * LoudnessAt(cue.Beat),
            apart,
            sung
        );

    /// <summary>Where the music whispers, nobody drums along.</summary>
    public bool IsQuiet(double beat)
    {
        const double mezzopiano = 0.55;
        return LoudnessAt(beat) < mezzopiano - Meter.Rounding;
    }

    public bool IsLoudest(double beat)
    {
        const double loudest = 0.95;
        return LoudnessAt(beat) >= loudest;
    }

    private double LoudnessAt(double beat) => song.SectionAt(beat).LoudnessAt(beat);

    /// <summary>A big drum is struck at this moment.</summary>
    public bool IsStruck(double time) =>
        heard.Any(cue => cue.IsAccent && Math.Abs(cue.Time - time) < Lean);

    private IEnumerable<Cue> Between(Cue from, Cue to, double apart)
    {
        var pause = to.Beat - from.Beat - Meter.Rounding;
        return pause > LongestPause
            ? []
            : heard
                .Where(cue =>
                    cue.Time - from.Time - from.Length >= apart && to.Time - cue.Time >= apart
                )
                .Where(cue => !IsQuiet(cue.Beat))
                .Where(cue =>
                    pause > Syncope
                    || IsLoudest(cue.Beat)
                    || Meter.WeightAt(cue.Beat) <= Meter.WeightAt(from.Beat)
                )
                .OrderByDescending(cue => cue.Weight)
                .Take((int)Math.Ceiling(pause * PerBeat))
                .Select(cue =>
                    cue with
                    {
                        Role = from.Role,
                        Figure = $"{from.Figure}+{cue.Beat - from.Beat:0.##}",
                    }
                );
    }

    /// <summary>Players lean on the beat a little, charts do not.</summary>
    private static Cue[] Listen(Song song, ILookup<Instrument, BandNote> band)
    {
        var places = Enumerable
            .Range(0, (int)song.Beats)
            .SelectMany(beat => Meter.Places.Select(place => beat + place))
            .Select(beat => new Cue(Role.Player, beat, song.Clock.SecondsAt(beat)))
            .OrderBy(cue => cue.Time)
            .ToArray();
        var times = places.Select(cue => cue.Time).ToArray();
        return
        [
            .. Sounds(song, band)
                .GroupBy(sound => places[NearestTo(sound.Time, times)])
                .Select(moment =>
                {
                    var beat = moment.Key.Beat;
                    var force = Drummer.ForceAt(song.SectionAt(beat), beat);
                    return moment.Key with
                    {
                        Weight = moment.Max(sound => sound.Level) + 3 * Meter.WeightAt(beat),
                        IsAccent = moment.Any(sound => sound.Stroke >= FullStroke * force),
                    };
                })
                .OrderBy(cue => cue.Time),
        ];
    }

    private static IEnumerable<Sound> Sounds(Song song, ILookup<Instrument, BandNote> band) =>
        band.Where(track => track.Key.IsStruck && track.Key.Strip.Level >= QuietestTrack)
            .SelectMany(track =>
                StandingOut(track)
                    .Where(note => note.Strength >= Softest)
                    .Where(note => IsDrum(track.Key) || !IsCovered(song, note.Start))
                    .Select(note => new Sound(
                        note.Start,
                        track.Key.Strip.Level + (IsDrum(track.Key) ? Sharpness : 0),
                        IsDrum(track.Key) && track.Key.Strip.Level >= LoudTrack ? note.Strength : 0
                    ))
            )
            .Concat(song.VocalNotesOf(Role.Friend).Select(note => new Sound(note.Start, 0, 0)));

    /// <summary>Somebody has just begun to sing, on whatever side.</summary>
    private static bool IsCovered(Song song, double time) =>
        song.SungNotes.Any(note =>
            time - note.Voice.Start is > Syllable / 4 and < Syllable && note.Voice.End > time
        );

    /// <summary>A key that is struck again while it still rings is hardly heard to begin.</summary>
    private static IEnumerable<BandNote> StandingOut(IGrouping<Instrument, BandNote> track) =>
        IsDrum(track.Key)
            ? track
            : track
                .GroupBy(note => note.Key)
                .Select(strokes => strokes.OrderBy(note => note.Start).ToArray())
                .SelectMany(strokes =>
                    strokes.Where(
                        (note, i) => i == 0 || note.Start - strokes[i - 1].Start >= LongestRing
                    )
                );

    private static bool IsDrum(Instrument instrument) => instrument.Plays == PlayingStyle.Drums;

    private static int NearestTo(double time, double[] times)
    {
        var found = Array.BinarySearch(times, time);
        var after = Math.Clamp(found < 0 ? ~found : found, 1, times.Length - 1);
        return times[after] - time < time - times[after - 1] ? after : after - 1;
    }
}
