/*
 * Draws the parts of a bar as knitted things: the band with its fringe, the trough, the share that
 * fills it and the needles where both sides meet. Places come from the base class's Left, Right
 * and Bar, except for the share and the meeting, which are drawn from or around 0, 0. Knitting
 * supplies the stitches, the threads and the ball.
 */
namespace Lanternfall.Art.Skins.Wool;

/// <summary>A scarf that both sides knit at. A ball of wool rolls to the loser.</summary>
public sealed class Scarf : BarSet
{
    private static readonly Tone Berry = new("#F2849B", "#D14A6C", "#8E2A54"),
        Cream = new("#FFFDF6", "#FFEFD8", "#D8B999"),
        Blue = new("#A9D8FF", "#5C9FE0", "#2F5FA8");

    protected override void DrawBand(SKCanvas canvas)
    {
        using var scarf = Shapes.Between(Left - 9, 0, Right + 9, 82);
        // Comes first, so that the scarf, which reaches down to 82, hides the upper ends of the
        // threads at 70.
        DrawFringe(canvas);
        canvas.Sheet(scarf, Berry.Middle, Berry.Dark, lift: 10, shadow: .75f, lip: 0);
        canvas.Knit(scarf, Berry, 25);
        using var hem = Shapes.Between(Left - 9, 0, Right + 9, 15);
        // Starts at the same corner and with the same stitch width as the scarf, so that its
        // stitches lie exactly on those below.
        canvas.Knit(hem, Cream, 25);
    }

    protected override void DrawTrough(SKCanvas canvas)
    {
        using var hole = Shapes.RoundRect(SKRect.Inflate(Bar, 9, 8), 22);
        canvas.Fill(hole, Berry.Dark);
        canvas.Stroke(hole, Cream.Dark, 12);
        canvas.Stroke(hole, Cream.Middle, 8);
        canvas.Notches(hole, Cream.Dark, 8, 2.5f, 13);
    }

    protected override void DrawShare(SKCanvas canvas)
    {
        // Its corner of 13 is the trough's 22 less the 9 by which the trough is wider on each
        // side.
        using var share = Shapes.RoundRect(0, 0, Bar.Width, Bar.Height, 13);
        canvas.Knit(share, new(SKColors.White, Palette.Hex("#F2ECF4"), Palette.Hex("#A99DB4")), 20);
    }

    protected override void DrawMeeting(SKCanvas canvas)
    {
        using var needle = Shapes.Capsule(0, -46, 0, 44, 4);
        using var knob = Shapes.Circle(0, -50, 9);
        foreach (int side in new[] { -1, 1 })
            canvas.At(
                0,
                0,
                1,
                () =>
                {
                    canvas.Sheet(needle, "#FFE9B8", "#D9974A", lift: 3, shadow: .5f, lip: 0);
                    canvas.Sheet(knob, "#FF9DB0", "#C9344F", lift: 3, shadow: .5f, lip: .5f);
                },
                side * 42
            );
        // Last, to hide the crossing of the needles. The knobs stay in sight: they begin 41 from
        // the middle, and the ball ends at 33.
        canvas.Ball(33, Blue, 12);
    }

    private static void DrawFringe(SKCanvas canvas)
    {
        for (float x = Left; x < Right + 20; x += 20)
        {
            // Lengths go round in threes: 98, 102, 106. The remainder keeps the sign of x, so left
            // of 0 they are 98, 94 and 90.
            float length = 98 + (int)(x / 20) % 3 * 4;
            using var thread = Shapes.Build(path =>
            {
                path.MoveTo(x, 70);
                path.LineTo(x, length);
            });
            canvas.Thread(thread, (int)(x / 20) % 2 == 0 ? Cream : Berry, 11);
        }
    }
}
