using System.ComponentModel;
using System.Diagnostics;
using System.Globalization;
using System.Text;

namespace Lanternfall.Charts.Converting;

/// <summary>Lays hit sounds over a silenced song, with FFmpeg, so that they can be played as its second track.</summary>
public static class AudioPrepTool
{
    private const string Program = "ffmpeg";
    private const string Unfinished = "_low.ogg";

    /// <param name="hitSounds">File names by the millisecond at which they are heard.</param>
    /// <param name="output">Where the track goes, with its ending.</param>
    /// <param name="workingFolder">Where the files lie.</param>
    /// <param name="loudness">In percent.</param>
    /// <exception cref="InvalidDataException">FFmpeg is missing, or could not do it.</exception>
    public static void MixHitSoundTrack(
        string baseTrack,
        IReadOnlyDictionary<int, string> hitSounds,
        string output,
        string workingFolder,
        int loudness
    )
    {
        baseTrack = Path.GetFullPath(baseTrack);
        output = Path.GetFullPath(output);
        // Otherwise a run that fails would leave the last one's track to be taken for this one's.
        File.Delete(output + Unfinished);
        var script = Path.GetTempFileName();
        try
        {
            File.WriteAllText(script, WriteFilter(hitSounds, loudness));
            var inputs = hitSounds.Values.Distinct().Prepend(baseTrack);
            string[] arguments =
            [
                .. inputs.SelectMany(file => new[] { "-i", file }),
                "-filter_complex_script",
                script,
                "-vn",
                output + Unfinished,
                "-y",
            ];
            Run(arguments, workingFolder);
            NormaliseLoudness(output, loudness);
        }
        finally
        {
            File.Delete(script);
            File.Delete(output + Unfinished);
        }
    }

    /// <summary>The filters that place every sound at its time; each file is read only once.</summary>
    public static string WriteFilter(IReadOnlyDictionary<int, string> hitSounds, int loudness)
    {
        var filters = new StringBuilder("[0]volume=0:precision=fixed[s0];");
        var labels = new StringBuilder("[s0]");
        var files = hitSounds.Values.Distinct().ToList();
        int placed = 0;
        foreach (var (time, file) in hitSounds)
        {
            placed++;
            int input = files.IndexOf(file) + 1;
            filters.Append(
                CultureInfo.InvariantCulture,
                $"[{input}]adelay={time}|{time}[s{placed}];"
            );
            labels.Append(CultureInfo.InvariantCulture, $"[s{placed}]");
        }
        return $"{filters}{labels}amix={placed + 1},{Evenly(loudness)}";
    }

    private static void NormaliseLoudness(string output, int loudness) =>
        Run(["-i", output + Unfinished, "-af", Evenly(loudness), output, "-y"], ".");

    private static string Evenly(int loudness) =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"dynaudnorm=p={loudness / 100.0:0.00}:m=100:s=12:g=15"
        );

    private static void Run(string[] arguments, string folder)
    {
        var start = new ProcessStartInfo(Program, ["-v", "error", .. arguments])
        {
            WorkingDirectory = folder,
            CreateNoWindow = true,
            UseShellExecute = false,
            RedirectStandardError = true,
        };
        try
        {
            using var run = Process.Start(start)!;
            var complaint = run.StandardError.ReadToEnd().Split('\n')[0].Trim();
            run.WaitForExit();
            if (run.ExitCode != 0)
                throw new InvalidDataException(
                    $"{Program} made no track of hit sounds: {complaint}"
                );
        }
        catch (Win32Exception fault)
        {
            throw new InvalidDataException($"Hit sounds need {Program}, which is missing", fault);
        }
    }
}
