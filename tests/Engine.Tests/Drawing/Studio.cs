/*
 * Gives the drawing tests a world with one camera and a surface in memory to draw on. A test adds
 * sprites with Show, changes them, and calls ColorsAt, which draws the current state and names the
 * colours it finds, so no separate Draw is needed. Plain and FourColors make test pictures at one
 * pixel to the unit. The owner must dispose of the studio, which closes the world.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Tests.Drawing;

/// <summary>A small world in front of a camera: ten by ten units on 100 by 100 pixels, 0, 0 in the middle.</summary>
public sealed class Studio : IDisposable
{
    public static readonly SKColorF Red = SKColors.Red;
    public static readonly SKColorF Blue = SKColors.Blue;
    /// <summary>
    /// Lime is the full green, #ff00ff00, that Name calls "green"; SKColors.Green is darker.
    /// </summary>
    public static readonly SKColorF Green = SKColors.Lime;
    public static readonly SKColorF White = SKColors.White;
    public static readonly SKColorF Black = SKColors.Black;

    private readonly SKSurface surface = SKSurface.Create(new SKImageInfo(100, 100));

    public Studio()
    {
        // Comes before the camera: objects are created without being told their world, and this is
        // the one they join.
        World = new World();
        // Must match the surface and the size given in Draw, or the 10 pixels to the unit in
        // ColorsAt no longer hold.
        World.Renderer.ScreenSize = new Vector2(100, 100);
        Camera = new GameObject("camera").Add<Camera>();
        Camera.background = Black;
    }

    public World World { get; }
    public Camera Camera { get; }

    public static Sprite Plain(SKColorF color, int width = 2, int height = 2) =>
        new(Picture.Paint(width, height, canvas => canvas.Clear(color)), 1);

    /// <summary>Four by two units: red on the left and blue on the right, white below and black above the middle.</summary>
    public static Sprite FourColors() =>
        new(
            Picture.Paint(
                4,
                4,
                canvas =>
                {
                    // The canvas counts y downward, so y = 2 starts the lower half. The quarters
                    // become red and blue above, white and green below, each 2 by 2.
                    canvas.Clear(SKColors.Red);
                    using var paint = new SKPaint();
                    paint.Color = SKColors.Blue;
                    canvas.DrawRect(2, 0, 2, 2, paint);
                    paint.Color = SKColors.White;
                    canvas.DrawRect(0, 2, 2, 2, paint);
                    paint.Color = SKColors.Lime;
                    canvas.DrawRect(2, 2, 2, 2, paint);
                }
            ),
            1
        );

    public SpriteRenderer Show(Sprite sprite, Vector2 position = default, GameObject? parent = null)
    {
        var shown = new GameObject("sprite", parent).Add<SpriteRenderer>();
        shown.sprite = sprite;
        shown.Transform.Position = position;
        return shown;
    }

    public void Draw() => World.Renderer.Draw(surface.Canvas, 100, 100);

    /// <summary>Draws, and reads the colours at points of the world.</summary>
    public string ColorsAt(params ReadOnlySpan<Vector2> points)
    {
        Draw();
        using var image = surface.Snapshot();
        using var pixels = SKBitmap.FromImage(image);
        var names = new List<string>();
        // Ten pixels to the unit from the middle, with y turned over: (0, 1) is read at pixel (50,
        // 40). Points must stay inside the view; x = 5 would already be pixel 100, one too far.
        foreach (var point in points)
            names.Add(Name(pixels.GetPixel((int)(50 + 10 * point.X), (int)(50 - 10 * point.Y))));
        return string.Join(" ", names);
    }

    public void Dispose()
    {
        World.Close();
        surface.Dispose();
    }

    /// <summary>
    /// Mixed colours come back as #aarrggbb, which the tests of tints and fading compare as they
    /// are.
    /// </summary>
    private static string Name(SKColor color) =>
        color.ToString() switch
        {
            "#ffff0000" => "red",
            "#ff0000ff" => "blue",
            "#ff00ff00" => "green",
            "#ffffffff" => "white",
            "#ff000000" => "black",
            var other => other,
        };
}
