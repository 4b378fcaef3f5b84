using Lanternfall.Charts.Converting;

namespace Lanternfall.Charts.Commands;

/// <summary>Makes a chart of a beatmap in the osu! format, and says what it read, wrote and left out.</summary>
internal static class ConvertCommand
{
    private const int UsualLoudness = 95;

    public static int Run(string beatmap, string folder, Options options)
    {
        try
        {
            var name = options.Text("name") ?? Path.GetFileNameWithoutExtension(beatmap);
            var converter = new OsuBeatmapConverter(beatmap, folder);
            var chart = converter.Convert(
                options.Text("title") ?? name,
                name,
                mixHitSounds: options.Has("hit-sounds"),
                options.Number("loudness") is { } loudness ? (int)loudness : UsualLoudness,
                new ConverterOptions(
                    player1: options.Text("player") ?? "bf",
                    player2: options.Text("opponent") ?? "gf",
                    speedFactor: options.Number("speed") ?? 1,
                    ownFolder: options.Has("own-folder")
                )
            );
            Console.WriteLine($"Read {beatmap}");
            Console.WriteLine($"Wrote {chart}");
            foreach (var reason in converter.LeftOut)
                Console.WriteLine("Left out " + reason);
            if (!File.Exists(converter.MusicFile))
                Console.WriteLine($"The song itself belongs in {converter.MusicFile}");
            return 0;
        }
        catch (Exception fault)
            when (fault is IOException or UnauthorizedAccessException or InvalidDataException)
        {
            Console.Error.WriteLine(fault.Message);
            return 1;
        }
    }
}
