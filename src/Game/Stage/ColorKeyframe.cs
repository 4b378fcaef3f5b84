using Lanternfall.Engine;
using SkiaSharp;

namespace Lanternfall.Game.Stage;

/// <summary>A colour, and how many seconds it takes to get there.</summary>
public sealed class ColorKeyframe : Asset
{
    public float r = 1;
    public float g = 1;
    public float b = 1;
    public float a = 1;
    public float time;

    public SKColorF Color => new(r, g, b, a);
}
