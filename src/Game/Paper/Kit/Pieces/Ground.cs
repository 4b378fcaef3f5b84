/*
 * Holds the colours of a sunken surface: Top and Bottom for its shading from above to below, and
 * Shade for the shadow that falls into it. Hole paints with these.
 */
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>What one sees through a hole in the paper.</summary>
public readonly record struct Ground(SKColor Top, SKColor Bottom, SKColor Shade)
{
    public static readonly Ground Night = new(
        Palette.Hex("#1B1450"),
        Palette.Hex("#2E2372"),
        Palette.Night0.Opacity(.75f)
    );

    /// <summary>A second sheet.</summary>
    public static readonly Ground Paper = new(
        Palette.Hex("#F0D6AE"),
        Palette.Hex("#F6E2BF"),
        Palette.PaperShadow.Opacity(.42f)
    );

    /// <summary>A light that burns.</summary>
    public static readonly Ground Fire = new(
        Palette.Hex("#F58A2A"),
        Palette.Hex("#FFC04A"),
        Palette.Hex("#A8431A").Opacity(.55f)
    );

    /// <summary>
    /// Takes the skin's two colours in reverse, its bottom colour above.
    /// </summary>
    public static readonly Ground Unlit = new(
        Skin.Unlit.Bottom,
        Skin.Unlit.Top,
        Skin.Unlit.Ink.Opacity(.4f)
    );
}
