using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>Something in the town that glows.</summary>
/// <param name="Radius">Of its light.</param>
internal readonly record struct TownLamp(SKPoint Place, float Radius, SKColor Colour);
