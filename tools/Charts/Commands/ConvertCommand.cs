/*
 * Turns the words of the command line into settings, has OsuBeatmapConverter write the chart, and
 * reports the result. Bad options and names throw before the beatmap is read. The second track is
 * known only once Convert has returned, so the report comes last.
 */
using Lanternfall.Charts.Converting;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Charts.Commands;

/// <summary>Makes a chart of a beatmap in the osu! format, and says what it read, wrote and left out.</summary>
internal static class ConvertCommand
{
    private const int UsualLoudness = 95;

    public static int Run(string beatmap, string folder, string[] words)
    {
        var options = new Options(
            words,
            named: ["--title", "--name", "--player", "--opponent", "--speed", "--loudness"],
            plain: ["--own-folder", "--hit-sounds"]
        );
        var name = options.Text("--name") ?? Path.GetFileNameWithoutExtension(beatmap);
        if (!PathGuard.IsPlainName(name))
            throw new ArgumentException($"No file can be named \"{name}\": say --name");
        bool hasHitSounds = options.Has("--hit-sounds");
        // The speed is a factor on the beatmap's difficulty divided by 3 and held between 1 and 3:
        // difficulty 6 with "--speed 1.2" gives 2.4.
        var choices = new ConverterOptions(
            player1: options.Text("--player") ?? "bf",
            player2: options.Text("--opponent") ?? "gf",
            speedFactor: options.Number("--speed") ?? 1,
            ownFolder: options.Has("--own-folder")
        );
        // Fractions are cut off and anything above 100 is capped: 62.9 becomes 62 and 150 becomes
        // 100.
        int loudness = (int)Math.Min(options.Number("--loudness") ?? UsualLoudness, 100);
        var converter = new OsuBeatmapConverter(beatmap, folder);
        var chart = converter.Convert(
            options.Text("--title") ?? name,
            name,
            hasHitSounds,
            loudness,
            choices
        );
        Console.WriteLine($"Read {beatmap}");
        Console.WriteLine($"Wrote {chart}");
        // A missing song file makes Convert throw, so a null track here means that no sounds were
        // found or none were asked for.
        if (converter.VoicesFile is { } track)
            Console.WriteLine($"Wrote {track}");
        else if (hasHitSounds)
            Console.WriteLine("The beatmap has no sounds of its own: there is no second track");
        foreach (var reason in converter.LeftOut)
            Console.WriteLine("Left out " + reason);
        return 0;
    }
}
