/*
 * Paints a drum whose skin turns brighter and glows while IsHit is set. Cut works out the heights
 * from the box, paints the wall with the diamonds from Decorate on it, and lays rim, glow, skin
 * and rings over that; the rim has to follow the wall, as it hides the wall's straight upper edge.
 * DrumPad places its text by the share Skin and swaps in a new Drum to show a beat.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Settings;

/// <summary>A drum, seen a little from above.</summary>
internal sealed record Drum(bool IsHit) : PaperPiece
{
    /// <summary>The middle of the skin, as a share of the height.</summary>
    public const float Skin = 0.36f;

    /// <summary>
    /// Half the height of the rim's oval, as a share of the height. Above Skin, it would lift the
    /// rim out of the box; 0.36 - 0.32 leaves 0.04 free.
    /// </summary>
    private const float Flat = 0.32f;
    private const int Diamonds = 7;

    protected override Margins Margins => new(70);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float middle = box.Top + box.Height * Skin;
        float radius = box.Width / 2;
        float flat = box.Height * Flat;
        // Chosen so that the foot's lower edge meets the box: at a height of 100 the middle is 36,
        // the wall 38.4 and the foot reaches 25.6 further, which makes 100.
        float wall = box.Bottom - flat * 0.8f - middle;
        using var foot = Shapes.Oval(box.MidX, middle + wall, radius * 0.94f, flat * 0.8f);
        using var side = Shapes.RoundPolygon(
            4,
            (box.Left, middle),
            (box.Right, middle),
            (box.MidX + radius * 0.94f, middle + wall),
            (box.MidX - radius * 0.94f, middle + wall)
        );
        using var body = Scissors.Union(side, foot);
        canvas.Sheet(body, "#D9486E", "#7D2461", lift: 14, shadow: .6f, lip: 0);
        canvas.Inside(body, () => Decorate(canvas, box, middle + wall * 0.42f, radius, flat));
        using var rim = Shapes.Oval(box.MidX, middle, radius, flat);
        canvas.Sheet(rim, Palette.AmberLight, Palette.Hex("#E4873A"), lift: 9, lip: .6f);
        using var skin = Shapes.Oval(box.MidX, middle - 4, radius - 20, flat - 14);
        if (IsHit)
            canvas.Glow(box.MidX, middle, radius * 1.1f, Palette.Amber, .9f);
        canvas.Sheet(
            skin,
            IsHit ? SKColors.White : Palette.Paper,
            IsHit ? Palette.AmberLight : Palette.Hex("#F6DDB0"),
            shadow: 0,
            lip: 0
        );
        canvas.InnerShadow(skin, Palette.PaperShadow.Opacity(.4f), 10, 6);
        // Draws two rings, at 0.82 and 0.72; the next, 0.62, is below the limit.
        for (float ring = 0.82f; ring > 0.7f; ring -= 0.1f)
            using (var line = Shapes.Oval(box.MidX, middle - 4, radius * ring, flat * ring))
                canvas.Stroke(line, Palette.Amber.Opacity(.35f), 4);
    }

    /// <summary>Diamonds around the wall, narrower where it turns away.</summary>
    private static void Decorate(SKCanvas canvas, SKRect box, float y, float radius, float flat)
    {
        for (int i = 0; i < Diamonds; i++)
        {
            // Spreads the diamonds over the front half, the fourth in the middle: i = 3 gives 0
            // and a half width of 37, i = 0 about -77 degrees and a half width near 11.
            float turn = (i - (Diamonds - 1) / 2f) / Diamonds * MathF.PI;
            float x = box.MidX + radius * 0.97f * MathF.Sin(turn);
            float down = y + flat * 0.92f * MathF.Cos(turn);
            float wide = 34 * MathF.Cos(turn) + 3;
            using var diamond = Shapes.RoundPolygon(
                5,
                (x - wide, down),
                (x, down - 40),
                (x + wide, down),
                (x, down + 40)
            );
            canvas.Sheet(diamond, Palette.AmberLight, Palette.Amber, lift: 3, shadow: .3f);
        }
    }
}
