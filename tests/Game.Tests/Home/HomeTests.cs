using Lanternfall.Driving;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Home;

public sealed class HomeTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lanternfall-home");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void TheFirstStartLeadsIntoTheTutorialAndTheSecondToTheChoiceOfModes()
    {
        using (var driver = Start())
        {
            driver.Preference("number_time_play_game", "1");
            Enter(driver, SceneController.SCENE_GAME);
            Assert.True(LocalProgressStore.isTutorialGame);
            Assert.Equal("tutorial", LevelController.ins!.GetCurrentSong()!.id);
        }
        using (var driver = Start())
        {
            driver.Preference("number_time_play_game", "2");
            Enter(driver, SceneController.SCENE_MODE_SELECT);
            Assert.False(LocalProgressStore.isTutorialGame);
        }
    }

    [Fact]
    public void ComingHomeIsNoNewStart()
    {
        using var driver = Start();
        driver.World.Scenes.Load(SceneController.SCENE_HOME);
        driver.Wait(1);
        driver.Preference("number_time_play_game", "1");
        Enter(driver, SceneController.SCENE_MODE_SELECT);
    }

    [Fact]
    public void TellsOnceOfANewVersion()
    {
        Start().Dispose();
        Start().Dispose();
        var events = File.ReadAllLines(Path.Combine(folder.FullName, "analytics.log"));
        Assert.Single(events, line => line.Contains("Application:Version:"));
    }

    [Theory]
    [InlineData("")]
    [InlineData("PK\u0003\u0004 torn \0")]
    [InlineData("[{\"MAXHEL\": []}]")]
    public void StartsWithAnythingInItsFolder(string content)
    {
        var catalogue = SongData.ResourceCachedSongDataAssetPath;
        folder.CreateSubdirectory(Path.GetDirectoryName(catalogue)!);
        foreach (
            var name in new[]
            {
                "preferences",
                "preferences.copy",
                "device-id",
                "remote-values.json",
                "analytics.log",
                catalogue,
            }
        )
            File.WriteAllText(Path.Combine(folder.FullName, name), content);
        using var driver = Start();
        driver.Preference("number_time_play_game", "1");
    }

    private Driver Start()
    {
        var driver = new Driver(new DriverOptions(Data: folder.FullName));
        driver.See("Tap to start", 5);
        driver.Wait(1);
        return driver;
    }

    private static void Enter(Driver driver, string scene)
    {
        driver.Tap("Tap to start");
        driver.Scene(scene, 2);
    }
}
