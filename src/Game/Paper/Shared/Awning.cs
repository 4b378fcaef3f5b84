using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The striped roof of a stall, on a rod. What scrolls goes by under it.</summary>
/// <param name="Skin">Of every other stripe; the rest is paper.</param>
internal sealed record Awning(Skin Skin) : PaperPiece
{
    /// <summary>Odd, so that both ends have the same colour.</summary>
    private const int Stripes = 9;
    private const float Sag = 32;

    protected override Margins Margins => new(0, 90, 0, 30);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float hem = box.Bottom - Sag;
        using var roof = Shapes.Scallops(box.Left, box.Top, box.Right, hem, Stripes, Sag);
        canvas.Sheet(roof, Palette.Paper, Palette.PaperLow, lift: 15, shadow: .7f, lip: 0);
        float width = box.Width / Stripes;
        for (int i = 0; i < Stripes; i += 2)
        {
            float left = box.Left + i * width;
            using var stripe = Shapes.Scallops(left, box.Top, left + width, hem, 1, Sag);
            canvas.Sheet(stripe, Skin.Top, Skin.Bottom, shadow: 0, lip: 0);
        }
        canvas.Inside(roof, () => DrawFold(canvas, box, hem));
        using var rod = Shapes.Between(box.Left - 9, box.Top - 9, box.Right + 9, box.Top + 9, 9);
        canvas.Sheet(rod, "#8A5BC4", "#5D3A99", lift: 5, shadow: .5f, lip: .5f);
    }

    /// <summary>Where the cloth begins to hang down, it gets less light.</summary>
    private static void DrawFold(SKCanvas canvas, SKRect box, float hem)
    {
        float top = hem - 26;
        using var dusk = Paints.Vertical(
            top,
            box.Bottom,
            Palette.Night0.Opacity(0),
            Palette.Night0.Opacity(.26f)
        );
        canvas.DrawRect(new SKRect(box.Left, top, box.Right, box.Bottom), dusk);
    }
}
