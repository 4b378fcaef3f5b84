/*
 * Draws the round button of a lane: raised, in paper with a coloured note, or pressed, in the
 * colours of the lane with a note of paper. The raised one goes through the static Draw, which
 * needs only a middle and a radius and so serves other drawings too. The lane is an index into the
 * palettes and must lie within them.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>A round button with the note of its lane.</summary>
internal sealed record NoteButton(int Lane, bool IsPressed) : PaperPiece
{
    /// <summary>To the radius of the button.</summary>
    private const float NoteSize = .0078f;

    protected override Margins Margins => new(40);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        if (!IsPressed)
        {
            Draw(canvas, Lane, box.MidX, box.MidY, box.Width / 2, lift: 7);
            return;
        }
        // Pressed, the button and its note both move down by the same travel, and the lift falls
        // from 7 to 0.
        using var button = Shapes.Circle(box.MidX, box.MidY + Pressable.Travel, box.Width / 2);
        canvas.Sheet(button, Palette.LaneLight[Lane], Palette.Lane[Lane], lift: 0, lip: 0);
        using var note = NoteShapes
            .Of(Lane)
            .At(box.MidX, box.MidY + Pressable.Travel, box.Width / 2 * NoteSize);
        canvas.Fill(note, Palette.Paper);
    }

    public static void Draw(SKCanvas canvas, int lane, float x, float y, float radius, float lift)
    {
        using var button = Shapes.Circle(x, y, radius);
        canvas.Sheet(button, Palette.Paper, Palette.PaperLow, lift, lip: .6f);
        using var note = NoteShapes.Of(lane).At(x, y, radius * NoteSize);
        canvas.Fill(note, Palette.Lane[lane]);
    }
}
