using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>Draws the world as its cameras see it, and over that what lies on the screen itself.</summary>
public sealed class Renderer
{
    private readonly List<Drawable> drawables = [];
    private readonly List<Camera> cameras = [];

    /// <summary>
    /// In pixels. Whoever owns the window sets it as soon as it is known, so that layout and cameras have it before the
    /// first frame is drawn.
    /// </summary>
    public Vector2 ScreenSize { get; set; } = new(720, 1280);

    /// <summary>Draws one frame.</summary>
    /// <param name="target">Its 0, 0 is the upper left corner of the picture, as Skia has it.</param>
    public void Draw(SKCanvas target, int width, int height)
    {
        ScreenSize = new Vector2(width, height);
        foreach (var camera in cameras.OrderBy(camera => camera.order))
            DrawView(target, camera);
        DrawAll(target, Matrix3x2.Identity, uint.MaxValue, isOnScreen: true);
    }

    internal void Join(Drawable drawable) => drawables.Add(drawable);

    internal void Leave(Drawable drawable) => drawables.Remove(drawable);

    internal void Join(Camera camera) => cameras.Add(camera);

    internal void Leave(Camera camera) => cameras.Remove(camera);

    private void DrawView(SKCanvas target, Camera camera)
    {
        var area = camera.Area;
        target.Save();
        target.ClipRect(
            new SKRect(area.Min.X, ScreenSize.Y - area.Max.Y, area.Max.X, ScreenSize.Y - area.Min.Y)
        );
        if (camera.background.Alpha > 0)
            target.DrawColor(camera.background);
        DrawAll(target, camera.WorldToScreenMatrix, camera.layerMask, isOnScreen: false);
        target.Restore();
    }

    private void DrawAll(SKCanvas target, in Matrix3x2 view, uint layers, bool isOnScreen)
    {
        var flip = new Matrix3x2(1, 0, 0, -1, 0, ScreenSize.Y);
        foreach (var drawable in drawables.OrderBy(one => (one.sortingLayer, one.sortingOrder)))
        {
            if ((layers & (1u << drawable.GameObject.Layer)) == 0)
                continue;
            if (drawable.GameObject.InParents<IScreenSpace>() is { IsOnScreen: true } != isOnScreen)
                continue;
            target.Save();
            target.Place(drawable.Transform.World * view * flip);
            drawable.Draw(target);
            target.Restore();
        }
    }
}
