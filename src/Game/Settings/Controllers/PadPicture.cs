/*
 * Draws a game pad with a cross at the left, a round well for the buttons at the right and a lamp
 * that shows whether a pad is connected. Cut paints from back to front, so the order of its steps
 * decides what covers what: the lamp, for one, has to follow its glow. Positions taken from
 * Buttons are turned into canvas lengths by Unit, while the outline and the sizes of the parts are
 * canvas lengths already.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Settings;

/// <summary>A game pad cut from paper. Its lamp burns while one is connected.</summary>
internal sealed record PadPicture(bool IsConnected) : PaperPiece
{
    /// <summary>In units.</summary>
    public static readonly System.Numerics.Vector2 Size = new(560, 330);

    /// <summary>The middle of the four buttons at the right, from the middle of the picture, y upwards.</summary>
    public static readonly System.Numerics.Vector2 Buttons = new(134, 50);

    /// <summary>
    /// Cut moves this to the corner of the box without passing a scale, so a change of Size needs a
    /// new outline too.
    /// </summary>
    private const string Outline =
        "M 215,24 H 730 C 842,24 874,92 890,196 L 930,424 C 944,526 832,566 768,478 "
        + "C 728,420 702,384 636,384 H 309 C 243,384 217,420 177,478 C 113,566 1,526 15,424 "
        + "L 55,196 C 71,92 103,24 215,24 Z";

    private static readonly Skin Body = new(
        Palette.Hex("#8E6BD6"),
        Palette.Hex("#5B3FA8"),
        Palette.Paper
    );

    protected override Margins Margins => new(70);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        using (var light = Paints.Fill(Palette.Violet.Opacity(.8f)).Blur(40))
            canvas.DrawOval(box.MidX, box.MidY, box.Width * .46f, box.Height * .4f, light);
        using var body = Shapes.Svg(Outline).At(box.Left, box.Top);
        using var fill = Body.Paint(box);
        canvas.Sheet(body, fill, lift: 16, shadow: .6f, lip: .5f);
        // The canvas counts downwards, so the 50 units upwards are subtracted. The well lies 134
        // units right of the middle and the cross as far to the left.
        float middle = box.MidY - Buttons.Y * Unit;
        using (var well = Shapes.Circle(box.MidX + Buttons.X * Unit, middle, 178))
        {
            canvas.Sheet(well, "#3A2C86", "#4B379C", shadow: 0, lip: 0);
            canvas.InnerShadow(well, Palette.Night0.Opacity(.6f), 9, 6);
        }
        DrawCross(canvas, box.MidX - Buttons.X * Unit, middle);
        if (IsConnected)
            canvas.Glow(box.MidX, middle - 80, 60, Palette.Amber, .9f);
        using var lamp = Shapes.Circle(box.MidX, middle - 80, 15);
        canvas.Fill(lamp, IsConnected ? Palette.Glow : Palette.Night3);
    }

    private static void DrawCross(SKCanvas canvas, float x, float y)
    {
        using var cross = Scissors.Union(
            Shapes.RoundRect(x - 42, y - 126, 84, 252, 26),
            Shapes.RoundRect(x - 126, y - 42, 252, 84, 26)
        );
        canvas.Sheet(cross, Palette.Paper, Palette.PaperLow, lift: 8, shadow: .5f, lip: .6f);
        using var tip = Shapes.RoundPolygon(6, (-20, 12), (0, -18), (20, 12));
        for (int i = 0; i < 4; i++)
        {
            // Goes clockwise from the top: for i = 1 the sine is 1 and the cosine 0, so the arrow
            // lies 88 to the right and is itself turned by 90 degrees.
            float turn = i * MathF.PI / 2;
            using var arrow = tip.At(x + 88 * MathF.Sin(turn), y - 88 * MathF.Cos(turn), 1, i * 90);
            canvas.Fill(arrow, Palette.Quiet.Opacity(.7f));
        }
    }
}
