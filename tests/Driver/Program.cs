/*
 * Runs one game from the command line, either a script file or, for the word wander, a Wanderer.
 * ReadOptions turns the words after the first into DriverOptions, then the Script is read, and
 * only then does a Driver start and play it. The process ends with 0 for success, 1 for a failed
 * step or logged complaints, and 2 for unusable arguments or a missing script.
 */
using System.Diagnostics;
using System.Globalization;
using Lanternfall.Driving;
using Lanternfall.Driving.Wandering;
using Lanternfall.Engine.Platform;

// Of a wanderer, in seconds of the game.
const int LongestLife = 600;
const string Usage =
    "dotnet run --project tests/Driver -- SCRIPT --data FOLDER --out FOLDER [--seed N] [--width PIXELS [--height PIXELS]] [--live]\n\n"
    + "With --live it plays in a real window, in which a second lasts a second, and tells which frames took long.\n\n"
    + "With the word \"wander\" for a script it plays one life of somebody who does whatever comes to his mind; see tests/Driver/wander.\n\n"
    + Script.Help;

if (args.Contains("--help"))
{
    Console.WriteLine(Usage);
    return 0;
}
if (args is not [var script, .. var rest] || ReadOptions(rest) is not { } options)
{
    Console.WriteLine(Usage);
    return 2;
}
// Tested before the file, so a script of that name is reached only by a path such as ./wander.
if (script == "wander")
    return new Wanderer(options).Live(LongestLife) ? 0 : 1;
if (!File.Exists(script))
{
    Console.WriteLine($"There is no script {script}\n\n{Usage}");
    return 2;
}
PictureMemory.GiveBackSoon();
var watch = Stopwatch.StartNew();
Driver? driver = null;
try
{
    // Reads every line before the game starts, so a misspelt step ends with 1 and no driver.
    var steps = new Script(File.ReadLines(script));
    using (driver = new Driver(options with { IsAlone = true }))
        steps.Play(driver);
    Console.WriteLine(
        $"Played {driver.World.Clock.RealTime:0} s in {watch.Elapsed.TotalSeconds:0.0} s; the game logged {driver.Complaints} warnings and errors"
    );
    if (driver.Stumbles is { } stumbles)
        Console.WriteLine(stumbles);
    return driver.Complaints == 0 ? 0 : 1;
}
catch (StepFailedException failure)
{
    Console.WriteLine(failure.Message);
    return 1;
}

static DriverOptions? ReadOptions(string[] words)
{
    var options = new DriverOptions { IsLive = words.Contains("--live") };
    // A single word left at the end makes a chunk of one, which matches no pair and gives null.
    // Later pairs win: --width 720 also sets the height to 1280, so --height has to follow it.
    foreach (var pair in words.Where(word => word != "--live").Chunk(2))
    {
        if (pair is ["--data", var data])
            options = options with { Data = data };
        else if (pair is ["--out", var folder])
            options = options with { Out = Path.GetFullPath(folder) };
        else if (
            pair is ["--seed", var text]
            && int.TryParse(text, CultureInfo.InvariantCulture, out int seed)
        )
            options = options with { Seed = seed };
        else if (
            pair is ["--width", var pixels]
            && int.TryParse(pixels, CultureInfo.InvariantCulture, out int width)
        )
            options = options with { Width = width, Height = width * 16 / 9 };
        else if (
            pair is ["--height", var high]
            && int.TryParse(high, CultureInfo.InvariantCulture, out int height)
        )
            options = options with { Height = height };
        else
            return null;
    }
    return options;
}
