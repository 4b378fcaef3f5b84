/*
 * Checks the hooks that a stage's animations call by name, such as camera zooms, health changes
 * and added points. Call writes a small animation whose one event names the hook, plays it on an
 * object, and the test then reads the game's state. The constructor sets the numbers that the
 * expected values rest on: camera size 6, health 40 of 100, and a rival's share of 1.5.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class AnimationToolTests : StageTest
{
    private readonly GameController game;
    private readonly LevelController level;
    private int clips;

    public AnimationToolTests()
    {
        game = StartSong(new GameObject("stage").Add(new MapData { opPlayer = Cast("baron") }));
        game.mapCamera = new GameObject("camera").Add(new Camera { size = 6 });
        game.StageCamera.Rest(6);
        game.healthBar = new GameObject("health").Add(
            new HealthBar { MAX_HEALTH = 100, currentHealth = 40 }
        );
        game.Health.RivalsShare = 1.5f;
        level = new GameObject("level").Add<LevelController>();
    }

    /// <summary>
    /// The first field divides the resting size, so "2" gives 6 / 2 = 3. A missing or unreadable
    /// factor leaves 6, and the later fields may be absent.
    /// </summary>
    [Theory]
    [InlineData("", 6)]
    [InlineData("2", 3)]
    [InlineData("x:0", 6)]
    [InlineData("2:0:OutBack", 3)]
    public void ZoomsByTextsThatMayLackFields(string text, float size)
    {
        Call("SetCameraZoom", "text", $"\"{text}\"");
        Assert.Equal(size, game.StageCamera.Size);
    }

    /// <summary>
    /// With 0.1 the size shrinks by a tenth, from 6 to 5.4. Here two fields are too few, and -1e39
    /// is beyond the range of a float; in both cases the camera is left alone.
    /// </summary>
    [Theory]
    [InlineData("0.1:0:9", 5.4f)]
    [InlineData("0.1:x:9", 6)]
    [InlineData("0.1:0", 6)]
    [InlineData("-1e39:0:9", 6)]
    public void ChangesNothingWhereANumberIsBad(string text, float size)
    {
        Call("AddCameraZoom55", "text", $"\"{text}\"");
        Assert.Equal(size, game.mapCamera!.size, 0.01f);
    }

    /// <summary>
    /// A loss is multiplied by the rival's share: -10 takes 15 and leaves 25. With swapped sides
    /// ChangeBfHealth turns round, so +10 also costs 15, while a gain of 10 stays 10. The
    /// MainPlayer hooks do not turn: -3 takes 4.5, and the integer form ends on the whole number
    /// 36. Percentages multiply the present health, as in 40 × 0.25 = 10, and a maximum of 30 cuts
    /// 40 down to 30.
    /// </summary>
    [Theory]
    [InlineData("ChangeBfHealth", "number", "-10", false, 25)]
    [InlineData("ChangeBfHealth", "number", "10", true, 25)]
    [InlineData("ChangeBfHealth", "number", "10", false, 50)]
    [InlineData("ChangeBfHealthPercent", "number", "0.5", true, 20)]
    [InlineData("ChangeMainPlayerHealth", "integer", "-3", true, 36)]
    [InlineData("ChangeMainPlayerHealth", "number", "-3", false, 35.5f)]
    [InlineData("SetPlayerMaxHealth", "number", "30", false, 30)]
    [InlineData("ChangeMainPlayerHealthPercent", "number", "0.25", false, 10)]
    public void GivesAndTakesHealthOfTheSideThatIsPlayed(
        string hook,
        string kind,
        string value,
        bool isSwapped,
        float health
    )
    {
        level.Play.Swap(isSwapped);
        Call(hook, kind, value);
        Assert.Equal(health, game.healthBar!.currentHealth);
    }

    /// <summary>
    /// With tricks enabled the wanted loss replaces the old one, whether higher or lower. Without
    /// them, raising it from 2 to 5 is refused.
    /// </summary>
    [Theory]
    [InlineData(10, 5, true, 5)]
    [InlineData(2, 5, true, 5)]
    [InlineData(2, 5, false, 2)]
    public void PlayersWithoutTricksNeverLoseMore(
        float damage,
        float wanted,
        bool hasTricks,
        float left
    )
    {
        LocalStoreHub.Instance.GetPlayerDataStorage().SetMechanismEnabled(hasTricks ? 1 : 0);
        game.Health.LostByMiss = damage;
        Call("ChangeHPReduceWhenMissNote", "number", wanted.ToString());
        Assert.Equal(left, game.Health.LostByMiss);
    }

    [Fact]
    public void TheSameNameAddsPointsOrMultipliesThem()
    {
        Play();
        game.Score.Set(1001);
        // The kind of the argument decides. A number multiplies, 1001 × 1.5 = 1501.5 with the
        // fraction dropped, and an integer is added.
        Call("AddGameScore", "number", "1.5");
        Assert.Equal(1501, game.Score.Points);
        Call("AddGameScore", "integer", "-1");
        Assert.Equal(1500, game.Score.Points);
    }

    [Theory]
    [InlineData(GameMode.FreePlay, true)]
    [InlineData(GameMode.Cloud, false)]
    public void OpensWeeksUnlessTheSongIsAnotherPlayers(GameMode mode, bool isOpen)
    {
        level.Play.PlayListAs(mode);
        var week = level.Catalogue.Weeks[^1].weekId;
        Call("UnlockWeekStoryMode", "text", $"\"{week}\"");
        Assert.Equal(isOpen, LocalProgressStore.IsWeekUnlocked(GameMode.StoryMode, week));
    }

    [Fact]
    public void AnotherCharacterOfTheStageIsFoundByItsPath()
    {
        var twin = Cast("twin");
        // The path is resolved below the map's own object, so the twin must hang under it. A path
        // that leads nowhere keeps the present rival.
        twin.GameObject.SetParent(new GameObject("twins", game.mapData!.GameObject));
        Call("ChangeOpPlayerInMap", "text", "\"twins/nobody\"");
        Assert.Equal("baron", game.mapData.opPlayer!.GameObject.Name);
        Call("ChangeOpPlayerInMap", "text", "\"twins/twin\"");
        Assert.Equal(twin, game.mapData.opPlayer);
    }

    /// <summary>Plays a clip with one event.</summary>
    [Fact]
    public void ReachesLayersAndPiecesOfTheInterfaceToo()
    {
        var layer = new GameObject("layer").Add<ParallaxBackground>();
        // Events reach components on the animator's own object, so the layer itself is the target
        // here and no tool is involved.
        Call("SetValue", "number", "0.5", layer.GameObject);
        Assert.Equal(0.5f, layer.GetValue());

        var sign = new GameObject("sign", new GameObject("screen").Add<Canvas>().GameObject);
        sign.Add<Rectangle>();
        sign.Add(new ShowAnimation { timeAnim = 0.1f });
        // Lets the showing animation, 0.1 seconds long, finish before it is told to hide; hidden
        // means a scale of zero.
        Play(10);
        Call("HideAnimation", "", "", sign);
        Play(10);
        Assert.Equal(default, sign.Transform.LocalScale);
    }

    /// <summary>
    /// The argument goes into the JSON as it stands, so a text must bring its own quotation marks.
    /// An empty kind writes an event without any argument.
    /// </summary>
    private void Call(string hook, string kind, string argument, GameObject? target = null)
    {
        string with = kind == "" ? "" : $", \"{kind}\": {argument}";
        // A fresh name for each call keeps a second clip in the same test from being mistaken for
        // the first.
        string name = "call" + clips++;
        var folder = Directory.CreateDirectory(Path.Combine(World.Data.Path, name));
        File.WriteAllText(
            Path.Combine(folder.FullName, name + ".animation.json"),
            $$"""
            { "start": "go", "clips": { "go": { "length": 1, "events": [{ "time": 0, "name": "{{hook}}"{{with}} }] } } }
            """
        );
        World.Resources.Add(folder.FullName);
        target ??= new GameObject("tool").Add<AnimationTool>().GameObject;
        target.Add(new Animator { Animation = World.Resources.Load<AnimationSet>(name) });
        // The event lies at time 0, so this one step is enough to fire it.
        Play();
        // A hook that is not found or fails shows up as a logged line with its name. Without this
        // check, the rows that expect no change would pass even if nothing had been called.
        Assert.DoesNotContain(Logged, line => line.Contains(hook));
    }
}
