/*
 * Starts the game from its title page and checks where the player is led, what is kept from one
 * start to the next, and that damaged files don't keep it from starting. Each test has a folder of
 * its own, and drivers opened on it one after the other act as several starts by the same player.
 * Start waits for the title, and Enter taps it and expects a certain scene. A driver has to be
 * closed before the next one opens, and before Dispose deletes the folder.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Home;

public sealed class HomeTests : IDisposable
{
    private readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("lanternfall-home");

    public void Dispose() => folder.Delete(recursive: true);

    [Fact]
    public void TheFirstStartLeadsIntoTheTutorialAndTheSecondToTheChoiceOfModes()
    {
        // The block closes the first driver at its end, so the second start finds what the first
        // one saved.
        using (var driver = Start())
        {
            driver.Preference("number_time_play_game", "1");
            Enter(driver, SceneController.SCENE_GAME);
            Assert.True(LocalProgressStore.isTutorialGame);
            Assert.Equal("tutorial", PresentPlay.ins!.Song!.id);
        }
        using (var driver = Start())
        {
            driver.Preference("number_time_play_game", "2");
            Enter(driver, SceneController.SCENE_MODE_SELECT);
            Assert.False(LocalProgressStore.isTutorialGame);
        }
    }

    /// <summary>Else he would stand in his first duel without knowing what to press.</summary>
    [Fact]
    public void WhoLeavesTheLessonFindsItWhereTheStoryBegins()
    {
        using var driver = Start();
        Enter(driver, SceneController.SCENE_GAME);
        // Leaving the lesson doesn't count as finishing it, so the story still has to begin with
        // the tutorial. Only "Skip tutorial" further down moves it on to "marrowbeat".
        GameStatic.Game!.gameUI!.OnPauseScreenExitButtonClick();
        driver.Scene(SceneController.SCENE_MODE_SELECT, 5);
        Assert.Equal("tutorial", FirstOfStory());
        driver.Open(SceneController.SCENE_GAME);
        driver.Press(Key.Escape, 0.05);
        driver.WaitFor(() => GameStatic.Game!.isPlaying(), "the lesson", 10);
        driver.Tap("Skip tutorial");
        driver.WaitFor(() => PresentPlay.ins!.Song!.id == "marrowbeat", "it", 5);
        driver.Open(SceneController.SCENE_MODE_SELECT);
        Assert.Equal("marrowbeat", FirstOfStory());
    }

    [Fact]
    public void ComingHomeIsNoNewStart()
    {
        using var driver = Start();
        // Loads the title again within the same run. The count of starts has to stay 1, and the
        // way on leads to the choice of modes instead of the lesson.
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
        // Both starts write to the same log, so a version told at each of them would stand there
        // twice.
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
        // The catalogue lies in a folder below, which has to exist before a file can be written
        // into it.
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
        // A count of 1 shows that unreadable preferences are taken as those of a first start.
        driver.Preference("number_time_play_game", "1");
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1120, 800)]
    public void LongWordsThatInviteThePlayerLieNeitherUnderAPosterNorOnTheStory(
        int width,
        int height
    )
    {
        var options = new DriverOptions(folder.FullName) { Width = width, Height = height };
        using var driver = new Driver(options);
        driver.See("Press to start", 5);
        SettingController.CurrentLanguage = Array.IndexOf(GameConfig.LANGUAGES_CODE, "fr");
        // The poster is switched on by hand, so the test doesn't depend on whether one would be
        // shown.
        var poster = driver.World.FindAll<CloudAdsBannerController>()[0].homeAdsBanner.GameObject;
        poster.SetActive(true);
        driver.Wait(0.1);
        // Found by its French text, so the wait above has to be long enough for the new language
        // to reach the label.
        var words = driver.World.FindAll<Label>().Find(one => one.Text == "Appuie pour commencer");
        var place = PlaceOf(words!.Rectangle);
        // The label's box is larger than its text, so the written part is worked out. If a label
        // 400 wide covers 800 on the screen, the scale is 2, and a text 300 wide in size 40 takes
        // 600 by 80 around the centre.
        float scale = place.Width / words.Rectangle.Width;
        var size = new Vector2(words.PreferredWidth, words.FontSize) * scale;
        var written = Bounds.Around(place.Center, size);
        var story = driver.World.FindFirst<SetUITextFromFile>()!.uiText!;
        Assert.False(written.Overlaps(PlaceOf(poster.Transform.Rectangle!)));
        Assert.False(written.Overlaps(PlaceOf(story.Rectangle)));

        // Brings a box from its own canvas to the screen, as the poster, the words and the story
        // may lie on different ones.
        static Bounds PlaceOf(Rectangle one) =>
            Canvas.Of(one.GameObject).WorldToScreen(one.WorldBounds);
    }

    /// <summary>
    /// The caller owns the driver and has to dispose it, or the next start would meet a folder
    /// still in use.
    /// </summary>
    private Driver Start()
    {
        var driver = new Driver(new DriverOptions(Data: folder.FullName));
        driver.See("Press to start", 5);
        driver.Wait(1);
        return driver;
    }

    /// <summary>
    /// Begins the story without naming a song, so the game chooses it, and returns its id. This
    /// changes the current play, so a test has to open a scene afterwards to go on.
    /// </summary>
    private static string FirstOfStory()
    {
        PresentPlay.ins!.Begin(GameMode.StoryMode, "");
        return PresentPlay.ins.Song!.id;
    }

    /// <summary>
    /// Needs the title in sight, as it taps its words first.
    /// </summary>
    private static void Enter(Driver driver, string scene)
    {
        driver.Tap("Press to start");
        driver.Scene(scene, 2);
    }
}
