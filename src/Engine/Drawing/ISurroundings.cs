using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>
/// What a window shows around its scenes where it has another shape than they. It outlives them, so that they change before
/// one lasting place.
/// </summary>
public interface ISurroundings
{
    /// <summary>Called in every frame, after the scene was drawn.</summary>
    /// <param name="canvas">All of the window, in pixels.</param>
    void Draw(SKCanvas canvas);

    /// <summary>Something darkens the scenes in this frame, so strongly from 0 to 1.</summary>
    void Darken(float strength) { }

    /// <summary>In this frame it comes before a scene that has all of the window, so strongly from 0 to 1.</summary>
    void Cover(float strength) { }
}
