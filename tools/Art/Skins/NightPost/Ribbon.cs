/*
 * Draws the parts of a bar as a parcel ribbon: the striped paper band, the wooden trough, the
 * folded share and the winged letter at the meeting point. Each override paints one part by
 * itself. Band and trough are placed by the bar's own measures, while share and letter are drawn
 * around or from 0.
 */
namespace Lanternfall.Art.Skins.NightPost;

/// <summary>A ribbon around a parcel. A letter with wings flies along it to the loser.</summary>
public sealed class Ribbon : BarSet
{
    /// <summary>
    /// DrawStripes counts through these four with i % 4, so another number of colours needs a
    /// change there too.
    /// </summary>
    private static readonly string[] Stripes = ["#DF3A63", "#FFF8E6", "#3A8FD8", "#FFF8E6"];

    protected override void DrawBand(SKCanvas canvas)
    {
        using var paper = Shapes.Between(Left - 9, 0, Right + 9, 98);
        canvas.Sheet(paper, "#FFF8E6", "#F6DDB4", lift: 12, shadow: .8f, lip: 0);
        canvas.Inside(
            paper,
            () =>
            {
                DrawStripes(canvas, 0);
                // Stripes are 14 high, so this row ends at 98, flush with the paper's lower edge.
                DrawStripes(canvas, 84);
            }
        );
    }

    protected override void DrawTrough(SKCanvas canvas)
    {
        // Reaches 9 beyond the bar at the sides and 8 above and below; the hollow then covers the
        // rest.
        using var frame = Shapes.RoundRect(SKRect.Inflate(Bar, 9, 8), 8);
        using var hollow = Shapes.RoundRect(Bar, 3);
        canvas.Sheet(frame, "#C98F5A", "#9A6234", lift: 5, shadow: .5f, lip: .5f);
        canvas.Fill(hollow, "#43204F");
    }

    /// <summary>Folded along its middle.</summary>
    protected override void DrawShare(SKCanvas canvas)
    {
        using var high = Shapes.Between(0, 0, Bar.Width, Bar.Height / 2);
        using var low = Shapes.Between(0, Bar.Height / 2, Bar.Width, Bar.Height);
        canvas.Fill(high, "#FFFFFF");
        canvas.Fill(low, "#BDB3CB");
    }

    protected override void DrawMeeting(SKCanvas canvas)
    {
        // The wings come first, because they start at 28 and the letter, which reaches 33, has to
        // cover their roots.
        canvas.OnBothSides(0, () => DrawWing(canvas));
        using var letter = Shapes.Between(-33, -24, 33, 24, 6);
        using var flap = Shapes.Svg("M -31,-21 L 0,6 L 31,-21");
        using var seal = NoteShapes.Of(1).At(0, 5, .15f);
        canvas.Sheet(letter, "#FFFFFF", "#FFE9C8", lift: 6, shadow: .7f, lip: 0);
        canvas.Stroke(flap, "#C9A87C", 4);
        canvas.Fill(seal, "#DF3A63");
    }

    private static void DrawWing(SKCanvas canvas)
    {
        using var wing = Shapes.Svg(
            "M 28,-4 C 34,-34 52,-46 72,-44 C 70,-34 66,-28 60,-24 C 64,-20 60,-12 52,-10 C 54,-4 46,4 30,8 Z"
        );
        canvas.Sheet(wing, "#FFFFFF", "#D9CFE8", lift: 4, shadow: .6f, lip: 0);
    }

    private static void DrawStripes(SKCanvas canvas, float y)
    {
        int i = 0;
        // Each stripe is 20 wide and slants by 8. Steps of 20 make them touch, and the row starts
        // and ends outside the paper so that no slanted end shows.
        for (float x = Left - 30; x < Right + 20; x += 20, i++)
        {
            using var stripe = Shapes.Svg("M 8,0 L 28,0 L 20,14 L 0,14 Z").At(x, y);
            canvas.Fill(stripe, Stripes[i % 4]);
        }
    }
}
