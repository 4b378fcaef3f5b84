/*
 * Draws one picture for each step of a countdown, from 0 to 3, with a tone of its own. Steps 0 to
 * 2 show the unwound thread, the ball over it and the letters on top; step 3 has letters alone,
 * set with other measures. A step outside that range has no tone and throws.
 */
namespace Lanternfall.Art.Skins.Wool;

/// <summary>A ball of wool runs away, grows smaller and smaller, and its thread writes the last word.</summary>
public sealed class RunawayBall : CountdownSet
{
    private static readonly Tone[] Wool =
    [
        new("#FFB3C2", "#E8577C", "#8E2A54"),
        new("#FFE0A0", "#F2A03C", "#9A5620"),
        new("#B5F0C8", "#4DBE86", "#1E6A56"),
        new("#C3E6FF", "#5CA8EA", "#2B5CA6"),
    ];

    private static readonly Tone Cream = new("#FFFFFF", "#FFF0DC", "#D8B999");

    protected override void Draw(SKCanvas canvas, int step)
    {
        var wool = Wool[step];
        using var letters = Letters(step, step == 3 ? 30 : -14, step == 3 ? 470 : 270);
        if (step < 3)
        {
            DrawThread(canvas, step, wool);
            // The radius goes 196, 170, 144 while the ball turns by 0, 30 and 60 degrees, so it
            // shrinks as it rolls.
            canvas.Ball(196 - 26 * step, wool, 30 * step);
        }
        // Back to front: the shadow, a dark rim whose inner half the knitting then hides, and the
        // dashes over both.
        canvas.At(0, 8, 1, () => canvas.Stroke(letters, Palette.Night0.Opacity(.5f), 40));
        canvas.Stroke(letters, wool.Dark, 36);
        canvas.Knit(letters, Cream, 28);
        canvas.Dashes(letters, wool.Light, 5, 12, 15);
    }

    /// <summary>What has come off already.</summary>
    private static void DrawThread(SKCanvas canvas, int step, Tone wool)
    {
        using var thread = Shapes.Build(path =>
        {
            float y = 168 - 14 * step;
            path.MoveTo(60, y);
            // One more winding for each step, 44 lower than the last. At step 2 they start from y
            // = 140, 184 and 228, and the thread ends at 324.
            for (int i = 0; i <= step; i++)
            {
                path.CubicTo(190, y + 10, 240, y + 64, 130, y + 62);
                path.CubicTo(20, y + 60, -10, y + 24, -110, y + 40);
                path.CubicTo(-220, y + 56, -200, y + 100, -90, y + 96);
                y += 44;
            }
        });
        canvas.Thread(thread, wool, 17);
    }
}
