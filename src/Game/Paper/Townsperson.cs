/*
 * Paints a small glowing figure from back to front: glow, flame, body, cap and foot, face. One
 * number chooses the looks by its remainders: by the count of colours, by 4 for the body and by 2
 * for the mouth. So 7 is teal, has the polygon body and smiles with closed lips.
 */
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>Who lives in the town and watches: too small for outlines. The feet are on 0, 0.</summary>
public static class Townsperson
{
    /// <summary>
    /// Order and count decide who wears what: with a sixth colour, number 5 would no longer be
    /// amber.
    /// </summary>
    private static readonly SKColor[] Light =
    [
        Palette.Amber,
        Palette.Rose,
        Palette.Teal,
        Palette.Hex("#B79BFF"),
        Palette.Hex("#FF9A5C"),
    ];

    /// <summary>Faces the player.</summary>
    /// <param name="who">Any number stands for somebody.</param>
    public static void Draw(SKCanvas canvas, int who)
    {
        var colour = Light[who % Light.Length];
        canvas.Glow(0, -24, 58, colour, .5f);
        DrawFlame(canvas, .15f);
        using (var body = Body(who))
        using (
            var fill = Paints.Radial(
                0,
                -20,
                34,
                [
                    Palette.Glow,
                    Palette.Mix(colour, Palette.Glow, .35f),
                    Palette.Mix(colour, Palette.Berry, .25f),
                ]
            )
        )
            canvas.Sheet(body, fill, lift: 2, shadow: .4f, lip: .5f);
        DrawCapAndFoot(canvas, Palette.Mix(colour, Palette.Outline, .62f));
        DrawFace(canvas, who);
    }

    /// <summary>
    /// The caller owns the path and disposes of it, as Draw does. Each shape is centred on x = 0
    /// and reaches from about -44 to about 0, because the cap, foot and face have fixed places that
    /// must fit them all.
    /// </summary>
    public static SKPath Body(int who) =>
        (who % 4) switch
        {
            0 => Shapes.Oval(0, -22, 25, 21),
            1 => Shapes.RoundRect(-18, -44, 36, 44, 14),
            2 => Shapes.Svg(
                "M -12,-44 C -4,-47 4,-47 12,-44 C 21,-38 18,-18 27,-2 C 12,5 -12,5 -27,-2 C -18,-18 -21,-38 -12,-44 Z"
            ),
            _ => Shapes.RoundPolygon(8, (-24, -43), (24, -43), (17, 1), (-17, 1)),
        };

    /// <summary>
    /// The size scales flame and glow together; Draw's .15 makes the glow 30. Draw calls this
    /// before the body, which therefore covers whatever of the flame reaches down to it.
    /// </summary>
    public static void DrawFlame(SKCanvas canvas, float size)
    {
        canvas.Glow(0, -56, 200 * size, Palette.Amber, .8f);
        using var flame = NoteShapes.Of(2).At(0, -56, size);
        canvas.Fill(flame, Palette.AmberLight);
    }

    private static void DrawCapAndFoot(SKCanvas canvas, SKColor colour)
    {
        using var fill = Paints.Fill(colour);
        // The cap spans -49 to -41 and the foot -3 to 3, so they lie across the upper and lower
        // edges of the body.
        canvas.DrawRoundRect(-12, -49, 24, 8, 4, 4, fill);
        canvas.DrawRoundRect(-10, -3, 20, 6, 3, 3, fill);
    }

    private static void DrawFace(SKCanvas canvas, int who)
    {
        using (var cheek = Paints.Fill(Palette.Berry.Opacity(.35f)))
        {
            canvas.DrawOval(-14, -17, 4, 2.6f, cheek);
            canvas.DrawOval(14, -17, 4, 2.6f, cheek);
        }
        using (var eye = Paints.Fill(Palette.Outline))
        {
            canvas.DrawOval(-8, -24, 3.2f, 4.6f, eye);
            canvas.DrawOval(8, -24, 3.2f, 4.6f, eye);
        }
        // Even numbers get a closed shape that is filled, odd ones an open line that has to be
        // stroked. The test below must stay the same as this one.
        using var mouth = Shapes.Svg(
            who % 2 == 0 ? "M -4,-17 C -3,-9 3,-9 4,-17 Z" : "M -4,-16 C -2,-13 2,-13 4,-16"
        );
        if (who % 2 == 0)
            canvas.Fill(mouth, Palette.BerryDark);
        else
            canvas.Stroke(mouth, Palette.Outline, 2.4f);
    }
}
