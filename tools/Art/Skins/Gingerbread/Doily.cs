/*
 * Paints a portrait frame from the outside in: lace, wreath, then sweets. The lace's radius of 158
 * stays inside the 170 that the picture allows.
 */
namespace Lanternfall.Art.Skins.Gingerbread;

/// <summary>A biscuit wreath on the lace of a pastry shop.</summary>
public sealed class Doily : FrameSet
{
    protected override void Draw(SKCanvas canvas)
    {
        using var lace = Shapes.Star(158, .9f, 16, .08f);
        using var wreath = Shapes.Circle(0, 0, 130);
        // Sweets of radius 13 on this circle reach from 103 to 129, between the portrait's edge at
        // 100 and the wreath's at 130.
        using var middle = Shapes.Circle(0, 0, 116);
        canvas.Sheet(lace, "#FFFFFF", "#FFE3EA", lift: 6, shadow: .5f, lip: .6f);
        canvas.Around(
            wreath,
            51,
            _ =>
            {
                using var hole = Shapes.Circle(0, -12, 6);
                canvas.Fill(hole, "#B86A8E");
            }
        );
        canvas.Sheet(wreath, "#F4BC78", "#C27C3E", lift: 5, shadow: .45f, lip: .4f);
        canvas.Around(
            middle,
            52,
            i =>
            {
                using var sweet = Shapes.Circle(0, 0, i % 2 == 0 ? 13 : 8);
                // Halving i moves the large sweets one lane at a time: 0, 2, 4, 6 give lanes 0 to
                // 3.
                var tone = Tone.OfLane(i / 2 % 4);
                if (i % 2 == 0)
                    canvas.Sheet(sweet, tone.Light, tone.Middle, lift: 3, shadow: .4f, lip: .6f);
                else
                    canvas.Fill(sweet, SKColors.White);
            }
        );
    }
}
