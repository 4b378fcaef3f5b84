using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The lower end of what comes down over a scene like a curtain. It is only seen while that moves.</summary>
internal sealed record Hem : PaperPiece
{
    public const float Height = 30;

    private const float Bow = 112;

    /// <summary>Below the hill that stands on it.</summary>
    private static readonly SKColor Earth = Palette.Hex("#201857");

    protected override Margins Margins => new(0, 30, 0, 0);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        int bows = (int)MathF.Round(box.Width / Bow);
        float depth = box.Height * 0.7f;
        using var cloth = Shapes.Scallops(box.Left, -8, box.Right, box.Height, bows, depth);
        using var trim = Shapes.Scallops(box.Left, -8, box.Right, box.Height - 7, bows, depth - 2);
        canvas.Sheet(cloth, Earth, Earth, lift: 14, shadow: .8f, lip: 0);
        canvas.Inside(cloth, () => canvas.Stroke(trim, Palette.AmberLight.Opacity(.9f), 5));
    }
}
