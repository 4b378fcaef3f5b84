/*
 * Checks that coins, weeks and cups come out right when game and server die during a request. Each
 * call of Live is one life: it starts both on the files of the life before, runs an action and
 * copies the files on to the next. One life breaks the line in the middle of a request, and later
 * lives read what has become of it. The lives of a test therefore depend on their order.
 */
using Lanternfall.Driving;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Economy;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Battles;

/// <summary>
/// Server and game are killed in the middle of a purchase or at the end of a battle: before the server has written anything
/// (silence), or after that and before the game has heard of it (cut).
/// </summary>
public sealed class KilledServerTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lanternfall-killed-");
    /// <summary>
    /// Numbers the data folders: a life works in "life0" and leaves its files in "life1", where the
    /// next one begins.
    /// </summary>
    private int lives;

    private static Player Player => BattleGameConfiguration.Instance.Player;

    public void Dispose() => folder.Delete(recursive: true);

    [Theory]
    [InlineData(Trouble.Silence, 450, 1)]
    [InlineData(Trouble.Cut, 50, 2)]
    public void AWeekIsPaidForAndOpenOrNeither(Trouble death, int coins, int openWeek)
    {
        Live(
            driver => driver.Set("PlayerCoin", "450"),
            (driver, server) =>
            {
                var lobby = driver.World.FindAll<BattleController>().Single();
                lobby.NextWeek();
                server.Begin(death, 1);
                Seller.Ask(lobby.OnUnlockWeekByCoinButtonClicked);
                // The life may only end once the game has given up on the request, or the death
                // would not fall where the test wants it.
                driver.WaitFor(
                    () => lobby.networkErrorController.errorPopup!.IsActive,
                    "the broken line",
                    30
                );
            }
        );
        // Looks twice, as something caught up on at the first start must not be counted again at
        // the second.
        for (int i = 0; i < 2; i++)
            Live(
                null,
                (_, _) =>
                    Assert.Equal(
                        (coins, openWeek),
                        (LocalProgressStore.GetPlayerCoin(), Player.playerTrophy!.maxWeek)
                    )
            );
    }

    [Theory]
    [InlineData(Trouble.Silence)]
    [InlineData(Trouble.Cut)]
    public void AVictoryAndAFlightCountOnce(Trouble death)
    {
        Live(driver => driver.Set("PlayerCoin", "0"), Win);
        // The result is the same for both kinds of death: a victory the server never wrote has to
        // be sent again, and one it did write must not count twice.
        Live(null, (_, _) => Assert.Equal((12, GameConfig.Online.WIN_SONG_COIN), Wealth));
        Live(null, Flee);
        // The flight costs 10 cups, 12 - 10 = 2, and leaves the coins alone.
        for (int i = 0; i < 2; i++)
            Live(null, (_, _) => Assert.Equal((2, GameConfig.Online.WIN_SONG_COIN), Wealth));

        void Win(Driver driver, Troubles server) =>
            TellInVain(
                driver,
                server,
                onFailed =>
                    OpenVictories.Send(
                        ApplicationMonoServer.Instance!.Server!,
                        new SongTrophy
                        {
                            songId = "marrowbeat",
                            gameId = "battle",
                            health = 1,
                        },
                        _ => { },
                        onFailed
                    )
            );

        void Flee(Driver driver, Troubles server)
        {
            // Noted before the server is told, since after a silent death this note is all that is
            // left of the flight.
            LocalStoreHub
                .Instance.GetPlayerDataStorage()
                .SaveAbandonedGame("room", 10, "marrowbeat", Player.TotalTrophy);
            TellInVain(
                driver,
                server,
                onFailed =>
                    ApplicationMonoServer.Instance!.Server!.LoseSong(
                        new SongTrophy { songId = "marrowbeat" },
                        null,
                        onFailed
                    )
            );
        }

        void TellInVain(Driver driver, Troubles server, Action<Action> tell)
        {
            bool hasFailed = false;
            // The trouble starts just before the request, so that everything up to here still gets
            // through.
            server.Begin(death, 1);
            tell(() => hasFailed = true);
            driver.WaitFor(() => hasFailed, "the broken line", 30);
        }
    }

    /// <summary>
    /// Read from the game's shared instances, so it shows the wealth of the life that is running.
    /// </summary>
    private static (int Cups, int Coins) Wealth =>
        (Player.TotalTrophy, LocalProgressStore.GetPlayerCoin());

    /// <summary>Starts server and game on what the last ones have left, goes to the lobby, and kills both when it is done.</summary>
    private void Live(Action<Driver>? prepare, Action<Driver, Troubles> act)
    {
        var data = Path.Combine(folder.FullName, "life" + lives++);
        var next = Directory.CreateDirectory(Path.Combine(folder.FullName, "life" + lives));
        using var driver = new Driver(new(data, folder.FullName));
        driver.Set("number_time_play_game", "3");
        // Runs before the game goes online and reaches its title, so the first life starts with
        // these values.
        prepare?.Invoke(driver);
        var troubles = driver.GoOnline(keeps: true).Troubles;
        driver.See("Press to start", 20);
        driver.Open(SceneController.SCENE_BATTLE);
        driver.See("WEEK 3 : 40 cups", 30);
        driver.Wait(1);
        act(driver, troubles);
        // A game that is closed would still save itself.
        driver.World.Preferences.Save();
        // Copied while the game still runs: what it writes on closing stays in the old folder, as
        // if it had been killed. The lock belongs to this life and must not pass to the next.
        foreach (var file in Directory.GetFiles(data).Where(one => !one.EndsWith("lock")))
            File.Copy(file, Path.Combine(next.FullName, Path.GetFileName(file)));
    }
}
