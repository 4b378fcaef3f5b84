/*
 * Paints one drum in units around the point where it floats, with the water at y = 0 and the skin
 * at -Height. Paint lays the parts over each other from the water up: shadow, body, rim, skin,
 * sign and at last the boat. The slant flattens each circle that lies level, so all parts must get
 * the same one.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>A platform: a drum that floats on the canal, with the shape of its note on the skin.</summary>
internal static class HopDrum
{
    /// <summary>
    /// Wide enough for the boat, whose tips are at 1.68. Downwards the hull needs 0.96 * slant +
    /// 0.36, which is 1.32 even at a slant of 1.
    /// </summary>
    public static readonly SKRect Room = new(-1.75f, -1.75f, 1.75f, 1.5f);

    /// <summary>Of the skin, above the water.</summary>
    public const float Height = 0.6f;

    private const float Radius = 0.96f;
    private const int Diamonds = 7;

    /// <param name="lane">Of its note; the one after the last for a drum without one.</param>
    /// <param name="signs">None for the usual ones.</param>
    /// <param name="isAfloat">It sits in a paper boat that goes to and fro.</param>
    public static void Paint(
        SKCanvas canvas,
        float slant,
        HopTheme theme,
        int lane,
        HopSigns? signs,
        bool isAfloat
    )
    {
        using (var shadow = Paints.Fill(Palette.Night0.Opacity(0.5f)).Blur(0.07f))
            canvas.DrawOval(0.04f, 0.1f, Radius * 1.1f, Radius * slant * 1.08f, shadow);
        PaintBody(canvas, slant, theme);
        // Wider than the body and than the skin that covers its middle, so about 0.1 of gold stays
        // visible around the edge.
        using (var rim = Disc(slant, Radius * 1.05f, 0.13f))
        using (
            var gold = Paints.Linear(-1, 0, 1, 0.4f, [Palette.Glow, Palette.Amber, Palette.Ember])
        )
            canvas.DrawPath(rim, gold);
        var skin = new SKRect(-0.91f, -Height - 0.91f * slant, 0.91f, -Height + 0.91f * slant);
        using (
            var paper = Paints.Vertical(
                skin.Top,
                skin.Bottom,
                Palette.Glow,
                Palette.Paper,
                Palette.PaperLow
            )
        )
            canvas.DrawOval(skin, paper);
        // A drum without a note keeps a blank skin; its lane would also be past the end of the
        // signs and colours.
        if (lane < HopPictures.Lanes)
            PaintSign(canvas, slant, lane, signs);
        // After everything else, so that the side of the hull hides the foot of the drum.
        if (isAfloat)
            PaintBoat(canvas, slant);
    }

    private static void PaintBoat(SKCanvas canvas, float slant)
    {
        // How far the near edge of the drum comes down on the screen. At a slant of 0.5 it is
        // 0.48, and the hull's near side goes from 0.26 down to 0.84.
        float front = Radius * slant;
        using var hull = Shapes.RoundPolygon(
            0.12f,
            (-1.68f, front * 0.1f - 0.34f),
            (-0.85f, front - 0.22f),
            (0.85f, front - 0.22f),
            (1.68f, front * 0.1f - 0.34f),
            (1.02f, front + 0.36f),
            (-1.02f, front + 0.36f)
        );
        using (var shadow = Paints.Fill(Palette.Night0.Opacity(0.5f)).Blur(0.06f))
            canvas.DrawPath(hull, shadow);
        using (var paper = Paints.Vertical(-0.3f, front + 0.4f, SKColors.White, Palette.PaperLow))
            canvas.DrawPath(hull, paper);
        using var fold = Paints.Stroke(Palette.PaperShadow.Opacity(0.4f), 0.04f);
        canvas.DrawLine(-0.85f, front - 0.2f, -0.5f, front + 0.34f, fold);
        canvas.DrawLine(0.85f, front - 0.2f, 0.5f, front + 0.34f, fold);
    }

    private static void PaintBody(SKCanvas canvas, float slant, HopTheme theme)
    {
        // As thick as the drum is high, so it ends exactly on the water.
        using var body = Disc(slant, Radius * 0.97f, Height);
        var dark = Palette.Mix(theme.Color, Palette.Night0, 0.45f);
        var light = Palette.Mix(theme.Bright, SKColors.White, 0.18f);
        using (var side = Paints.Linear(-1, 0, 1, 0, [light, theme.Bright, dark], [0, 0.45f, 1]))
            canvas.DrawPath(body, side);
        using var paper = Paints.Fill(Palette.AmberLight.Opacity(0.92f));
        for (int i = 0; i < Diamonds; i++)
        {
            // From -3 to 3 steps around the drum's axis, which is about 76 degrees to each side:
            // only the half that can be seen.
            float turn = (i - Diamonds / 2) * 0.44f;
            float x = Radius * 0.97f * MathF.Sin(turn);
            float y = Radius * 0.97f * slant * MathF.Cos(turn) - Height * 0.42f;
            // Narrower as the side turns away: 0.14 in front, about 0.035 at the outermost ones.
            float half = 0.14f * MathF.Cos(turn);
            using var diamond = Shapes.RoundPolygon(
                0.02f,
                (x - half, y),
                (x, y - 0.17f),
                (x + half, y),
                (x, y + 0.17f)
            );
            canvas.DrawPath(diamond, paper);
        }
    }

    private static void PaintSign(SKCanvas canvas, float slant, int lane, HopSigns? signs)
    {
        canvas.Save();
        // Moves to the skin before it flattens; the other way round the slant would shrink the
        // height too. After this a sign can be painted as if seen from straight above.
        canvas.Translate(0, -Height);
        canvas.Scale(1, slant);
        // Without signs, or with none for this lane, the usual shape takes its place.
        if (signs?.Pictures[lane] is { } sign)
            PaintPicture(canvas, sign);
        else
            PaintShape(canvas, lane);
        canvas.Restore();
    }

    private static void PaintPicture(SKCanvas canvas, Sprite sign)
    {
        const float across = 1.7f;
        // Turns the y axis over for the sprite alone; the Restore in PaintSign undoes it.
        canvas.Scale(1, -1);
        canvas.DrawSprite(sign, Bounds.Around(default, new(across)), new(1, 1, 1));
    }

    private static void PaintShape(SKCanvas canvas, int lane)
    {
        // Brings the shapes to units: 75 becomes about 0.62, well inside the skin's 0.91.
        const float size = 0.0083f;
        using var shape = NoteShapes.Of(lane);
        canvas.Scale(size);
        // A darker copy slightly lower, painted first, so that it shows only below the shape, as
        // if pressed into the skin.
        using (var pressed = shape.At(0, 7))
            canvas.Fill(pressed, Palette.PaperShadow.Opacity(0.45f));
        using (var colour = Paints.Vertical(-75, 75, Palette.Lane[lane], Palette.LaneDark[lane]))
            canvas.DrawPath(shape, colour);
        canvas.Crescent(shape, Palette.LaneLight[lane].Opacity(0.75f), 8, 12);
    }

    /// <summary>Lies with its upper edge at the height of the skin.</summary>
    private static SKPath Disc(float slant, float radius, float thickness) =>
        Scissors.Union(
            Shapes.Oval(0, -Height, radius, radius * slant),
            Shapes.RoundRect(-radius, -Height, radius * 2, thickness, 0),
            Shapes.Oval(0, thickness - Height, radius, radius * slant)
        );
}
