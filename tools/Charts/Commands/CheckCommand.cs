/*
 * Runs both checking components and the search for split weeks over the catalogue, and turns the
 * outcome into an exit code. The checks return nothing: they log errors, and a handler on the log
 * counts them, so it has to be attached before the checks run and until the last one is done.
 */
using Lanternfall.Charts.Checking;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Charts.Commands;

/// <summary>Checks that every song of the catalogue has its chart and its stage, and every stage its own music, and that weeks are whole.</summary>
internal static class CheckCommand
{
    private const string Legend = """
        Thieu map         the song has no stage yet: tools/Art -- stages builds it
        Thieu level       it has no chart in content/Level
        Chua gan file     its stage has no music: content/MusicData lacks it
        File ... sai ten  its stage has the music of another song
        Split week        its songs must follow one another: give them their lines in tools/Music/catalogue.txt
        """;

    public static int Run(World world)
    {
        int errors = 0;
        Log.Written += Count;
        var songs = world.Resources.Load<SongData>("SongData")!;
        // Switched off, so that the stages stand there without beginning to play.
        var room = new GameObject("stages");
        room.SetActive(false);
        // This query runs only when it is spread into listMap below. Songs without a template are
        // passed over here, since SongDataUnitTest looks for missing stages itself.
        var stages =
            from song in songs.listSong
            let template = world.Resources.Load<Template>("maps/" + song.id)
            where template != null
            select template.Copy(room).Get<MapData>();
        var check = new GameObject("check");
        check.Add(new SongDataUnitTest { songData = songs });
        check.Add(new MapDataUnitTest { listMap = [.. stages] });
        // The components do their work in OnFirstFrame, so both must be added before this frame is
        // run.
        world.RunFrame(1.0 / 60);
        foreach (var week in SplitWeeks.Find(songs.listSong))
            Log.Error("Split week " + week);
        Log.Written -= Count;
        Console.WriteLine($"{songs.listSong.Count} songs, {errors} faults");
        if (errors > 0)
            Console.WriteLine(Legend);
        return errors == 0 ? 0 : 1;

        // Only lines at error level raise the count; warnings and information leave the exit code
        // at 0.
        void Count(LogLevel level, string line) => errors += level == LogLevel.Error ? 1 : 0;
    }
}
