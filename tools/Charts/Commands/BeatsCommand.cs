using Lanternfall.Charts.Listening;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Charts.Commands;

/// <summary>Writes down by ear when a song has its beats.</summary>
internal static class BeatsCommand
{
    /// <summary>Short, since a beat is written down with the frame in which it is heard.</summary>
    private const double FrameTime = 1.0 / 400;

    /// <param name="file">Music, named after the song.</param>
    public static int Run(World world, string file)
    {
        if (AudioClip.Load(file) is not { } clip)
            return 1;
        var song = new GameObject("song");
        var source = song.Add(new AudioSource { clip = clip });
        var recorder = song.Add(
            new DNBGenerateDataController
            {
                songID = Path.GetFileNameWithoutExtension(file),
                audioSource = source,
                audioProcessor = song.Add(new AudioProcessor { source = source }),
            }
        );
        world.RunFrame(FrameTime);
        recorder.StartGenerateData();
        do world.RunFrame(FrameTime);
        while (source.IsPlaying);
        recorder.FinishGenerateData();
        foreach (float time in recorder.listNotes)
            Console.WriteLine($"{time:F3}");
        Console.WriteLine($"Wrote {Path.Combine(world.Data.Path, recorder.songID + ".dat")}");
        return 0;
    }
}
