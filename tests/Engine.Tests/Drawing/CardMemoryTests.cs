/*
 * Checks that pictures look the same after they have moved to the graphics card's memory. Bring
 * takes a picture there and Show draws it and reads the pixels back, so a test can compare both
 * states. Without OpenGL the constructor skips the test, which is why the tests may take the
 * window as present.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Tests.Platform;
using SkiaSharp;

namespace Lanternfall.Engine.Tests.Drawing;

/// <summary>With OpenGL, but without a display.</summary>
public sealed class CardMemoryTests : IDisposable
{
    /// <summary>
    /// Neither side can be halved for long without a remainder: 301 is odd, and 202 becomes 101.
    /// </summary>
    private const int Width = 301;
    private const int Height = 202;

    private readonly OpenGlCanvas? window;

    public CardMemoryTests()
    {
        if (HiddenScreen.IsThere)
            window = OpenGlCanvas.TryOpen("");
        if (window == null)
            Assert.Skip("There is no OpenGL here.");
    }

    public void Dispose() => window?.Dispose();

    [Theory]
    [InlineData(1)]
    [InlineData(0.5f)]
    [InlineData(0.15f)]
    public void PicturesLookTheSameOnTheCard(float scale)
    {
        var picture = Paint();
        var before = Show(picture, scale);
        Bring(picture);
        Assert.True(picture.Image.IsTextureBacked);
        Assert.Equal(before, Show(picture, scale));
    }

    [Fact]
    public void APictureCanChangeOnItsWay()
    {
        var picture = Paint();
        window!.Memory.Expect(picture);
        // The change comes after the picture was announced and before the step that hands pictures
        // over, which bringing a second one sets off. What was on its way must not replace the
        // cleared picture.
        picture.Clear();
        Bring(Paint());
        Assert.Equal(1, picture.Width);
        Assert.False(picture.Image.IsTextureBacked);
    }

    /// <summary>Of strong colours, clear in parts, and without any order that halving would keep by chance.</summary>
    private static Picture Paint() =>
        Picture.Paint(
            Width,
            Height,
            canvas =>
            {
                // The fixed seed gives the same noise on each call, so pictures can be compared
                // between runs.
                using var noise = SKShader.CreatePerlinNoiseTurbulence(0.3f, 0.2f, 3, 1);
                using var paint = new SKPaint { Shader = noise };
                canvas.DrawRect(10, 0, Width, Height, paint);
            }
        );

    private void Bring(Picture picture)
    {
        window!.Memory.Expect(picture);
        // Blocks until a crossing is reported; only then does Step have something to take over.
        window.Memory.Crossings.Wait(TestContext.Current.CancellationToken);
        window.Memory.Step();
    }

    private SKColor[] Show(Picture picture, float scale)
    {
        var canvas = window!.Begin(Width, Height);
        // Shows through the clear parts, so that differences in transparency count too.
        canvas.Clear(SKColors.SteelBlue);
        canvas.Save();
        canvas.Scale(scale);
        canvas.DrawImage(picture.Image, 0, 0, Sampling.Shrunk);
        canvas.Restore();
        using var shown = new SKBitmap(Width, Height);
        using var all = canvas.Surface!.Snapshot();
        all.ReadPixels(shown.PeekPixels(), 0, 0);
        return shown.Pixels;
    }
}
