/*
 * Paints one strip in three layers that depend on their order. The scalloped cloth with its trim
 * comes first, then the rail over the cloth's upper edge, then a row of lamps on the rail. The
 * vertical measures are fixed numbers, and only the width of the box decides how many bows and
 * lamps there are.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>A rail with lamps between stage and lanes, and the cloth that hangs from it.</summary>
public sealed record Cloth : PaperPiece
{
    /// <summary>In units of the canvas.</summary>
    public const float Height = 62;

    private const float Rail = 22;
    private const float Beyond = 20;
    private const float Lamps = 60;

    protected override Margins Margins => new(0, 40, 0, 20);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        var (left, right) = (box.Left - Beyond, box.Right + Beyond);
        // Rounding keeps the bows near 112 wide: a box of 720 gives 6.43, so 6 bows. At 56 or less
        // it gives 0.
        int bows = (int)MathF.Round(box.Width / 112);
        using (var cloth = Shapes.Scallops(left, 10, right, 88, bows, 34))
        using (var trim = Shapes.Scallops(left, 10, right, 80, bows, 32))
        {
            canvas.Sheet(cloth, "#C2416A", "#7D2461", lift: 14, shadow: .8f, lip: 0);
            canvas.Inside(cloth, () => canvas.Stroke(trim, Palette.AmberLight.Opacity(.9f), 5));
        }
        using (var rail = Shapes.Between(left, 0, right, Rail, 8))
            canvas.Sheet(rail, Palette.AmberLight, Palette.Hex("#E4873A"), lift: 6, lip: .5f);
        // A box 200 wide gets lamps at 30, 90 and 150, of which the first and third are lit.
        for (int i = 0; 30 + i * Lamps < box.Width; i++)
            Lamp(canvas, 30 + i * Lamps, isLit: i % 2 == 0);
    }

    private static void Lamp(SKCanvas canvas, float x, bool isLit)
    {
        const float middle = Rail / 2;
        if (isLit)
            canvas.Glow(x, middle, 22, Palette.Glow, .9f);
        using var lamp = Shapes.Circle(x, middle, 5);
        canvas.Fill(lamp, isLit ? SKColors.White : Palette.Hex("#9A5A3C"));
    }
}
