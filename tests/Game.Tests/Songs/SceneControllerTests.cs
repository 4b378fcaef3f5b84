/*
 * Checks how SceneController changes scenes, remembers sub screens, turns the screen and starts
 * songs. The scenes defined in the constructor share Build, which makes a new shop and a new
 * controller at each load and stores the controller in the field, so the tests speak to the one of
 * the scene loaded last. Start runs the coroutine that prepares a song and notes its callbacks in
 * order; Visit changes the scene through World, past the controller.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Songs;

public sealed class SceneControllerTests : GameTest
{
    /// <summary>
    /// Build sets this while a scene loads, so it can be used only after the load in the
    /// constructor.
    /// </summary>
    private SceneController controller = null!;

    public SceneControllerTests()
    {
        foreach (var name in new[] { "Here", "There", "Elsewhere", SceneController.SCENE_GAME })
            World.Scenes.Define(new SceneDefinition(name, _ => Build()));
        World.Scenes.Load("Here");
        Play(2);
    }

    private string Scene => World.Scenes.Active.Name;

    [Theory]
    [InlineData(1)]
    [InlineData(5)]
    public void GoesOneWayAtATimeBehindTheOverlay(int starts)
    {
        World.Preferences.SetInt("number_time_play_game", starts);
        new GameObject("ads").Add<AdsManager>();
        var effect = controller.GameObject.Add<Effect>();
        controller.listTrigger.Add(effect);
        controller.delayTimeBeforeLoading = 1;
        controller.LoadScene("There");
        // A second request while the first is under way is dropped: the trigger fires once and the
        // way leads to "There".
        controller.LoadScene("Elsewhere");
        Play(49);
        Assert.Equal(1, effect.Times);
        // The overlay doesn't exist until the delay of 1 is over. It then has to be visible while
        // the old scene is still active, and only after that does the scene change.
        Assert.Null(World.FindFirst<SceneLoading>());
        Play(4);
        Assert.True(SceneLoading.Instance.content!.IsActive);
        Assert.Equal("Here", Scene);
        Play(5);
        Assert.Equal("There", Scene);
    }

    [Fact]
    public void ReopensWhatWasLeftOpen()
    {
        controller.OpenSubScreen("Shop");
        Visit("There");
        Assert.Equal("", controller.currentSubScene);
        Visit("Here");
        Assert.Equal("Shop", controller.currentSubScene);
        // Build makes the shop inactive at each load, so an active one proves that the controller
        // opened it again.
        Assert.True(controller.subScenes[0].IsActive);
        controller.OnCloseSubScreen();
        Visit("Here");
        Assert.False(controller.subScenes[0].IsActive);
    }

    /// <summary>
    /// The ending "Landscape" isn't enough: GameDownToUpLandscape stays upright.
    /// </summary>
    [Theory]
    [InlineData("GameLandscape", ScreenOrientation.Landscape)]
    [InlineData("GameDownToUpLandscape", ScreenOrientation.Portrait)]
    [InlineData("Game", ScreenOrientation.Portrait)]
    public void TurnsTheScreenForItsScene(string scene, ScreenOrientation orientation)
    {
        SceneController.SetScreenOrientation(scene);
        Assert.Equal(orientation, World.Screen.Orientation);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void StartsASongOrOnlyPreparesIt(bool entersIt)
    {
        var calls = new List<string>();
        Start(new() { id = "b", isIncludeInBuild = true }, entersIt, calls);
        Play(20);
        // Progress has to reach 1 before the song is reported as loaded, whether or not the scene
        // is entered afterwards.
        Assert.Equal(["progress 1", "loaded b"], calls);
        Assert.Equal(entersIt ? SceneController.SCENE_GAME : "Here", Scene);
        Assert.Equal(GameDifficulty.hard, PresentPlay.ins!.Difficulty);
    }

    [Fact]
    public void TellsThatASongCannotBeHadAndLeadsHome()
    {
        // The button of the message leads to the home scene, so that has to be defined first.
        World.Scenes.Define(new SceneDefinition(SceneController.SCENE_HOME, _ => { }));
        LocalProgressStore.SetCountryCode("IS");
        var calls = new List<string>();
        Start(new() { id = "nowhere", isIncludeInBuild = false }, entersIt: true, calls);
        Play(30);
        Assert.DoesNotContain(calls, call => call.StartsWith("loaded"));
        Assert.Contains("sId: nowhere\ncId: IS", CommonPopup.ins.messageText!.Text);
        Assert.False(SceneLoading.Instance.content!.IsActive);
        // A click beside the message mustn't use up its action: the button still leads home
        // afterwards.
        CommonPopup.ins.OnClickOutContainer();
        CommonPopup.ins.OnClickButton1();
        Play();
        Assert.Equal(SceneController.SCENE_HOME, Scene);
        Assert.False(CommonPopup.ins.container!.IsActive);
    }

    private void Start(Song song, bool entersIt, List<string> calls)
    {
        var level = new GameObject("level").Add<LevelController>();
        // The song stands second, so the report "loaded b" shows that it was chosen and isn't just
        // the first of the list.
        level.Songs.Listed = [new() { id = "a" }, song];
        controller.StartRoutine(
            controller.PrepareAndStartSong(
                song,
                new(GameMode.FreePlay, song.id) { Difficulty = GameDifficulty.hard },
                isShowShortAds: true,
                isChangeSceneAfterLoaded: entersIt,
                () => calls.Add("loaded " + level.Play.Song!.id),
                part => calls.Add("progress " + part)
            )
        );
    }

    private void Visit(string scene)
    {
        World.Scenes.Load(scene);
        Play(2);
    }

    private void Build()
    {
        var shop = new GameObject("Shop");
        shop.SetActive(false);
        controller = new GameObject("controller").Add(new SceneController { subScenes = [shop] });
    }

    private sealed class Effect : DoTrigger
    {
        public int Times { get; private set; }

        public override void Trigger() => Times++;
    }
}
