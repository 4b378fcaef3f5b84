/*
 * Draws the four pieces that BarSet puts into the album. Band and trough use the band's own
 * coordinates, in which Bar lies, while share and meeting are drawn from their own 0, 0, since
 * they are placed separately.
 */
namespace Lanternfall.Art.Skins.Fireworks;

/// <summary>A fuse between both singers. The spark on it runs towards the loser.</summary>
public sealed class Fuse : BarSet
{
    protected override void DrawBand(SKCanvas canvas)
    {
        // Comes first, so that the board, which reaches down to 84, covers the crackers' upper
        // ends at 74.
        DrawCrackers(canvas);
        using var board = Shapes.Between(Left - 9, 0, Right + 9, 84);
        canvas.Sheet(board, "#4A2F9E", "#2B1A6B", lift: 10, shadow: .8f, lip: 0);
        for (int i = 0; i < 34; i++)
        {
            // Sizes repeat after three stars and heights after two, so the pattern repeats only
            // after six.
            using var star = Shapes
                .Star(i % 3 == 0 ? 9 : 6, .4f, 4, .1f)
                .At(Left + 12 + i * 35, i % 2 == 0 ? 16 : 24);
            canvas.Fill(star, Palette.AmberLight);
        }
    }

    protected override void DrawTrough(SKCanvas canvas)
    {
        // Bar is 28 high, so its round ends have a radius of 14; with the 9 of the rim that makes
        // 23, and the rim is equally wide all around.
        using var frame = Shapes.RoundRect(SKRect.Inflate(Bar, 9, 9), 23);
        using var hollow = Shapes.Pill(Bar);
        canvas.Sheet(frame, "#FFE3A0", "#E8963A", lift: 6, shadow: .7f, lip: .8f);
        canvas.Fill(hollow, "#1A0F3A");
    }

    /// <summary>Two strands, twisted.</summary>
    protected override void DrawShare(SKCanvas canvas)
    {
        using var share = Shapes.RoundRect(0, 0, Bar.Width, Bar.Height, 14);
        canvas.Sheet(share, "#E9E4F0", "#B5ADC6", shadow: 0, lip: 0);
        canvas.Inside(
            share,
            () =>
            {
                // Starts before the left end and goes on past the right one, because the strands
                // lean. Each runs from 30 to -2, beyond the share's height of 28, so that the
                // clipping hides its ends.
                for (float x = -10; x < Bar.Width + 20; x += 25)
                {
                    using var strand = Shapes.Svg($"M {x},30 C {x + 4},16 {x + 16},12 {x + 20},-2");
                    canvas.Stroke(strand, SKColors.White, 11);
                }
            }
        );
    }

    protected override void DrawMeeting(SKCanvas canvas)
    {
        using var rays = Shapes.Star(52, .36f, 10, .03f);
        // Ten points lie 36 degrees apart; half of that turns these into the gaps between the
        // rays.
        using var fire = Shapes.Star(34, .5f, 10, .05f, turn: 18);
        using var core = Shapes.Circle(0, 0, 14);
        canvas.Glow(0, 0, 88, Palette.Amber, 1);
        canvas.Fill(rays, Palette.Amber);
        canvas.Fill(fire, Palette.Glow);
        canvas.Fill(core, SKColors.White);
    }

    private static void DrawCrackers(SKCanvas canvas)
    {
        int i = 0;
        for (float x = Left; x < Right; x += 27, i++)
        {
            // Every other cracker hangs 10 lower, and its trim is measured from the lower end to
            // go along with it.
            float low = i % 2 == 0 ? 116 : 106;
            using var cracker = Shapes.Between(x, 74, x + 20, low, 6);
            using var trim = Shapes.Between(x, low - 14, x + 20, low - 8);
            canvas.Sheet(cracker, "#FF6B7F", "#B5284A", lift: 5, shadow: .5f, lip: 0);
            canvas.Fill(trim, Palette.AmberLight);
        }
    }
}
