using System.Diagnostics;
using System.Globalization;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Serving;

namespace Lanternfall.Driving.Wandering;

/// <summary>
/// A player who presses whatever he sees, in a world where everything goes wrong: the server fails, his foe lies, days pass, and
/// sooner or later the game is killed. His next life goes on where this one ended.
/// </summary>
internal sealed class Wanderer
{
    private const double LongestWait = 12;

    private readonly Driver driver;
    private readonly DriverOptions options;
    private readonly Random chance;
    private readonly Ledger ledger;
    private readonly Dictionary<string, int> pressed = [];
    private readonly bool isOnline;
    private readonly HostileFoe? foe;
    private string deed = "start";

    public Wanderer(DriverOptions options)
    {
        this.options = options;
        chance = new Random(options.Seed);
        ledger = new Ledger(
            Path.Combine(options.Data!, "preferences"),
            Path.Combine(options.Out, "journal")
        );
        ledger.Recall();
        bool isFirst = !File.Exists(Path.Combine(options.Out, "journal"));
        driver = new Driver(options with { IsAlone = true });
        if (isFirst)
            MakeRich();
        if (DateTime.TryParse(ReadClock(), CultureInfo.InvariantCulture, out var time))
            driver.PassUntil(time);
        if (chance.Next(4) == 0)
            return;
        isOnline = true;
        foe = new HostileFoe(driver.World, driver.GoOnline(keeps: true).Address, chance);
    }

    private World World => driver.World;
    private string ClockFile => Path.Combine(options.Out, "clock");
    private bool IsInSong =>
        World.Scenes.Active.Name.Contains("Game", StringComparison.Ordinal)
        && !World.Scenes.Active.Name.Contains("Result", StringComparison.Ordinal);

    /// <param name="seconds">Of the game.</param>
    /// <returns>Nothing was lost, and nothing came twice.</returns>
    public bool Live(double seconds)
    {
        if (chance.Next(5) > 0)
            _ = DieAfter(seconds);
        driver.Auto(true);
        while (World.Clock.Uptime < seconds && !World.IsQuitting)
        {
            Act();
            SafeFile.Write(
                ClockFile,
                World.Device.UtcNow.ToString("O", CultureInfo.InvariantCulture)
            );
        }
        driver.Dispose();
        Note();
        return !ledger.HasFound;
    }

    /// <summary>Anywhere in a frame, also in the middle of a save.</summary>
    private async Task DieAfter(double seconds)
    {
        double end = seconds * new Random(options.Seed).NextDouble();
        while (World.Clock.Uptime < end)
            await Task.Delay(1);
        Process.GetCurrentProcess().Kill();
    }

    private string ReadClock() => File.Exists(ClockFile) ? File.ReadAllText(ClockFile) : "";

    private void MakeRich()
    {
        driver.Set("PlayerCoin", "20000");
        driver.Set("PlayerGem", "300");
        driver.Set("number_time_play_game", "20");
        driver.Set("number_time_play_song", "30");
    }

    private void Act()
    {
        // Most songs are to come to their end.
        switch (chance.Next(IsInSong ? 400 : 100))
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
            case < 11 when isOnline:
                Do("trouble", MakeTrouble);
                break;
            case < 12 when isOnline:
                Do("server restart", driver.RestartServer);
                break;
            case < 18 or >= 100:
                Do("wait", () => { });
                Wait(chance.NextDouble() * LongestWait);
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

    private void PressSomething()
    {
        var controls = driver.FreeControls();
        if (World.Input.Text.IsOpen && chance.Next(2) == 0)
            Do("type", () => driver.Type(InventText()));
        else if (controls.Count > 0)
        {
            var (control, place) = controls.MinBy(one =>
                (1 + pressed.GetValueOrDefault(NameOf(one.Control))) * chance.NextDouble()
            );
            pressed[NameOf(control)] = pressed.GetValueOrDefault(NameOf(control)) + 1;
            deed = $"{World.Scenes.Active.Name}/{NameOf(control)}";
            for (int times = chance.Next(8) == 0 ? 3 : 1; times > 0; times--)
                Tap(place);
        }
    }

    private string InventText()
    {
        var code = World.Preferences.GetText("GetBackupDataIdKey");
        return chance.Next(2) == 0 && code != "" ? code : "Juniper";
    }

    private static string NameOf(Control control) =>
        control.GameObject.Parent is { } parent
            ? $"{parent.Name}/{control.GameObject.Name}"
            : control.GameObject.Name;

    private void MakeTrouble()
    {
        var troubles = driver.GoOnline(keeps: true).Troubles;
        var kind = (Trouble)chance.Next(Enum.GetValues<Trouble>().Length);
        if (chance.Next(3) == 0)
            troubles.IsLying = true;
        else if (chance.Next(3) == 0)
            troubles.Begin(kind);
        else
            troubles.Begin(kind, chance.Next(1, 4));
    }

    private void Tap(Vector2 place)
    {
        World.Input.Touches.Begin(Touches.Mouse, place, World.Clock.RealTime);
        Frame();
        World.Input.Touches.End(Touches.Mouse, place, World.Clock.RealTime);
        Frame();
    }

    private void Do(string name, Action action)
    {
        deed = $"{World.Scenes.Active.Name}/{name}";
        action();
        Frame();
    }

    private void Wait(double seconds)
    {
        for (double end = World.Clock.RealTime + seconds; World.Clock.RealTime < end; )
            Frame();
    }

    private void Note() => ledger.Read($"{World.Device.UtcNow:yyyy-MM-dd} {deed}");

    private void Frame()
    {
        driver.Frame();
        foe?.Act();
        Note();
    }
}
