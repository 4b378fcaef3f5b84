using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>The one colour that all colours of a run come from. Its parts go from 0 to 1.</summary>
public readonly record struct GameColor(float r, float g, float b, float a)
{
    public static GameColor Of(byte red, byte green, byte blue) =>
        new(red / 255f, green / 255f, blue / 255f, 1);

    /// <summary>As transparent as before.</summary>
    public GameColor Scaled(float factor) => new(r * factor, g * factor, b * factor, a);

    public SKColor ToPaint() => (SKColor)new SKColorF(r, g, b, a).Clamp();
}
