using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Town;

/// <summary>What the town is cut from.</summary>
/// <param name="Near">Where light falls on it.</param>
/// <param name="Far">Most of it.</param>
/// <param name="Night">What is far from all light.</param>
internal readonly record struct TownColours(SKColor Near, SKColor Far, SKColor Night)
{
    /// <summary>When nobody sings.</summary>
    public static readonly TownColours Usual = new(
        Palette.Violet,
        Palette.Hex("#3B2E86"),
        Palette.Night1
    );

    public SKColor Dark => Palette.Mix(Night, Palette.Night0, 0.5f);
}
