using Lanternfall.Driving;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Driving;

public sealed class DownloadTests
{
    /// <summary>
    /// From the first scene to a song that only the server has. Whichever request fails, the player can go on: to this song, or at
    /// least to another one.
    /// </summary>
    [Fact]
    public void EveryFailureEndsOnAUsableScreen()
    {
        var kinds = Enum.GetValues<Trouble>();
        int number = 0;
        Troubles troubles;
        do
        {
            using var driver = new Driver();
            driver.Set("number_time_play_game", "3");
            driver.Set("PlayerCoin", "500");
            troubles = driver.GoOnline().Troubles;
            troubles.Begin(kinds[number % kinds.Length], ++number);
            GoToSongs(driver);
            driver.Tap("Song or singer");
            driver.Type("marrowbeat");
            driver.Wait(0.5);
            Play(driver);
        } while (troubles.Count >= number);
        Assert.True(number > 4);
    }

    private static void GoToSongs(Driver driver)
    {
        driver.See("Press to start", 20);
        driver.Wait(1);
        driver.Tap("Press to start");
        driver.Scene("ModeSelect5", 20);
        driver.See("Collect", 10);
        driver.Press(Engine.Input.Key.Escape, 0.1);
        driver.Wait(0.5);
        driver.Tap("Free play");
        driver.Wait(1);
    }

    /// <summary>The price belongs to the song of the server; without a new catalogue there is only the one that is built in.</summary>
    private static void Play(Driver driver)
    {
        if (driver.CanSee("Marrowbeat Ashore"))
        {
            driver.Tap("240");
            driver.Wait(0.5);
            driver.Tap("Buy");
        }
        else
            driver.Tap("Play");
        driver.WaitFor(
            () => driver.World.Scenes.Active.Name == "Game" || driver.CanSee("OK"),
            "the song or a word about why not",
            30
        );
        if (driver.World.Scenes.Active.Name == "Game")
            return;
        driver.Tap("OK");
        driver.See("Press to start", 20);
    }
}
