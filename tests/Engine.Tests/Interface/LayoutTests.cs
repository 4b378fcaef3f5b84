/*
 * Checks that rectangles under a canvas land on the right pixels, and that their places are up to
 * date without a frame being run. The constructor makes the screen twice as large as the canvas's
 * reference size, so expected pixels are twice the units. Make hangs a rectangle under that
 * canvas, and the tests read its bounds, position or size straight back. xUnit builds a new
 * instance for each case, so the cases share no world.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Interface;

public class LayoutTests : IDisposable
{
    private readonly World world = new();
    private readonly Canvas canvas;

    public LayoutTests()
    {
        world.Renderer.ScreenSize = new Vector2(1280, 2000);
        canvas = new GameObject("canvas").Add(new Canvas { ReferenceSize = new(640, 1000) });
    }

    public void Dispose() => world.Close();

    [Theory]
    // anchors, pivot, position, size offset: lower left corner and size on the screen, two pixels a unit
    [InlineData(0, 0, 0, 0, 0, 0, 10, 20, 100, 50, 20, 40, 200, 100)]
    [InlineData(1, 1, 1, 1, 1, 1, -10, -20, 100, 50, 1060, 1860, 200, 100)]
    [InlineData(.5, .5, .5, .5, .5, .5, 0, 0, 100, 50, 540, 950, 200, 100)]
    [InlineData(0, 0, 1, 1, .5, .5, 0, 0, 0, 0, 0, 0, 1280, 2000)]
    [InlineData(0, 1, 1, 1, 0, 1, 20, 0, -40, 100, 40, 1800, 1200, 200)]
    public void PlacesByAnchorsAndPivot(
        float left,
        float bottom,
        float right,
        float top,
        float pivotX,
        float pivotY,
        float x,
        float y,
        float width,
        float height,
        float screenX,
        float screenY,
        float screenWidth,
        float screenHeight
    )
    {
        // In the last row the anchors span the upper edge: 640 units less 40 give a width of 600
        // that starts 20 from the left, and the height of 100 hangs down from 1000 to 900.
        // Doubled, that is 40, 1800, 1200 and 200.
        var placed = Make(
            new Rectangle
            {
                AnchorMin = new(left, bottom),
                AnchorMax = new(right, top),
                Pivot = new(pivotX, pivotY),
                AnchoredPosition = new(x, y),
                SizeOffset = new(width, height),
            }
        );

        Assert.Equal(new Bounds(screenX, screenY, screenWidth, screenHeight), placed.WorldBounds);
    }

    [Fact]
    public void FollowsTheScreenAndWhatIsAboveAsSoonAsSomebodyAsks()
    {
        var panel = Make(new Rectangle()).Fill(new Margins(20));
        var corner = new GameObject("corner", panel.GameObject).Add<Rectangle>();
        corner.Place(Vector2.One, Vector2.Zero, new(10));
        Assert.Equal(new Vector2(1240, 1960), corner.Transform.Position);

        panel.Fill(new Margins(40));
        Assert.Equal(new Vector2(1200, 1920), corner.Transform.Position);

        // The width of 640 now gives one pixel a unit and a canvas of 640 by 500 units, so margins
        // of 40 on both sides leave 560 by 420.
        world.Renderer.ScreenSize = new Vector2(640, 500);
        Assert.Equal(new Vector2(560, 420), panel.Size + new Vector2(0, 0));
    }

    [Fact]
    public void KeepsItsPlaceOnTheScreenWhenMovedToAnotherParent()
    {
        var left = Make(new Rectangle()).Place(Vector2.Zero, new(10), new(100));
        var right = Make(new Rectangle()).Place(Vector2.One, new(-10), new(100));
        var moved = new GameObject("moved", left.GameObject).Add<Rectangle>().Fill();
        // The new parent has to differ in size: a rectangle that went on filling its parent with
        // the same offsets would grow from 100 to 300 units.
        right.Size = new(300);
        var (before, size) = (moved.Transform.Position, moved.Size);

        moved.GameObject.SetParent(right.GameObject);

        Assert.Equal((before, size), (moved.Transform.Position, moved.Size));
        moved.Transform.LocalPosition += new Vector2(5, 0);
        Assert.Equal(before + new Vector2(10, 0), moved.Transform.Position);
    }

    private Rectangle Make(Rectangle rectangle)
    {
        new GameObject("part", canvas.GameObject).Add(rectangle);
        return rectangle;
    }
}
