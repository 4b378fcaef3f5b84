using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Platform;

/// <summary>The part of the display that the game has.</summary>
public sealed class Screen(Renderer renderer)
{
    /// <summary>What is around the scenes as long as nobody draws there.</summary>
    internal static readonly SKColor Darkness = new(0xFF120E2B);

    /// <summary>In pixels.</summary>
    public Vector2 Size => renderer.ScreenSize;

    /// <summary>The part without notches and round corners, in pixels. The window leaves those out: it is all of it.</summary>
    public Bounds SafeArea => new(default, Size);

    /// <summary>The game turns; whoever owns the window gives it the new shape at once.</summary>
    public event Action? Turned;

    /// <summary>The shape that the running scene wants. A change shows in <see cref="Size"/> before the call returns.</summary>
    public ScreenOrientation Orientation
    {
        get;
        set
        {
            PictureOrientation = value;
            if (field == value)
                return;
            field = value;
            renderer.ScreenSize = new Vector2(Size.Y, Size.X);
            Turned?.Invoke();
        }
    }

    /// <summary>What suits the window as it is.</summary>
    public ScreenOrientation WindowOrientation => View.OrientationOf(Window);

    /// <summary>All of the window, in pixels.</summary>
    public SKSizeI Window { get; private set; }

    /// <summary>The part of the window that scenes have, from its upper left corner.</summary>
    public SKRectI SceneArea => View.Area;

    /// <summary>The part of the window that upright scenes have, from its upper left corner.</summary>
    public SKRectI UprightArea =>
        View.Within(0, 0, Window.Width, Window.Height, ScreenOrientation.Portrait).Area;

    /// <summary>How much of that the running scene has, in screen points. All of the screen, where there is no window.</summary>
    internal Bounds UprightPart
    {
        get
        {
            if (Window.IsEmpty)
                return SafeArea;
            var (scene, part) = (SceneArea, SKRectI.Intersect(SceneArea, UprightArea));
            return new(
                new(part.Left - scene.Left, scene.Bottom - part.Bottom),
                new(part.Right - scene.Left, scene.Bottom - part.Top)
            );
        }
    }

    /// <summary>What a wide scene has more than an upright one. Nothing in a window where none can lie on its side.</summary>
    public SKRectI BesideArea
    {
        get
        {
            if (WindowOrientation != ScreenOrientation.Landscape)
                return SKRectI.Empty;
            var wide = View.Within(0, 0, Window.Width, Window.Height, ScreenOrientation.Landscape);
            return wide.Area with { Right = UprightArea.Left };
        }
    }

    /// <summary>What the window shows around its scenes where it has another shape than they.</summary>
    public ISurroundings? Surroundings { get; set; }

    internal View View { get; private set; }

    /// <summary>All that the display can show, in pixels. Without a display nothing is too large.</summary>
    public Vector2 DisplaySize { get; set; } = new(float.PositiveInfinity);

    /// <summary>From now on, <see cref="DetailOf"/> gives others, but for the paths of which this is true.</summary>
    internal event Action<Func<string, bool>>? DetailChanged;

    /// <summary>What pictures are read for: the running scene, or one that loads beside it.</summary>
    public ScreenOrientation PictureOrientation
    {
        get;
        internal set
        {
            if (field == value)
                return;
            field = value;
            DetailChanged?.Invoke(IsSeenBeside);
        }
    }

    /// <summary>
    /// The folders of what stands on stages, and of its music. A wide window shows it beside upright scenes too, and as large as in wide ones.
    /// </summary>
    public IReadOnlyList<string> StageFolders { get; set; } = [];

    /// <summary>
    /// How much of a picture's width and height is worth reading. Pictures are made for a view whose shorter side has 1080
    /// pixels. Most displays have no room for that, and there the rest would only cost time and memory.
    /// </summary>
    internal float DetailOf(string path)
    {
        var (shorter, longer) = (DisplaySize.X, DisplaySize.Y);
        bool isBeside = IsSeenBeside(path);
        if (PictureOrientation == ScreenOrientation.Landscape || isBeside)
            (shorter, longer) = (longer, shorter);
        float detail = MathF.Min(1, MathF.Min(shorter, longer * 9 / 16) / 1080);
        return isBeside && !HasCard
            ? MathF.Min(detail, SparseView.MostHeight(BesideArea) / 1080)
            : detail;
    }

    /// <summary>Whether a graphics card draws. The processor needs long for what moves on all of a large window.</summary>
    public bool HasCard { get; set; } = true;

    /// <summary>Whether the window fills its display; what the game wants here, it gets with the next frame.</summary>
    public bool IsFullScreen { get; set; }

    /// <summary>Whether keys come to the window. Not while the player types in another one.</summary>
    public bool HasFocus { get; set; } = true;

    /// <summary>How many pictures a second the display can show.</summary>
    public float RefreshRate { get; set; } = 60;

    /// <summary>How many frames a second the game wants; never more than the display shows.</summary>
    public float FrameRate { get; set; } = float.PositiveInfinity;

    /// <summary>To be called by whoever owns the window when it has changed.</summary>
    internal void Fit(SKSizeI window, View view)
    {
        var before = WindowOrientation;
        (Window, View) = (window, view);
        renderer.ScreenSize = new Vector2(view.Width, view.Height);
        if (WindowOrientation != before)
            DetailChanged?.Invoke(static _ => false);
    }

    private bool IsSeenBeside(string path) =>
        WindowOrientation == ScreenOrientation.Landscape
        && StageFolders.Any(folder => path.StartsWith(folder, StringComparison.Ordinal));

    /// <summary>Draws all of the window.</summary>
    internal void Draw(SKCanvas canvas)
    {
        canvas.Clear(Darkness);
        int depth = canvas.Save();
        try
        {
            canvas.Translate(View.Left, View.Top);
            canvas.ClipRect(new SKRect(0, 0, View.Width, View.Height));
            renderer.Draw(canvas, View.Width, View.Height);
        }
        finally
        {
            canvas.RestoreToCount(depth);
        }
        Surroundings?.Draw(canvas);
    }
}
