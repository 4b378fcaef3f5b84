/*
 * Checks that unlocking a week takes effect only if the price can be written to disk. A real game
 * runs on a temporary folder, and its preferences files are swapped for directories so that saving
 * fails. The purchase is tried once in that state and once after the way is clear again.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Economy;

namespace Lanternfall.Game.Tests.Battles;

public sealed class FullDiskTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lanternfall-full-");

    public void Dispose() => folder.Delete(recursive: true);

    /// <summary>Else a crash would bring back the coins, and the week would stay open.</summary>
    [Fact]
    public void NoWeekOpensWhileThePriceCannotBeSaved()
    {
        using var driver = new Driver(new(folder.FullName, folder.FullName));
        driver.Set("PlayerCoin", "450");
        driver.Set("number_time_play_game", "3");
        driver.See("Press to start", 20);
        driver.Open(SceneController.SCENE_BATTLE);
        driver.See("WEEK 3 : 40 cups", 10);
        var lobby = driver.World.FindAll<BattleController>().Single();
        lobby.NextWeek();
        // Written while it is still possible, so that the purchase is what meets the blocked
        // files.
        driver.World.Preferences.Save();
        var saved = Path.Combine(folder.FullName, "preferences");
        // Both the file and its safety copy are blocked, or the save might still find a place.
        string[] copies = [saved, SafeFile.CopyOf(saved)];
        foreach (var copy in copies)
        {
            File.Delete(copy);
            Directory.CreateDirectory(copy);
        }

        Seller.Ask(lobby.OnUnlockWeekByCoinButtonClicked);
        driver.Wait(0.5);
        Assert.Equal((450, 1), (LocalProgressStore.GetPlayerCoin(), BoughtWeek));

        // Delete without recursion only takes empty directories, so it would throw if anything had
        // been written into them.
        Array.ForEach(copies, Directory.Delete);
        Seller.Ask(lobby.OnUnlockWeekByCoinButtonClicked);
        driver.Wait(0.5);
        // The week costs 400: 450 - 400 = 50.
        Assert.Equal((50, 2), (LocalProgressStore.GetPlayerCoin(), BoughtWeek));
    }

    private static int BoughtWeek => BattleGameConfiguration.Instance.Player.playerTrophy!.maxWeek;
}
