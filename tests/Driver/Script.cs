/*
 * Turns lines of text into actions on a Driver and plays them in order. The constructor numbers
 * the lines and hands each step to Read, which splits it into words and picks an action by the
 * first word, the number of words and whether their values can be parsed. A line that fits nothing
 * throws there, before any game is needed. Play then runs the actions, and a step that fails ends
 * the script with its line in the message.
 */
using System.Diagnostics;
using System.Globalization;
using System.Text.RegularExpressions;
using Lanternfall.Engine.Input;
using Lanternfall.Game.Songs;
using Lanternfall.Serving;

namespace Lanternfall.Driving;

/// <summary>
/// Steps for the driver, one a line. Words with spaces stand in quotes. Blank lines and lines that begin with # are
/// skipped.
/// </summary>
public sealed partial class Script
{
    /// <summary>
    /// Shown with the usage and whenever Read rejects a line. Nothing ties it to the patterns in
    /// Read, so a step that is added or changed there has to be changed here by hand.
    /// </summary>
    public const string Help = """
        play SONG DIFFICULTY MODE  play a song at once, such as: play marrowbeat hard FreePlayNoteUp
        open NAME                 go to a scene at once; Controls and Cards show the building blocks of all screens
        scene NAME SECONDS        wait until this scene is active
        see "TEXT" SECONDS        wait until something visible has this name or text
        tap "TEXT"                press it and release it
        drag "TEXT" X Y SECONDS   put a finger on it and move it by so many pixels, y upwards
        scroll "TEXT" NOTCHES     turn the mouse wheel over it, upwards or, below 0, downwards
        type "TEXT"               type into the open text field
        choose FILE               what the player chooses when the game asks for a file
        press KEY SECONDS         hold a key, such as Left, A or Escape
        wait SECONDS
        size WIDTH HEIGHT         pull the window to another size, in pixels
        away SECONDS              minimise the game for so long
        die                       end the game as if it had crashed
        shot FILE                 save what the window shows as a PNG or WebP picture
        pref KEY VALUE            a stored preference has this value
        warned "TEXT"             the game has logged a warning that begins so; any other one fails the script
        set KEY VALUE             store a preference, a whole number or a text
        auto on|off               let the game play its own notes
        days NUMBER               let so many days pass at once
        day YEAR-MONTH-DAY        let the time pass until this day; every game begins on 2027-01-04
        luck PLACE                where the next gacha draw falls among the lantern's chances, from 0 to 100
        server on|slow|off        give the game a server to talk to, one that takes its time, or take it away again
        server kept               the same server as in the last game whose pictures went to the same folder
        server shared             meet other games on the server that LANTERNFALL_SERVER names; a second then lasts a second
        trouble KIND N            let the Nth request from now on end in a Failure, Silence, Cut or Nonsense
        """;

    private readonly List<(string Name, Action<Driver> Play)> steps = [];

    /// <summary>
    /// Goes through all lines at once, so a lazy source such as File.ReadLines is read to its end
    /// here. The first line that Read answers with null throws.
    /// </summary>
    public Script(IEnumerable<string> lines)
    {
        int number = 0;
        foreach (var line in lines)
        {
            number++;
            // The blank test has to come first, as an empty line has no character at 0. A # counts
            // only at the beginning: "wait 2 # rest" has four words and is rejected.
            if (string.IsNullOrWhiteSpace(line) || line.TrimStart()[0] == '#')
                continue;
            var name = $"line {number}: {line.Trim()}";
            steps.Add(
                (
                    name,
                    Read(line)
                        ?? throw new StepFailedException(
                            $"{name}\nexpected one of these steps:\n{Help}"
                        )
                )
            );
        }
    }

    /// <summary>
    /// Steps run one after another on the caller's thread, and the first failure leaves the rest
    /// unplayed. The step "die" kills the process from within its action, so nothing after it runs,
    /// not even the driver's Dispose.
    /// </summary>
    public void Play(Driver driver)
    {
        foreach (var (name, play) in steps)
        {
            try
            {
                play(driver);
            }
            catch (StepFailedException failure)
            {
                throw new StepFailedException($"{name}\n{failure.Message}");
            }
        }
    }

    /// <summary>
    /// Words and enum names have to match in case, and the count of words must fit: see "Free Play"
    /// 5 gives three words and calls See("Free Play", 5). A value that can't be parsed fails its
    /// guard and falls through to null. Server on, kept, slow and off, and trouble too, go through
    /// GoOnline, which makes the server on first use and calls Troubles.End before the step sets
    /// anything. So "server kept" keeps things only if no earlier step has made the server.
    /// </summary>
    private static Action<Driver>? Read(string line) =>
        Words().Matches(line).Select(word => word.Value.Trim('"')).ToArray() switch
        {
            ["open", var name] => driver => driver.Open(name),
            ["play", var song, var level, var way]
                when Enum.TryParse<GameDifficulty>(level, out var difficulty)
                    && Enum.TryParse<GameMode>(way, out var mode) => driver =>
                driver.Play(song, difficulty, mode),
            ["scene", var name, var time] when Number(time) is { } seconds => driver =>
                driver.Scene(name, seconds),
            ["see", var text, var time] when Number(time) is { } seconds => driver =>
                driver.See(text, seconds),
            ["tap", var text] => driver => driver.Tap(text),
            ["drag", var text, var x, var y, var time]
                when (Number(x), Number(y), Number(time)) is ({ } right, { } up, { } seconds) =>
                driver => driver.Drag(text, new(right, up), seconds),
            ["scroll", var text, var turn] when Number(turn) is { } notches => driver =>
                driver.Scroll(text, notches),
            ["type", var text] => driver => driver.Type(text),
            ["choose", var file] => driver => driver.ChooseFile(file),
            ["press", var name, var time]
                when (KeyOf(name), Number(time)) is ({ } key, { } seconds) => driver =>
                driver.Press(key, seconds),
            ["wait", var time] when Number(time) is { } seconds => driver => driver.Wait(seconds),
            ["size", var x, var y] when (Number(x), Number(y)) is ({ } width, { } height) =>
                driver => driver.Resize((int)width, (int)height),
            ["away", var time] when Number(time) is { } seconds => driver => driver.GoAway(seconds),
            ["die"] => _ => Process.GetCurrentProcess().Kill(),
            ["shot", var file] => driver => driver.Shot(file),
            ["pref", var key, var value] => driver => driver.Preference(key, value),
            ["warned", var text] => driver => driver.Warned(text),
            ["set", var key, var value] => driver => driver.Set(key, value),
            ["auto", "on"] => driver => driver.Auto(true),
            ["auto", "off"] => driver => driver.Auto(false),
            ["days", var number] when Number(number) is { } days => driver => driver.PassDays(days),
            ["day", var text]
                when DateTime.TryParseExact(
                    text,
                    "yyyy-MM-dd",
                    CultureInfo.InvariantCulture,
                    DateTimeStyles.None,
                    out var day
                ) => driver => driver.PassUntil(day),
            ["luck", var number] when Number(number) is { } place => driver =>
                driver.DecideDraw(place),
            ["server", "on"] => driver => driver.GoOnline(),
            ["server", "kept"] => driver => driver.GoOnline(keeps: true),
            ["server", "shared"] => driver => driver.JoinOthers(),
            ["server", "slow"] => driver => driver.GoOnline().Troubles.IsSlow = true,
            ["server", "off"] => driver => driver.GoOnline().Troubles.Begin(Trouble.Silence),
            ["trouble", var name, var place]
                when Enum.TryParse<Trouble>(name, out var kind)
                    && int.TryParse(place, CultureInfo.InvariantCulture, out int number) =>
                driver => driver.GoOnline().Troubles.Begin(kind, number),
            _ => null,
        };

    /// <summary>
    /// Null makes the guards in Read fail, so a bad number is reported as an unknown step. The
    /// point is the decimal sign on every machine; a comma only groups digits, so 1.5 is one and a
    /// half but 1,5 is 15.
    /// </summary>
    private static float? Number(string text) =>
        float.TryParse(text, CultureInfo.InvariantCulture, out float number) ? number : null;

    /// <summary>By its name; the arrows are known by their direction alone too.</summary>
    private static Key? KeyOf(string name) =>
        Enum.TryParse<Key>(name, out var key) || Enum.TryParse(name + "Arrow", out key)
            ? key
            : null;

    /// <summary>
    /// A quoted run is tried first, so its spaces stay in one word; Read trims the quotes
    /// afterwards. There is no escape for a quote inside. Without its closing quote, "Free Play
    /// falls apart into two words, and a tap on it is rejected.
    /// </summary>
    [GeneratedRegex("\"[^\"]*\"|\\S+")]
    private static partial Regex Words();
}
