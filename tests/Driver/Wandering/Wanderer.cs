/*
 * Lives one life of a random player in the running game. The constructor takes up the journal and
 * the clock of earlier lives and, in most lives, goes online with a foe. Live then repeats Act
 * until the time is up, the game quits, or DieAfter kills the process. The acts go through Do,
 * which names the current deed, and through Frame, which moves the game on, lets the foe act and
 * has the ledger check new saves under that deed.
 */
using System.Diagnostics;
using System.Globalization;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Songs;
using Lanternfall.Serving;

namespace Lanternfall.Driving.Wandering;

/// <summary>
/// A player who presses whatever he sees, in a world where everything goes wrong: the server fails, his foe lies, days pass, and
/// sooner or later the game is killed. His next life goes on where this one ended.
/// </summary>
internal sealed class Wanderer
{
    private const double LongestWait = 12;
    /// <summary>
    /// How long Follow looks for the next step before it gives up the whole way.
    /// </summary>
    private const double LongestLook = 5;

    /// <summary>What is left of the pleasure in a button when it has been pressed.</summary>
    private const double Weariness = 0.6;

    /// <summary>Where nothing pleases him more, he leaves.</summary>
    private const double Boredom = 0.15;

    /// <summary>In seconds without anything to press or to sing: no wait is as long as that.</summary>
    private const double Standstill = 120;

    /// <summary>The events that ship are over then.</summary>
    private static readonly DateTime EndOfEvents = new(2040, 1, 1, 12, 0, 0, DateTimeKind.Utc);

    /// <summary>
    /// Ways from the menu to what matters and takes many right presses. He goes on from there, and turns back where a way is closed.
    /// </summary>
    private static readonly string[][] Wishes =
    [
        ["More", "Backup", "Move", "button2"],
        ["More", "Restore", "field", "Bring it back", "button2"],
        ["Battle", "Find a battle", "Find a battle"],
        ["Battle", "Forward", "price"],
        ["Challenge", "First Letter", "Play"],
        ["Cloud songs"],
        ["Events", "Collect"],
        ["Events", "Festival of Sparks", "Collect"],
        ["Events", "Firefly Harvest"],
        ["Shop"],
        ["Gacha"],
        ["Login bonus"],
        ["Free play"],
        ["Duel"],
        ["Practice"],
        ["More", "Food"],
        ["More", "Shooting"],
        ["More", "Hop runner"],
        ["More", "A cappella"],
        ["More", "Character test"],
        ["Looks"],
    ];

    private readonly Driver driver;
    private readonly DriverOptions options;
    /// <summary>
    /// Seeded from the options and shared with the foe, so an added or removed draw shifts all
    /// later choices of both.
    /// </summary>
    private readonly Random chance;
    private readonly Ledger ledger;

    /// <summary>How much he likes to press something, which is another thing in each life.</summary>
    private readonly Dictionary<string, double> tastes = [];
    private readonly bool isOnline;
    private readonly HostileFoe? foe;
    /// <summary>
    /// Scene and name of the latest act. The first value matters: the ledger accepts money without
    /// another trace under a deed that ends in " start", as saves from just before a kill are read
    /// then.
    /// </summary>
    private string deed = "start";

    /// <summary>When there was something to do for the last time.</summary>
    private double busyAt;

    public Wanderer(DriverOptions options)
    {
        this.options = options;
        chance = new Random(options.Seed);
        ledger = new Ledger(
            Path.Combine(options.Data!, "preferences"),
            Path.Combine(options.Out, "journal")
        );
        // Must come before the first Note: it restores the number of the last save taken, so that
        // saves already in the journal are not taken again.
        ledger.Recall();
        // Recall does not create the journal; it appears when the ledger takes its first new save.
        // Until then the player counts as new.
        bool isFirst = !File.Exists(Path.Combine(options.Out, "journal"));
        driver = new Driver(options with { FrameTime = 1.0 / 20, HasAudience = false });
        if (isFirst)
            MakeRich();
        // Without a clock file the text is empty and does not parse, and the game's time stays as
        // it is.
        if (DateTime.TryParse(ReadClock(), CultureInfo.InvariantCulture, out var time))
            driver.PassUntil(time);
        if (World.Device.UtcNow < EndOfEvents && chance.Next(30) == 0)
            driver.PassUntil(EndOfEvents);
        driver.Auto(true);
        // One life in four stays offline: isOnline remains false and foe null, which Act and Frame
        // allow for.
        if (chance.Next(4) == 0)
            return;
        isOnline = true;
        foe = new HostileFoe(driver.World, driver.GoOnline(keeps: true).Address, chance);
    }

    private World World => driver.World;
    private string ClockFile => Path.Combine(options.Out, "clock");
    /// <summary>
    /// While a song is being prepared and "Skip" is in sight, this is false, so that Act can press
    /// it rather than only wait.
    /// </summary>
    private bool IsSinging =>
        GameStatic.Game is { } song
        && (song.isPlaying() || (song.isPreparing() && !driver.CanSee("Skip")));

    /// <param name="seconds">Of the game.</param>
    /// <returns>Nothing was lost, and nothing came twice.</returns>
    public bool Live(double seconds)
    {
        // Four lives in five get a moment of death, somewhere within their time. The task is not
        // awaited, so it runs beside the loop below.
        if (chance.Next(5) > 0)
            _ = DieAfter(seconds * chance.NextDouble());
        while (World.Clock.Uptime < seconds && !World.IsQuitting)
        {
            Act();
            // Written after each act and not at the end, because a killed life does not get there.
            SafeFile.Write(
                ClockFile,
                World.Device.UtcNow.ToString("O", CultureInfo.InvariantCulture)
            );
        }
        // The game is closed before the last Note, so that whatever it saves on closing is checked
        // too.
        driver.Dispose();
        Note();
        SayGoodbye("left");
        return !ledger.HasFound;
    }

    /// <summary>Anywhere in a frame, also in the middle of a save: often right after one, before what should follow it.</summary>
    private async Task DieAfter(double seconds)
    {
        // Drawn before the first await, while this still runs on the caller's thread. Further down
        // it could use the shared Random at the same time as the game loop.
        bool waitsForSave = chance.Next(2) == 0;
        while (World.Clock.Uptime < seconds)
            await Task.Delay(1);
        // Half of these deaths wait for the next change to a file whose name begins with
        // "preferences", and so fall right behind a write.
        if (waitsForSave)
            new FileSystemWatcher(options.Data!, "preferences*").WaitForChanged(
                WatcherChangeTypes.All
            );
        // Has to be said first, since nothing of this process runs after Kill.
        SayGoodbye("killed");
        Process.GetCurrentProcess().Kill();
    }

    private void SayGoodbye(string end) =>
        Console.WriteLine($"Lived {World.Clock.Uptime:0} s, then {end}");

    /// <summary>Of what was moved away from here.</summary>
    private string Code => World.Preferences.GetText("GetBackupDataIdKey", "Juniper");

    private string ReadClock() => File.Exists(ClockFile) ? File.ReadAllText(ClockFile) : "";

    /// <summary>
    /// Gives a new player the means to reach what costs money or must be unlocked. Later lives skip
    /// this, as it would overwrite what they had earned or spent.
    /// </summary>
    private void MakeRich()
    {
        driver.Set("PlayerCoin", "20000");
        driver.Set("PlayerGem", "300");
        driver.Set("number_time_play_game", "20");
        driver.Set("number_time_play_song", "30");
        foreach (var week in (string[])["harbour", "garden", "depot"])
            driver.Set($"WeekUnlock-{week}-StoryMode", "1");
        driver.Set("festival-of-sparkscurrent-week-unlock", "2");
    }

    private void Act()
    {
        // Comes before the early return, so that a song being sung also counts as something to do.
        TellOfStandstill();
        // Most songs are to come to their end.
        if (IsSinging && chance.Next(40) > 0)
        {
            Do("sing", () => Wait(chance.NextDouble() * LongestWait));
            return;
        }
        // The first bound that fits wins, so a share is the distance to the bound above: 9 to 12
        // make trouble, four in a hundred. If a condition fails, the number falls to the next case
        // that fits. Offline, 9 to 19 all become a wait.
        switch (chance.Next(100))
        {
            case < 3:
                Do("Escape", () => driver.Press(Key.Escape, 0.1));
                break;
            case < 5:
                Do("away", () => driver.GoAway(chance.Next(20)));
                break;
            case < 7:
                Do("days", () => driver.PassDays(chance.NextDouble() * 2));
                break;
            case < 9:
                Do("other luck", () => driver.Auto(chance.Next(3) > 0));
                break;
            case < 13 when isOnline:
                Do("trouble", MakeTrouble);
                break;
            case < 14 when isOnline:
                Do("server restart", driver.RestartServer);
                break;
            case < 20:
                Do("wait", () => Wait(chance.NextDouble() * LongestWait));
                break;
            case < 25:
                Do("tap anywhere", () => Tap(Somewhere()));
                break;
            case < 32:
                Do("drag", () => Drag(Somewhere(), Somewhere()));
                break;
            // The condition itself acts: GoToMenu may press Escape and let time pass. Where it
            // does not reach the menu, he presses something instead.
            case < 42 when GoToMenu():
                Follow(Wishes[chance.Next(Wishes.Length)]);
                break;
            default:
                PressSomething();
                break;
        }
        Wait(
            chance.Next(3) switch
            {
                0 => 0,
                1 => 0.1,
                _ => chance.NextDouble(),
            }
        );
    }

    private void TellOfStandstill()
    {
        if (!IsSinging && World.Clock.RealTime < busyAt + Standstill)
            return;
        if (!IsSinging)
            Console.WriteLine($"STUCK: nothing to do any more ({driver.Describe()}, {deed})");
        // Also set after a report, so a lasting standstill is told every 120 seconds and not at
        // each act: idle since 300, it is told at about 420 and 540.
        busyAt = World.Clock.RealTime;
    }

    /// <summary>Back from whatever is open there.</summary>
    private bool GoToMenu()
    {
        // Tries Escape at most five times, and gives up at once in any other scene. "More" being
        // free shows that nothing lies over the menu.
        for (int i = 0; i < 5 && World.Scenes.Active.Name == SceneController.SCENE_MODE_SELECT; i++)
        {
            if (driver.IsFree("More"))
                return true;
            Do("Escape", () => driver.Press(Key.Escape, 0.1));
            Wait(0.5);
        }
        return false;
    }

    private void Follow(string[] way)
    {
        foreach (var step in way)
        {
            // Lets frames pass until the step can be pressed. If that takes five seconds, the rest
            // of the way is dropped.
            for (double end = World.Clock.RealTime + LongestLook; !driver.IsFree(step); Frame())
                if (World.Clock.RealTime >= end)
                    return;
            Do(step, () => driver.Tap(step));
            // A step may have opened a text field; the code is typed at once, so that the next
            // step finds it filled in.
            if (World.Input.Text.IsOpen)
                Do("code", () => driver.Type(Code));
            Wait(chance.NextDouble());
        }
    }

    private void PressSomething()
    {
        // Half the time he ignores the open field and presses a control. When he types, it is the
        // stored code or a fixed word, with equal chances.
        if (World.Input.Text.IsOpen && chance.Next(2) == 0)
        {
            Do("type", () => driver.Type(chance.Next(2) == 0 ? Code : "Juniper"));
            return;
        }
        var controls = World.FindAll<Control>().Where(one => one.IsAnswering);
        // Taste times a fresh random number gives the order, so favourites tend to come first but
        // anything can. The first control that a finger reaches is pressed. If there is none,
        // busyAt stays as it was and the standstill comes nearer.
        foreach (var one in controls.OrderByDescending(one => chance.NextDouble() * TasteFor(one)))
            if (driver.FreePlaceOf(one.GameObject) is { } place)
            {
                busyAt = World.Clock.RealTime;
                Press(one, place);
                return;
            }
    }

    private void Press(Control control, Vector2 place)
    {
        var name = NameOf(control);
        // The entry exists because TasteFor ran for each control during the sorting. A taste of
        // 0.5 falls to 0.3, 0.18 and 0.108, so the fourth press is the first to come with an
        // Escape.
        if (tastes[name] < Boredom)
            Do("Escape", () => driver.Press(Key.Escape, 0.1));
        tastes[name] *= Weariness;
        int times = chance.Next(8) == 0 ? 3 : 1;
        Do(
            name,
            () =>
            {
                for (int i = 0; i < times; i++)
                    Tap(place);
            }
        );
    }

    /// <summary>
    /// The first draw for a name stays for this life, apart from the weariness. Controls with the
    /// same name under parents of the same name share it and grow dull together.
    /// </summary>
    private double TasteFor(Control control)
    {
        tastes.TryAdd(NameOf(control), chance.NextDouble());
        return tastes[NameOf(control)];
    }

    private static string NameOf(Control control) =>
        control.GameObject.Parent is { } parent
            ? $"{parent.Name}/{control.GameObject.Name}"
            : control.GameObject.Name;

    private void MakeTrouble()
    {
        var troubles = driver.GoOnline(keeps: true).Troubles;
        // The cast needs the values of Trouble to run from zero without gaps.
        var kind = (Trouble)chance.Next(Enum.GetValues<Trouble>().Length);
        // Of a hundred calls about 20 make the server lie, 16 begin a trouble without a number, 51
        // begin one with a number from 1 to 9, and 13 change nothing.
        if (chance.Next(5) == 0)
            troubles.IsLying = true;
        else if (chance.Next(5) == 0)
            troubles.Begin(kind);
        else if (chance.Next(5) > 0)
            troubles.Begin(kind, chance.Next(1, 10));
    }

    private Vector2 Somewhere() =>
        World.Screen.Size * new Vector2(chance.NextSingle(), chance.NextSingle());

    private void Tap(Vector2 place) => Drag(place, place);

    /// <summary>
    /// Each phase of the touch gets a frame of its own, so that the game can see them one after
    /// another. A tap is a drag without distance and also takes three frames.
    /// </summary>
    private void Drag(Vector2 from, Vector2 to)
    {
        World.Input.Touches.Begin(Touches.Mouse, from);
        Frame();
        World.Input.Touches.Move(Touches.Mouse, to);
        Frame();
        World.Input.Touches.End(Touches.Mouse, to);
        Frame();
    }

    private void Do(string name, Action action)
    {
        // Set before the action, so that saves made during it are put down to it, and kept until
        // the next act. The ledger searches this text for scene names, so its form matters there.
        deed = $"{World.Scenes.Active.Name}/{name}";
        Console.WriteLine($"{World.Clock.Uptime:0} {deed}");
        action();
        Frame();
    }

    /// <summary>
    /// Measured on the game's clock. With zero seconds no frame runs at all.
    /// </summary>
    private void Wait(double seconds)
    {
        for (double end = World.Clock.RealTime + seconds; World.Clock.RealTime < end; )
            Frame();
    }

    /// <summary>
    /// The ledger takes the day as all that stands before the first blank, and uses it to tell a
    /// gain repeated on one day from the same gain on another.
    /// </summary>
    private void Note() => ledger.Read($"{World.Device.UtcNow:yyyy-MM-dd} {deed}");

    private void Frame()
    {
        // Remembered before the frame, as the song's scene is already gone when the result is
        // shown.
        var scene = World.Scenes.Active.Name;
        driver.Frame();
        if (World.Scenes.Active.Name != scene && World.Scenes.Active.Name.Contains("Result"))
            Console.WriteLine($"Reached: end of a song in {scene}");
        foe?.Act();
        // Comes last, so that saves made by this frame are read while the deed that caused them is
        // still the current one.
        Note();
    }
}
