using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Stage.Conditions;
using Lanternfall.Game.Stage.Placing;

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
        var half = camera.View.Size / 2;
        Assert.Equal(x == 0 ? 0.25f : x * half.X, part.Transform.Position.X, 0.01f);
        Assert.Equal(y == 0 ? 0.5f : y * half.Y, part.Transform.Position.Y, 0.01f);
    }

    private sealed class Bell : DoTrigger
    {
        public int Rings { get; private set; }

        public override void Trigger() => Rings++;
    }
}
