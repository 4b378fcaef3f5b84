using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>Shows a film all over the window, where a scene may have only a part of it.</summary>
public sealed class FilmScreen : Drawable, ISurroundings
{
    /// <summary>In seconds.</summary>
    private const float Fading = 0.35f;

    /// <summary>How much larger than the window it may be from top to bottom, where its title and its people are.</summary>
    private const float LargestCut = 1.06f;

    /// <summary>How much of the film, in its pixels, gives the light beside it.</summary>
    private const float Edge = 2;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    /// <summary>In pixels of the window: nothing of the film is made out in its light.</summary>
    private const float Softness = 90;

    private readonly SKPaint paint = new();
    private readonly SKPaint glow = new() { ImageFilter = SKImageFilter.CreateBlur(0, Softness) };
    private ISurroundings? before;

    /// <summary>How much of it is seen around the scene, from 0 to 1. It waits there until the film begins.</summary>
    private float sides;
    private bool isLeaving;

    public required VideoPlayer Film { get; init; }

    public float Opacity { get; private set; } = 1;

    /// <summary>It has faded away.</summary>
    public bool IsGone => Opacity <= 0;

    protected override bool IsInPixels => true;

    /// <summary>Makes room for what lies behind it.</summary>
    public void Leave() => isLeaving = true;

    public void Draw(SKCanvas canvas, float strength)
    {
        if (Film.Picture?.Image is not { } picture || strength <= 0)
            return;
        var window = World.Screen.Window;
        float high = (float)window.Height / picture.Height;
        float scale = Math.Clamp((float)window.Width / picture.Width, high, high * LargestCut);
        var place = SKRect.Create(picture.Width * scale, picture.Height * scale);
        place.Offset((window.Width - place.Width) / 2, (window.Height - place.Height) / 2);
        paint.ColorF = new(1, 1, 1, strength);
        canvas.DrawImage(picture, place, Smooth, paint);
        if (place.Left <= 0)
            return;
        DrawBeside(canvas, picture, place, place.Left, 0, strength);
        DrawBeside(canvas, picture, place, place.Right, window.Width, strength);
    }

    /// <summary>In a window that is still wider, only its light goes on, and is lost in the night.</summary>
    /// <param name="from">An edge of the film.</param>
    /// <param name="to">The edge of the window there.</param>
    private void DrawBeside(
        SKCanvas canvas,
        SKImage picture,
        SKRect film,
        float from,
        float to,
        float strength
    )
    {
        var side = new SKRect(from, film.Top, to, film.Bottom).Standardized;
        float edge = from > film.Left ? picture.Width - Edge : 0;
        var light = SKRect.Create(edge, 0, Edge, picture.Height);
        glow.ColorF = paint.ColorF;
        canvas.Save();
        canvas.ClipRect(side);
        // Larger than what is seen of it, since it fades at its edges.
        canvas.DrawImage(picture, light, SKRect.Inflate(side, Softness, Softness), Smooth, glow);
        canvas.Restore();
        using var dusk = new SKPaint();
        dusk.Shader = SKShader.CreateLinearGradient(
            new(from, 0),
            new(to, 0),
            [Palette.Night0.WithAlpha(0), Palette.Night0.WithAlpha((byte)(255 * strength))],
            SKShaderTileMode.Clamp
        );
        canvas.DrawRect(side, dusk);
    }

    void ISurroundings.Draw(SKCanvas canvas)
    {
        before?.Draw(canvas);
        canvas.Save();
        canvas.ClipRect(World.Screen.SceneArea, SKClipOperation.Difference);
        Draw(canvas, Opacity * sides);
        canvas.Restore();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var scene = World.Screen.SceneArea;
        canvas.Translate(-scene.Left, -scene.Top);
        Draw(canvas, Opacity);
    }

    protected override void OnEnabled() =>
        (before, World.Screen.Surroundings) = (World.Screen.Surroundings, this);

    protected override void OnDisabled() => World.Screen.Surroundings = before;

    protected override void OnFrame()
    {
        float step = Clock.UnscaledFrameTime / Fading;
        if (Film.IsPlaying)
            sides = MathF.Min(1, sides + step);
        if (isLeaving)
            Opacity = MathF.Max(0, Opacity - step);
    }
}
