/*
 * Plays with random presses and network troubles, and ends each round by putting the saved files
 * back to how they were before closing. NothingIsSavedInHalves runs the rounds on one folder; in
 * them Prepare fills the purse if needed, PressSomething touches a button and Frame compares what
 * was stored. The fields before and savedLines describe the last frame seen and must be set
 * together, and torn gathers the faults, which are asserted at the end.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Profile;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Profile;

/// <summary>
/// Somebody presses whatever he finds, on a bad line, and the game crashes again and again. Whenever a frame changes his coins,
/// gems or items, all that it changes must be saved in one piece: a crash between two saves finds him as he was before, or after.
/// </summary>
public sealed class CrashTests : IDisposable
{
    private const int StepsBetweenCrashes = 30;

    /// <summary>
    /// Beginnings of "key=value" lines, since Wealth compares them with the lines of Belongings.
    /// </summary>
    private static readonly string[] Riches = ["PlayerCoin", "PlayerGem", "gachaItem_", "num_"];

    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lanternfall-crash-");
    private readonly List<string> torn = [];
    private Random chance = new();
    private string before = "";
    private int savedLines;
    private string last = "";

    private string Data => Path.Combine(folder.FullName, "data");
    private string Saved => Path.Combine(Data, "preferences");

    public void Dispose() => folder.Delete(recursive: true);

    /// <param name="steps">Thousands of them are a day; these few only keep the test alive.</param>
    [Theory]
    [InlineData(1, 60)]
    [InlineData(2, 60)]
    public void NothingIsSavedInHalves(int seed, int steps)
    {
        chance = new Random(seed);
        // With 60 steps there are two rounds, seeded 1 and 31 or 2 and 32, and the second goes on
        // from where the first crashed.
        for (int done = 0; done < steps; done += StepsBetweenCrashes)
            PlayUntilItCrashes(seed + done);
        Assert.Empty(torn);
    }

    private void PlayUntilItCrashes(int seed)
    {
        using (var driver = new Driver(new(Data, folder.FullName, seed)))
        {
            Prepare(driver);
            for (int step = 0; step < StepsBetweenCrashes; step++)
            {
                // In about one step of ten a trouble begins; upper bounds are excluded, so its
                // kind is 0 to 3 and the other number 1 to 3.
                if (chance.Next(10) == 0)
                    driver
                        .GoOnline(keeps: true)
                        .Troubles.Begin((Trouble)chance.Next(4), chance.Next(1, 4));
                PressSomething(driver);
                for (int frames = chance.Next(5, 90); frames > 0; frames--)
                    Frame(driver);
            }
            CopyTo("crashed");
        }
        // The game has saved itself when it was closed: back to how it was when it crashed.
        Directory.Delete(Data, recursive: true);
        // Moving rather than copying leaves the name free for the next round, where File.Copy
        // would refuse to overwrite.
        Directory.Move(Path.Combine(folder.FullName, "crashed"), Data);
    }

    private void Prepare(Driver driver)
    {
        driver.Auto(true);
        driver.GoOnline(keeps: true);
        // Later rounds find this key and keep the riches they have.
        if (!driver.World.Preferences.Has("number_time_play_game"))
        {
            driver.Set("number_time_play_game", "3");
            driver.Set("PlayerCoin", "5000");
            driver.Set("PlayerGem", "200");
            driver.Set("gachaItem_gacha_ticket", "300");
        }
        // Saved at once, so that the file agrees with what is noted next as the state before.
        driver.World.Preferences.Save();
        (before, savedLines) = (Belongings(driver.World.Preferences), CountLines());
    }

    private void PressSomething(Driver driver)
    {
        var buttons = driver.World.FindAll<Button>().FindAll(one => one.IsAnswering);
        if (buttons.Count == 0)
            return;
        var button = buttons[chance.Next(buttons.Count)];
        last = $"{driver.World.Scenes.Active.Name}: {button.GameObject.Name}";
        var place = Canvas.Of(button.GameObject).WorldToScreen(button.Rectangle.WorldBounds).Center;
        // Press and release get a frame each, so that the game sees the touch begin before it
        // ends.
        driver.World.Input.Touches.Begin(Touches.Mouse, place);
        Frame(driver);
        driver.World.Input.Touches.End(Touches.Mouse, place);
        Frame(driver);
    }

    private void Frame(Driver driver)
    {
        driver.Frame();
        var now = Belongings(driver.World.Preferences);
        int lines = CountLines();
        // A changed number of lines is the sign of a save. It is looked into when coins, gems or
        // items differ, but then the whole of the belongings is compared.
        if (lines != savedLines && Wealth(before) != Wealth(now))
            foreach (var state in SavedStates(lines))
                if (state != before && state != now)
                    torn.Add(
                        $"after {last}: {Difference(before, state)} | {Difference(state, now)}"
                    );
        (before, savedLines) = (now, lines);
    }

    private int CountLines() => File.Exists(Saved) ? File.ReadLines(Saved).Count() : 0;

    /// <summary>What a crash after each of the frame's saves would have left.</summary>
    private IEnumerable<string> SavedStates(int lines)
    {
        var all = File.ReadAllLines(Saved);
        var crashed = Path.Combine(folder.FullName, "half");
        // If the file grew from 10 lines to 12, its first 11 and its first 12 are tried; if it
        // became shorter, just the whole of it.
        for (int end = lines > savedLines ? savedLines + 1 : lines; end <= lines; end++)
        {
            File.WriteAllText(crashed, string.Join('\n', all.Take(end)));
            yield return Belongings(new Preferences(crashed));
        }
    }

    /// <summary>
    /// Ordinal order makes equal belongings equal strings, whatever order the keys are stored in.
    /// </summary>
    private static string Belongings(Preferences stored) =>
        string.Join(
            '\n',
            stored
                .Keys.Where(key =>
                    BackupPreferences.Moves(key) && !BackupPreferences.IsSetting(key)
                )
                .Order(StringComparer.Ordinal)
                .Select(key => $"{key}={stored.Find(key)}")
        );

    private static string Wealth(string belongings) =>
        string.Join(' ', belongings.Split('\n').Where(one => Riches.Any(one.StartsWith)));

    /// <summary>
    /// Lists what is new or changed in other; a key that vanished isn't named.
    /// </summary>
    private static string Difference(string one, string other) =>
        string.Join(", ", other.Split('\n').Except(one.Split('\n')));

    private void CopyTo(string name)
    {
        foreach (var file in Directory.GetFiles(Data, "*", SearchOption.AllDirectories))
        {
            var copy = Path.Combine(folder.FullName, name, Path.GetRelativePath(Data, file));
            Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
            File.Copy(file, copy);
        }
    }
}
