/*
 * Checks what the renderer puts on the screen and in which order: sprites by layer, order and
 * tree, cameras by their own order, and screen-space objects on top. Scenes are built in the
 * studio and read back as colours; tests that need another size or offset draw onto a canvas of
 * their own. The private drawables at the end stand for special cases, such as one that throws,
 * one that is slow at first and one that works in pixels. Other tests set limits on the work, time
 * and memory that drawing may take.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Tests.Drawing;

public sealed class RendererTests : IDisposable
{
    /// <summary>
    /// Typed, because a bare default as the only argument would be taken for an empty span of
    /// points.
    /// </summary>
    private static readonly Vector2 Middle = default;
    private readonly Studio studio = new();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void DrawsByLayerThenOrderThenPlaceInTheTree()
    {
        var parent = new GameObject("parent");
        var red = studio.Show(Studio.Plain(Studio.Red), parent: parent);
        var blue = studio.Show(Studio.Plain(Studio.Blue));
        Assert.Equal("blue", studio.ColorsAt(Middle));

        // An index past the last sibling puts the parent last, so its child red now comes after
        // blue. Each step below then lets a stronger rule overturn the one before: order beats the
        // tree, layer beats order.
        parent.SiblingIndex = 99;
        Assert.Equal("red", studio.ColorsAt(Middle));

        blue.sortingOrder = 1;
        Assert.Equal("blue", studio.ColorsAt(Middle));

        red.sortingLayer = 1;
        Assert.Equal("red", studio.ColorsAt(Middle));

        red.GameObject.Destroy();
        Assert.Equal("blue", studio.ColorsAt(Middle));
    }

    [Fact]
    public void ShowsEachCameraItsLayers()
    {
        studio.Camera.layerMask = Layers.Mask("Default");
        var stage = studio.Show(Studio.Plain(Studio.Red));
        stage.GameObject.Layer = Layers.Named("Map");
        Assert.Equal("black", studio.ColorsAt(Middle));

        var stageCamera = new GameObject("stage camera").Add<Camera>();
        stageCamera.layerMask = Layers.Mask("Map");
        // The view is now so small that the sprite, 2 by 2 units, fills the whole screen. That is
        // why the point (4, 4), which the studio's camera would show as empty, is red too.
        stageCamera.size = 0.5f;
        Assert.Equal("red red", studio.ColorsAt(Middle, new(4, 4)));

        // Now the stage camera draws first, and the black background of the studio's camera covers
        // it.
        stageCamera.order = -1;
        Assert.Equal("black", studio.ColorsAt(Middle));
    }

    [Fact]
    public void DrawsWhatIsNewBehindACurtainBitByBitBeforeItOpens()
    {
        // The list is built at once; a lazy query would create new objects each time it is read.
        var newcomers = Enumerable
            .Range(0, 3)
            .Select(_ => new GameObject("slow").Add<SlowAtFirst>())
            .ToList();
        var (world, opening) = (studio.World, studio.Camera);
        Run();
        Assert.Equal([1, 1, 1], newcomers.Select(one => one.Times));

        newcomers = [.. newcomers.Select(one => new GameObject("late").Add<SlowAtFirst>())];
        var curtain = studio.Show(Studio.Plain(Studio.Blue));
        curtain.sortingOrder = 1;
        world.Renderer.Curtain = curtain;
        var rehearsal = opening.StartRoutine(world.Renderer.Rehearse());
        Run();
        // Behind the curtain the 10 ms of the first newcomer use up what one frame spends on
        // rehearsing, so the others wait. Without a curtain, above, all three were drawn in the
        // same frame.
        Assert.Equal([1, 0, 0], newcomers.Select(one => one.Times));
        while (!rehearsal.IsDone)
            Run();
        Assert.DoesNotContain(0, newcomers.Select(one => one.Times));

        void Run() => world.RunFrame(0.1, studio.Draw);
    }

    /// <summary>It is only copied until its next picture is due.</summary>
    [Theory]
    [InlineData(true, 1000, "blue blue")]
    [InlineData(false, 1000, "red blue")]
    [InlineData(false, 100, "blue blue")]
    public void DrawsLargeSceneryLessOftenWithoutACard(bool hasCard, int width, string expected)
    {
        studio.World.Screen.HasCard = hasCard;
        studio.Camera.isScenery = true;
        using var window = new SKBitmap(width, width);
        using var canvas = new SKCanvas(window);
        var sprite = studio.Show(Studio.Plain(Studio.Red));
        // This draw makes the red picture that may be copied later. With a card, or at 100 pixels,
        // the next draw already shows blue. At 1000 pixels without a card it still shows red, and
        // blue comes only after 0.1 of time has passed.
        studio.World.Renderer.Draw(canvas, width, width);
        sprite.sprite = Studio.Plain(Studio.Blue);
        var seen = new List<string>();
        for (int i = 0; i < 2; i++)
        {
            studio.World.Renderer.Draw(canvas, width, width);
            seen.Add(window.GetPixel(width / 2, width / 2) == SKColors.Red ? "red" : "blue");
            studio.World.RunFrame(0.1);
        }
        Assert.Equal(expected, string.Join(" ", seen));
    }

    /// <summary>A file can bring any number of large pictures.</summary>
    [Fact]
    public void CoversAViewOnlySoOften()
    {
        var red = Studio.Plain(Studio.Red, 10, 10);
        for (int i = 0; i < 400; i++)
            studio.Show(red);
        // By its order blue would be on top. But each red sprite covers the whole view of ten by
        // ten, and 400 of them use up what may be covered before blue's turn comes.
        studio.Show(Studio.Plain(Studio.Blue)).sortingOrder = 1;
        Assert.Equal("red", studio.ColorsAt(Middle));
    }

    [Fact]
    public void DrawsTheScreenOverTheCameras()
    {
        var overlay = new GameObject("overlay");
        overlay.Add<Overlay>();
        // Under the overlay, units are pixels from the lower left corner: this sprite fills pixels
        // 0 to 20, which is -5 to -3 in the world. At (-4, -4) it hides blue, although blue
        // reaches to -4.5 and has the higher order.
        studio.Show(Studio.Plain(Studio.Red, 20, 20), new Vector2(10, 10), overlay);
        studio.Show(Studio.Plain(Studio.Blue, 9, 9)).sortingOrder = 5;
        Assert.Equal("red blue", studio.ColorsAt(new(-4, -4), Middle));
    }

    [Fact]
    public void HidesWhatMasksSay()
    {
        var mask = new GameObject("mask").Add<SpriteMask>();
        mask.size = new Vector2(4, 10);
        // The mask reaches from x = -4 to 0, so of the two points only the left one is inside.
        // Once it is destroyed, nothing is inside a mask and VisibleOutside shows the whole
        // sprite.
        mask.Transform.Position = new Vector2(-2, 0);
        var shown = studio.Show(Studio.Plain(Studio.Red, 10, 10));
        shown.maskInteraction = MaskInteraction.VisibleInside;
        Assert.Equal("red black", studio.ColorsAt(new(-2, 0), new(2, 0)));

        shown.maskInteraction = MaskInteraction.VisibleOutside;
        Assert.Equal("black red", studio.ColorsAt(new(-2, 0), new(2, 0)));

        mask.GameObject.Destroy();
        Assert.Equal("red red", studio.ColorsAt(new(-2, 0), new(2, 0)));
    }

    [Fact]
    public void TakesPicturesOfTheScreenAndOfOneCamera()
    {
        studio.Show(Studio.Plain(Studio.Red));
        var other = new GameObject("other camera").Add<Camera>();
        // This camera sees no layer but paints its blue background over the full screen, which
        // hides red in the picture of the screen and must not do so in that of the studio's
        // camera.
        other.background = Studio.Blue;
        other.layerMask = 0;
        var screen = Picture.Read(studio.World.Renderer.Capture().ToPng())!;
        Assert.Equal(Studio.Blue, screen.PixelAt(50, 50));
        Assert.Equal(Studio.Red, studio.World.Renderer.Capture(studio.Camera).PixelAt(50, 50));
    }

    [Fact]
    public void CountsPixelsFromWhereTheWindowShowsTheScreen()
    {
        new GameObject("corner").Add<Corner>().Transform.Position = new Vector2(3, 3);
        var window = Picture.Paint(
            100,
            100,
            canvas =>
            {
                canvas.Translate(20, 30);
                studio.World.Renderer.Draw(canvas, 50, 50);
            }
        );
        // The canvas counts rows from the top and PixelAt from the bottom, so row 30 is 100 - 1 -
        // 30. The point lies exactly at the window's offset: in pixels, the position (3, 3) of the
        // object does not count.
        Assert.Equal(Studio.Red, window.PixelAt(20, 100 - 1 - 30));
        Assert.Equal(Studio.Black, window.PixelAt(21, 100 - 1 - 31));
    }

    [Fact]
    public void GoesOnAfterADrawableThatFails()
    {
        // Made first, so it is drawn before the sprite. It squeezes the canvas to nothing and then
        // throws; red can appear only if the canvas is put back as well as the exception caught.
        new GameObject("broken").Add<Broken>();
        studio.Show(Studio.Plain(Studio.Red));
        Assert.Equal("red", studio.ColorsAt(Middle));
    }

    [Fact]
    public void AllocatesNothingInASteadyFrame()
    {
        var sprite = Studio.FourColors();
        var shown = new List<SpriteRenderer>();
        for (int i = 0; i < 100; i++)
            shown.Add(studio.Show(sprite, new Vector2(i % 10 - 5, i / 10 - 5)));
        // A flip, a scale and a tint, so that more than the plain way of drawing is measured.
        shown[7].flipX = true;
        shown[9].Transform.LocalScale = new Vector2(1, 2);
        shown[9].color = Studio.Red;
        long allocated = 0;
        for (int frame = 0; frame < 10; frame++)
        {
            foreach (var one in shown)
                one.Transform.Move(new Vector2(0.01f, 0));
            // Taken after the moves, so only the drawing counts. Each round overwrites the result
            // and the last of ten decides, which leaves the earlier ones to fill buffers that are
            // used again.
            long before = GC.GetAllocatedBytesForCurrentThread();
            studio.Draw();
            allocated = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Assert.Equal(0, allocated);
    }

    private sealed class Overlay : Component, IScreenSpace
    {
        public bool IsOnScreen => true;
    }

    private sealed class Corner : Drawable
    {
        protected internal override bool IsInPixels => true;

        protected internal override void Draw(SKCanvas canvas) =>
            canvas.DrawPoint(0, 0, SKColors.Red);
    }

    private sealed class Broken : Drawable
    {
        protected internal override void Draw(SKCanvas canvas)
        {
            canvas.Scale(0);
            throw new InvalidOperationException("broken on purpose");
        }
    }

    /// <summary>Takes a whole frame when it is first drawn.</summary>
    private sealed class SlowAtFirst : Drawable
    {
        public int Times { get; private set; }

        protected internal override void Draw(SKCanvas canvas)
        {
            if (Times++ == 0)
                Thread.Sleep(10);
        }
    }
}
