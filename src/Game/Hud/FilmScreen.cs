using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>Shows a film all over the window, where a scene may have only a part of it.</summary>
public sealed class FilmScreen : Drawable, ISurroundings
{
    /// <summary>In seconds.</summary>
    private const float Fading = 0.35f;

    private static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear);

    private readonly SKPaint paint = new();
    private ISurroundings? before;

    /// <summary>How much of it is seen around the scene, from 0 to 1. It waits there until the film begins.</summary>
    private float sides;
    private float opacity = 1;
    private bool isLeaving;

    public required VideoPlayer Film { get; init; }

    /// <summary>It has faded away.</summary>
    public bool IsGone => opacity <= 0;

    protected override bool IsInPixels => true;

    /// <summary>Makes room for what lies behind it.</summary>
    public void Leave() => isLeaving = true;

    public void Draw(SKCanvas canvas, float strength)
    {
        if (Film.Picture?.Image is not { } picture || strength <= 0)
            return;
        var window = World.Screen.Window;
        float scale = MathF.Max(
            (float)window.Width / picture.Width,
            (float)window.Height / picture.Height
        );
        var place = SKRect.Create(picture.Width * scale, picture.Height * scale);
        place.Offset((window.Width - place.Width) / 2, (window.Height - place.Height) / 2);
        paint.ColorF = new(1, 1, 1, strength);
        canvas.DrawImage(picture, place, Smooth, paint);
    }

    void ISurroundings.Draw(SKCanvas canvas)
    {
        before?.Draw(canvas);
        canvas.Save();
        canvas.ClipRect(World.Screen.SceneArea, SKClipOperation.Difference);
        Draw(canvas, opacity * sides);
        canvas.Restore();
    }

    protected override void Draw(SKCanvas canvas)
    {
        var scene = World.Screen.SceneArea;
        canvas.Translate(-scene.Left, -scene.Top);
        Draw(canvas, opacity);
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
            opacity = MathF.Max(0, opacity - step);
    }
}
