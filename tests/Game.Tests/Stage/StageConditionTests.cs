/*
 * Checks the small components that let a stage react to its surroundings: a counter with ranges,
 * parts tied to screen edges, and objects shown or hidden by remote values, preferences or game
 * numbers. Tests that need the world's frames build their objects first, call Play and then read
 * IsActive, a position or a stored preference. Others call the component directly, with no frame
 * between. The static numbers of GameConfig are shared, so the tests that depend on them set them
 * before asking.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class StageConditionTests : GameTest
{
    [Fact]
    public void ACounterKeepsToItsRangeButSetsOffWhatLiesBeyond()
    {
        var (inside, beyond) = (new Bell(), new Bell());
        new GameObject("bells").Add(inside);
        new GameObject("bells").Add(beyond);
        var counter = new GameObject("counter").Add(
            new GameCounter
            {
                counterID = "taps",
                maxCount = 10,
                currentCount = 9,
                isSaveCount = true,
                listEvents =
                [
                    new()
                    {
                        countMin = 10,
                        countMax = 10,
                        trigger = inside,
                    },
                    new()
                    {
                        countMin = 11,
                        countMax = 20,
                        trigger = beyond,
                    },
                ],
            }
        );
        Play();
        // From 9, a count of 5 reaches 14. The stored number stops at maxCount, 10, but the events
        // are chosen by the 14: the range 11 to 20 rings, and 10 to 10 stays silent.
        counter.Count(5);
        Assert.Equal(10, World.Preferences.GetFloat("GameCounter_taps"));
        Assert.Equal((0, 1), (inside.Rings, beyond.Rings));
    }

    [Theory]
    [InlineData(ScreenAnchor.TOP_RIGHT, 1, 1)]
    [InlineData(ScreenAnchor.MIDDLE_LEFT, -1, 0)]
    [InlineData(ScreenAnchor.BOTTOM_CENTER, 0, -1)]
    [InlineData(ScreenAnchor.MIDDLE_CENTER, 0, 0)]
    public void APartOfAStageKeepsToItsEdge(ScreenAnchor anchor, int x, int y)
    {
        var camera = new GameObject("MapCamera").Add(new Camera { size = 4 });
        var part = new GameObject("part");
        part.Transform.Position = new(0.25f, 0.5f);
        var placed = part.Add(new WorldObjectPositionController { anchor = anchor });
        Play();
        placed.OnUpdatePosition();
        // The expected place is half the camera's view away from the middle, with x and y giving
        // the side. An axis with 0 keeps the coordinate the part had before: BOTTOM_CENTER leaves
        // X at 0.25 and puts Y at minus half the height.
        var half = camera.View.Size / 2;
        Assert.Equal(x == 0 ? 0.25f : x * half.X, part.Transform.Position.X, 0.01f);
        Assert.Equal(y == 0 ? 0.5f : y * half.Y, part.Transform.Position.Y, 0.01f);
    }

    [Theory]
    [InlineData("{}", true, false, false)]
    [InlineData("""{"FOOD_MODE": 1}""", true, true, false)]
    [InlineData("""{"FOOD_MODE": 2}""", true, true, true)]
    [InlineData("""{"FOOD_MODE": 0}""", false, false, false)]
    public void ASwitchFromAfarShowsWhatItIsFor(string values, bool plain, bool tuned, bool group)
    {
        // This 0 is what the second object falls back on when the file names no value, so "{}"
        // hides it while the first object, with no such fallback, stays visible.
        GameConfig.GACHA_SYSTEM_ENABLE = 0;
        File.WriteAllText(Path.Combine(World.Data.Path, "remote-values.json"), values);
        var objects = Array.ConvertAll(
            [
                new ObjectEnableController(),
                new ObjectEnableController
                {
                    defaultVariableName = nameof(GameConfig.GACHA_SYSTEM_ENABLE),
                },
                new GroupObjectEnableController { objectEnableConfigValues = [2, 3] },
            ],
            one =>
            {
                // One shared name lets a single value decide for all three. With 1 the first two
                // show, but the group needs 2 or 3; with 2 all show; with 0 none does, whatever
                // the fallback.
                one.name = RemoteFeatureKey.FOOD_MODE;
                return new GameObject("feature").Add(one).GameObject;
            }
        );
        Play();
        Assert.Equal([plain, tuned, group], objects.Select(one => one.IsActive));
    }

    [Fact]
    public void EveryLoadFromAfarAsksTheConditionsAgain()
    {
        // The preference "stage" was never set to "night", so the wish does not hold and hides the
        // moon. Turning the wish on is followed by clearing isLoad, which makes the next frames
        // load again and ask the moon's conditions anew.
        var remote = new GameObject("remote").Add<RemoteConfig>();
        var wish = new GameObject("wish").Add(
            new ObjectEnableByPlayerPref { key = "stage", value = "night" }
        );
        var moon = new GameObject("moon").Add(
            new ObjectEnableController { othersObjectEnableCondition = [wish] }
        );
        Play(2);
        Assert.False(moon.GameObject.IsActive);
        wish.SetEnable(true);
        remote.isLoad = false;
        Play();
        Assert.True(moon.GameObject.IsActive);
    }

    [Theory]
    [InlineData(0, "", true)]
    [InlineData(1, "", false)]
    [InlineData(0, "EVENT_SYSTEM_ENABLE NO_SUCH_NUMBER", true)]
    [InlineData(0, "EVENT_SYSTEM_ENABLE GACHA_SYSTEM_ENABLE", false)]
    [InlineData(1, "EVENT_SYSTEM_ENABLE GACHA_SYSTEM_ENABLE", true)]
    [InlineData(2, "GACHA_SYSTEM_ENABLE", true)]
    public void AsksTheNumbersOfTheGame(int mode, string names, bool holds)
    {
        (GameConfig.EVENT_SYSTEM_ENABLE, GameConfig.GACHA_SYSTEM_ENABLE) = (1, 0);
        // With the numbers at 1 and 0, mode 0 wants all named numbers on, so an empty list holds
        // and an unknown name does no harm. Mode 1 wants one that is on, so an empty list fails.
        // Mode 2 holds here for a number that is 0.
        var condition = new ObjectEnableByMultiGameConfig
        {
            conditionMode = mode,
            gameConfigVariableName = [.. names.Split(' ', StringSplitOptions.RemoveEmptyEntries)],
        };
        Assert.Equal(holds, condition.Holds());
    }

    [Fact]
    public void OneObjectShowsSomeAndHidesOthers()
    {
        var (day, night) = (new GameObject("day"), new GameObject("night"));
        var sun = new GameObject("sun").Add(
            new ObjectDisplayController { listObjectsEnable = [day], listObjectsDisable = [night] }
        );
        // Both objects start active. Show comes first so that Hide has to bring the night back,
        // and not merely leave it as it was made.
        sun.Show();
        sun.Hide();
        Assert.Equal((false, true), (day.IsActive, night.IsActive));
        sun.Show();
        Assert.Equal((true, false), (day.IsActive, night.IsActive));
    }

    /// <summary>
    /// Counts its calls, so a test can tell a trigger that fired once from one that fired twice or
    /// not at all.
    /// </summary>
    private sealed class Bell : DoTrigger
    {
        public int Rings { get; private set; }

        public override void Trigger() => Rings++;
    }
}
