/*
 * Checks how one sprite lands on the screen: which way round, on which pivot, in which tint and
 * with which picture. The sprites are made at one pixel to the unit, so a colour read at a world
 * point tells directly which part of the picture lies there.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Engine.Tests.Drawing;

public sealed class SpriteRendererTests : IDisposable
{
    /// <summary>
    /// Upper left, upper right, lower left, lower right: the order of the colours in the strings
    /// below.
    /// </summary>
    private static readonly Vector2[] Corners = [new(-1, 1), new(1, 1), new(-1, -1), new(1, -1)];
    private readonly Studio studio = new();

    public void Dispose() => studio.Dispose();

    [Theory]
    [InlineData(false, false, 0, 1, 1, "red blue white green")]
    [InlineData(true, false, 0, 1, 1, "blue red green white")]
    [InlineData(false, true, 0, 1, 1, "white green red blue")]
    [InlineData(false, false, 90, 1, 1, "blue green red white")]
    [InlineData(false, false, 0, -1, 1, "blue red green white")]
    [InlineData(false, false, 0, 1, 1.5f, "red blue white green")]
    [InlineData(true, false, 90, 1, 1, "red white blue green")]
    public void ShowsItTheRightWayRound(
        bool flipX,
        bool flipY,
        float rotation,
        float scaleX,
        float scaleY,
        string colors
    )
    {
        var shown = studio.Show(Studio.FourColors());
        (shown.flipX, shown.flipY) = (flipX, flipY);
        // Turns counterclockwise, after the flip. In the last case the flip gives "blue red green
        // white", and the turn by 90 makes that "red white blue green".
        shown.Transform.LocalRotation = rotation;
        shown.Transform.LocalScale = new Vector2(scaleX, scaleY);
        Assert.Equal(colors, studio.ColorsAt(Corners));
    }

    [Fact]
    public void StandsOnItsPivot()
    {
        var picture = Studio.FourColors().Picture;
        // Bounds count from the picture's lower edge, so this is its white quarter. With the pivot
        // in the corner it covers 0 to 2 both ways, and only (1, 1) is white.
        var lowerLeft = new Sprite(picture, new Bounds(0, 0, 2, 2), new Vector2(0, 0), 1);
        var shown = studio.Show(lowerLeft);
        Assert.Equal(
            "black black black white",
            studio.ColorsAt([new(-1, 1), new(1, -1), new(-1, -1), new(1, 1)])
        );
        Assert.Equal(new Bounds(0, 0, 2, 2), shown.WorldBounds);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void TintsAndFades(float stretch)
    {
        var shown = studio.Show(Studio.Plain(Studio.White));
        shown.Transform.LocalScale = new Vector2(1, stretch);
        // White times the tint at half strength over black gives 0.5, 0.25 and 0, or 80, 40 and 00
        // in hexadecimal.
        shown.color = new SKColorF(1, 0.5f, 0, 0.5f);
        Assert.Equal("#ff804000", studio.ColorsAt(default(Vector2)));
    }

    [Fact]
    public void FollowsItsPicture()
    {
        var shown = studio.Show(Studio.Plain(Studio.Red));
        // Only the image inside the picture changes; the sprite stays the same object, so the
        // renderer must not hold on to the old image.
        shown.sprite!.Picture.Image = Studio.Plain(Studio.Blue).Picture.Image;
        Assert.Equal("blue", studio.ColorsAt(default(Vector2)));
        shown.sprite = null;
        Assert.Equal("black", studio.ColorsAt(default(Vector2)));
    }
}
