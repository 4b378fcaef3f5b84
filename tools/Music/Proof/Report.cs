/*
 * Prints the findings of the checks as tables on the console and tells the caller whether the
 * targets were reached. Each public method gathers its findings into a list and passes them to
 * Print, so measuring is over before the first line appears. The returned flag is true only if no
 * finding failed.
 */
using Lanternfall.Music.Chart;
using Lanternfall.Music.Mix;
using Lanternfall.Music.Notation;
using Lanternfall.Music.Score;
using Lanternfall.Music.Sound;

namespace Lanternfall.Music.Proof;

public static class Report
{
    public static bool PrintSingers(Library library) =>
        Print("Singers", [.. library.Singers.SelectMany(VoiceCheck.Measure)]);

    /// <summary>
    /// The harmony of the band is judged for each song, but the remaining harmony and chart checks
    /// run only where the player has notes to hit. The chart maker is built from the notes the band
    /// played in this recording.
    /// </summary>
    public static bool PrintSong(Recording recording) =>
        Print(
            recording.Song.Title,
            [
                .. MasterCheck.Measure(recording),
                .. SingingCheck.Measure(recording),
                .. CleanlinessCheck.Measure(recording),
                HarmonyCheck.MeasureBand(recording),
                .. IsDuel(recording.Song)
                    ? HarmonyCheck
                        .Measure(recording)
                        .Concat(
                            ChartCheck.Measure(
                                recording.Song,
                                new(recording.Song, recording.BandNotes)
                            )
                        )
                    : [],
            ]
        );

    /// <summary>
    /// Needs no recording, so charts can be judged without rendering sound.
    /// </summary>
    public static bool PrintCharts(Song song, ChartMaker maker) =>
        Print(song.Title, [.. ChartCheck.Measure(song, maker)]);

    private static bool IsDuel(Song song) => song.SungNotes.Any(note => note.Role.IsHitByPlayer());

    public static bool PrintSounds(IEnumerable<(Song Piece, StereoSound Sound)> sounds) =>
        Print(
            "Sounds",
            [.. sounds.SelectMany(sound => SoundCheck.Measure(sound.Piece, sound.Sound))]
        );

    /// <summary>
    /// Places are shown only for failures. An empty list counts as reached, since All is true for
    /// no findings.
    /// </summary>
    private static bool Print(string title, IReadOnlyList<Finding> findings)
    {
        Console.WriteLine(
            $"\n{title}: {findings.Count(finding => finding.IsReached)} of {findings.Count} targets reached"
        );
        foreach (var finding in findings)
        {
            var verdict = finding.IsReached ? "pass" : "FAIL";
            Console.WriteLine(
                $"{verdict}  {finding.Subject, -42}{finding.Measured, -16}{finding.Wanted, -18}"
                    + (finding.IsReached ? "" : finding.Places)
            );
        }
        return findings.All(finding => finding.IsReached);
    }
}
