using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Draws the world as its cameras see it, and over that what lies on the screen itself.</summary>
public sealed class Renderer
{
    /// <summary>
    /// How often all that lies in one view may cover it. The fullest scenes of the game do so eleven times; a file could bring
    /// thousands of large pictures.
    /// </summary>
    private const float MostCover = 300;

    /// <summary>In seconds.</summary>
    private const double LongestRehearsal = 3;

    private readonly World world;
    private readonly List<Camera> cameras = [];
    private readonly ScreenPasses passes = new();
    private readonly Rehearsal rehearsal = new();
    private readonly Painter painter;
    private readonly Action<Drawable> drawOne;

    internal Renderer(World world)
    {
        this.world = world;
        Order = new DrawOrder(world);
        painter = new Painter(Masks);
        drawOne = painter.Draw;
    }

    /// <summary>
    /// In pixels. Whoever owns the window sets it as soon as it is known, so that layout and cameras have it before the
    /// first frame is drawn.
    /// </summary>
    public Vector2 ScreenSize
    {
        get;
        set
        {
            if (field == value)
                return;
            field = value;
            world.Layout.FollowCameras();
        }
    } = new(720, 1280);

    /// <summary>Which part of all particles comes out: less for slow machines.</summary>
    public float ParticleShare { get; set; } = 1;

    /// <summary>Covers all of the screen: nothing that lies before it in the order is seen. None while there is no such thing.</summary>
    public Drawable? Curtain { get; set; }

    /// <summary>None where the processor draws.</summary>
    internal CardMemory? Card { get; set; }
    internal DrawOrder Order { get; }
    internal MaskList Masks { get; } = new();

    private Matrix3x2 ScreenToCanvas => new(1, 0, 0, -1, 0, ScreenSize.Y);

    /// <summary>Pictures are on their way to the graphics card.</summary>
    public bool IsBringing => Card is { Crossings.IsCompleted: false };

    /// <summary>Whether anything within these bounds is seen of what lies on the screen.</summary>
    internal bool IsOnScreen(in Bounds? bounds) =>
        bounds is not { } known || new Bounds(default, ScreenSize).Overlaps(known);

    /// <summary>Draws one frame.</summary>
    /// <param name="target">Its 0, 0 is the upper left corner of the picture, as Skia has it.</param>
    public void Draw(SKCanvas target, int width, int height)
    {
        ScreenSize = new Vector2(width, height);
        SortCameras();
        rehearsal.Begin(world.IsWatched ? Curtain : null);
        DrawViews(target, cameras);
        DrawAll(target, ScreenToCanvas, new Bounds(default, ScreenSize), layers: null);
        rehearsal.End();
    }

    /// <summary>
    /// A routine that is done when all that is behind the curtain has been drawn once, so that it can open. Where something new
    /// comes all the time, it opens nevertheless.
    /// </summary>
    public IEnumerator Rehearse()
    {
        if (!world.IsWatched || Curtain == null)
            yield break;
        double latest = world.Clock.RealTime + LongestRehearsal;
        do yield return Wait.EndOfFrame;
        while (rehearsal.GoesOn && world.Clock.RealTime < latest);
    }

    /// <summary>Draws a part of the world that no camera shows on the screen.</summary>
    /// <param name="area">Where it is seen on the canvas.</param>
    /// <param name="middle">What lies in the middle of that.</param>
    /// <param name="height">How much of the world is seen from top to bottom.</param>
    public void DrawPlace(SKCanvas canvas, SKRect area, Vector2 middle, float height)
    {
        float scale = area.Height / height;
        var worldToCanvas =
            Matrix3x2.CreateTranslation(-middle)
            * Matrix3x2.CreateScale(scale, -scale)
            * Matrix3x2.CreateTranslation(area.MidX, area.MidY);
        canvas.Save();
        canvas.ClipRect(area);
        var seen = Bounds.Around(middle, new(area.Width / scale, height));
        DrawAll(canvas, worldToCanvas, seen, uint.MaxValue);
        canvas.Restore();
    }

    /// <summary>
    /// Brings a picture that the program has painted to the graphics card, where there is one. Otherwise the first frame that
    /// shows it has to.
    /// </summary>
    public void Bring(Picture picture) => Card?.Expect(picture);

    /// <summary>What the screen shows now, or what one camera alone would show on it.</summary>
    public Picture Capture(Camera? camera = null)
    {
        var (width, height) = ((int)ScreenSize.X, (int)ScreenSize.Y);
        return Picture.Paint(
            width,
            height,
            canvas =>
            {
                if (camera == null)
                    Draw(canvas, width, height);
                else
                    DrawViews(canvas, [camera]);
            }
        );
    }

    internal void Join(Camera camera) => cameras.Add(camera);

    internal void Leave(Camera camera) => cameras.Remove(camera);

    private void DrawViews(SKCanvas target, List<Camera> views)
    {
        bool hasPasses = false;
        foreach (var camera in views)
        {
            var materials = camera.Passes;
            if (materials.Count == 0)
            {
                DrawView(target, camera);
                continue;
            }
            hasPasses = true;
            DrawView(passes.Begin(target, ScreenSize), camera);
            passes.End(
                target,
                materials,
                SKRectI.Round(AreaOnCanvas(camera)),
                world.Clock.TimeInScene
            );
        }
        if (!hasPasses)
            passes.Release();
    }

    private SKRect AreaOnCanvas(Camera camera)
    {
        var area = camera.Area.Placed(ScreenToCanvas);
        return new(area.Min.X, area.Min.Y, area.Max.X, area.Max.Y);
    }

    private void DrawView(SKCanvas canvas, Camera camera)
    {
        var area = SKRectI.Round(AreaOnCanvas(camera));
        if (camera.isScenery && !world.Screen.HasCard && SparseView.ScaleOf(area) < 1)
            DrawSparsely(canvas, camera, area);
        else
            DrawWhole(canvas, camera);
    }

    private void DrawSparsely(SKCanvas canvas, Camera camera, SKRectI area) =>
        camera.ShowSparsely(canvas, area, small => DrawWhole(small, camera));

    private void DrawWhole(SKCanvas canvas, Camera camera)
    {
        canvas.Save();
        canvas.ClipRect(AreaOnCanvas(camera));
        if (camera.background.Alpha > 0)
            canvas.DrawColor(camera.background);
        DrawAll(canvas, camera.WorldToScreenMatrix * ScreenToCanvas, camera.View, camera.layerMask);
        canvas.Restore();
    }

    /// <param name="layers">What a camera sees; null for what lies on the screen.</param>
    private void DrawAll(SKCanvas canvas, in Matrix3x2 worldToCanvas, in Bounds view, uint? layers)
    {
        var drawables = Order.Sorted();
        painter.Begin(canvas, worldToCanvas);
        float cover = 0;
        for (int i = 0; i < drawables.Count && cover < MostCover; i++)
            if (
                drawables[i] is { } drawable
                && IsSeen(drawable, view, layers)
                && !rehearsal.HoldsBack(drawable)
            )
            {
                Guard.Run(drawOne, drawable);
                rehearsal.Note(drawable, painter, canvas);
                cover += view.ShareOf(drawable.WorldBounds ?? view);
            }
        painter.End();
    }

    private static bool IsSeen(Drawable drawable, in Bounds view, uint? layers)
    {
        bool isOnScreen = drawable.Space is { IsOnScreen: true };
        if (isOnScreen == layers.HasValue)
            return false;
        if (layers is { } seen && (seen & (1u << drawable.GameObject.Layer)) == 0)
            return false;
        return drawable.WorldBounds is not { } bounds || view.Overlaps(bounds);
    }

    /// <summary>Few and nearly always in order already. Those with the same number stay as they came.</summary>
    private void SortCameras()
    {
        for (int i = 1; i < cameras.Count; i++)
        for (int j = i; j > 0 && cameras[j - 1].order > cameras[j].order; j--)
            (cameras[j - 1], cameras[j]) = (cameras[j], cameras[j - 1]);
    }
}
