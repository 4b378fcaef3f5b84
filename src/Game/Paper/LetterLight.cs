using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The look of letters that shine. Rim and halo are shares of the letter size.</summary>
/// <param name="Top">Colour of the letters at their upper end.</param>
/// <param name="Edge">The dark paper behind them.</param>
/// <param name="Halo">Opacity of their light; 0 for none.</param>
public sealed record LetterLight(
    SKColor Top,
    SKColor Bottom,
    SKColor Edge,
    float Rim = .17f,
    float Halo = .3f
)
{
    public static readonly LetterLight Title = new(
        SKColors.White,
        Palette.AmberLight,
        Palette.Hex("#4A1F6E")
    );
    public static readonly LetterLight Cheer = new(
        SKColors.White,
        Palette.Amber,
        Palette.Hex("#7A1F4F"),
        .16f,
        0
    );
    public static readonly LetterLight Cold = new(
        Palette.Hex("#F1EBFF"),
        Palette.Hex("#B9AADF"),
        Palette.Hex("#3A2A80"),
        .18f,
        0
    );
}
