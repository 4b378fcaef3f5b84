/*
 * Picks a command by the shape of the arguments and returns its result as the exit code. Commands
 * that need the game's world run through In, which prepares one and closes it afterwards; convert
 * works without. Expected failures of files, data and arguments end as one line on the error
 * stream and exit code 1.
 */
using System.Globalization;
using Lanternfall.Charts.Commands;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game;
using Lanternfall.Game.Profile;

const string Help = """
    For makers of songs. dotnet run --project tools/Charts -- COMMAND

      show CHART               what the game makes of a chart: the name of a built-in one, such as marrowbeat-hard,
                               or a file
      convert BEATMAP FOLDER   a chart from a beatmap in the osu! format, into the folder
          --title TEXT         the song's title
          --name NAME          the chart's file; that of the beatmap when not given
          --player ID, --opponent ID   who sings, such as wick and baron; a stage needs both
          --speed FACTOR       how much faster the notes come
          --own-folder         the chart gets a new folder to itself
          --hit-sounds         a second track from the beatmap's own sounds; needs FFmpeg, and the song in FOLDER/music
          --loudness PERCENT   of that track
      beats MUSIC FOLDER       when a song has its beats, by ear, kept in the folder
      check                    whether every song has its chart, its stage and its music, and every week its place

    The whole way into the game, for a beatmap night.osu:

      1. convert night.osu content/Level --title Night --player wick --opponent baron
      2. Its music goes into content/MusicData/night.ogg.
      3. In tools/Music/catalogue.txt, give it a line in the week at whose place it is sung:
         "song night borrowed stage", or "song night title Night Train, borrowed stage" for a title with spaces.
      4. dotnet run -c Release --project tools/Music -- catalogue   puts it into the lists.
      5. dotnet run -c Release --project tools/Art -- stages        builds its stage.
      6. check

    A song that is written as text comes into the game by itself: see tools/Music/README.md, which also tells how a
    song leaves it again.
    """;

CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
try
{
    switch (args)
    {
        // The first matching case wins, so a closing --help beats the commands: "show --help"
        // prints the help and does not look for a chart of that name.
        case ["help"] or [.., "--help" or "-h"]:
            Console.WriteLine(Help);
            return 0;
        case ["show", var name]:
            return In(null, world => ShowCommand.Run(world, name));
        // The slice takes whatever follows the folder and may be empty. The other commands match
        // an exact number of arguments, so one too many leads to the default case.
        case ["convert", var beatmap, var folder, .. var options]:
            return ConvertCommand.Run(beatmap, folder, options);
        case ["beats", var file, var folder]:
            return In(folder, world => BeatsCommand.Run(world, file));
        case ["check"]:
            return In(null, CheckCommand.Run);
        default:
            // Help that was not asked for goes to the error stream with exit code 1, which lets a
            // script notice a mistyped command.
            Console.Error.WriteLine(Help);
            return 1;
    }
}
catch (Exception fault)
    when (fault
            is IOException
                or UnauthorizedAccessException
                or InvalidDataException
                or ArgumentException
    )
{
    // Only the message is shown, so exceptions of these kinds need a text that makes sense to the
    // user. Other kinds are not caught and end the program with their stack trace.
    Console.Error.WriteLine(fault.Message);
    return 1;
}

// Runs a command in a world of its own. A null data means that no data folder is given, as for
// show and check; beats passes the folder that it should write to.
static int In(string? data, Func<World, int> run)
{
    var world = new World(new WorldOptions { Data = data == null ? null : new DataFolder(data) });
    LocalProgressStore.isDebugMode = true;
    // The world has to be prepared before the command gets it, and the debug flag is set first so
    // that it already holds during the preparation.
    GameStart.Prepare(world);
    int result = run(world);
    world.Close();
    return result;
}
