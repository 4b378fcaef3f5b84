using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Tests.Paper;

public sealed class ShapesTests : GameTest
{
    /// <summary>A path with a comma in its numbers can't be read, and its picture stays empty.</summary>
    [Fact]
    public void PathsAreTheSameWhereNumbersHaveCommas() =>
        InCulture(
            "fr-FR",
            () =>
            {
                const float x = 290.5f;
                using var line = Shapes.Svg($"M {x},20 L {x + 100},20");
                using var rope = Shapes.Rope($"M {x},20 L {x + 100},20", 10);
                Assert.Equal((290.5f, 390.5f), (line.TightBounds.Left, line.TightBounds.Right));
                // Its ends are round.
                Assert.Equal((285.5f, 395.5f), (rope.TightBounds.Left, rope.TightBounds.Right));
            }
        );
}
