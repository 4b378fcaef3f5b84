/*
 * Draws a lantern from back to front: cord, glow, cap, body and folds. Its look follows from the
 * values of the record and the box alone, so a change needs a new record, as MenuLantern makes one
 * in Hang.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Selection;

/// <summary>A round paper lantern on a cord. It burns while something waits in it.</summary>
/// <param name="Cord">How far up it hangs, in the units of the paper tools.</param>
internal sealed record LanternSign(bool IsLit, float Cord, ControlState State) : PaperPiece
{
    /// <summary>
    /// The cord is drawn above the box and needs its own length there: 92 gives 112. One shorter
    /// than 50 still gets 70.
    /// </summary>
    protected override Margins Margins => new(70, 60, 70, MathF.Max(Cord, 50) + 20);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        var skin = (IsLit ? Skin.Gold : Skin.Violet).In(State);
        var (x, y, radius) = (box.MidX, box.MidY, box.Width / 2);
        using var cord = Shapes.Capsule(x, box.Top - Cord, x, box.Top, 2);
        canvas.Fill(cord, Palette.Night0);
        // Hovering lights up an empty lantern too, though its paper stays violet. Drawn before the
        // body, so that the light lies behind it.
        if (IsLit || State == ControlState.Hovered)
            canvas.Glow(x, y, radius * 1.9f, Palette.Amber, .8f);
        using var cap = Shapes.RoundRect(x - 22, box.Top - 8, 44, 24, 8);
        var (light, dark) = (Palette.AmberLight, Palette.Hex("#D9822F"));
        canvas.Sheet(cap, light, dark, lift: 3, shadow: .4f, lip: .5f);
        using var body = Shapes.Oval(x, y, radius, radius * .95f);
        using var fill = skin.Paint(box);
        canvas.Sheet(body, fill, lift: 9, shadow: .55f, lip: .5f);
        canvas.Inside(body, () => DrawFolds(canvas, x, y, radius));
    }

    private static void DrawFolds(SKCanvas canvas, float x, float y, float radius)
    {
        // The folds are slightly taller than the body, 1.02 of the radius against .95, so Inside
        // has to cut off their ends.
        foreach (float share in new[] { .42f, .8f })
        {
            using var fold = Shapes.Oval(x, y, radius * share, radius * 1.02f);
            canvas.Stroke(fold, SKColors.White.Opacity(.15f), 4);
        }
    }
}
