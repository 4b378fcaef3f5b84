/*
 * Paints one picture of a countdown for each step: a clock, with the letters of that step in
 * front. Draw decides from the step whether the clock rings, and hands this on to DrawClock and
 * DrawBell, which tilt the clock and lift its bells. DrawClock works from the back to the front,
 * so that the tin hides the inner ends of feet, bells and hammer. DrawHours turns the same step
 * into the number of red marks.
 */
namespace Lanternfall.Art.Skins.TinToys;

/// <summary>An alarm clock runs out, a third at every beat. At "Go!" it rings.</summary>
public sealed class AlarmClock : CountdownSet
{
    /// <summary>
    /// The three discs of the clock are measured from it: 222 for the tin, 202 for the white ring
    /// and 188 for the face, which leaves borders of 20 and 14.
    /// </summary>
    private const float Radius = 196;

    protected override void Draw(SKCanvas canvas, int step)
    {
        bool rings = step == 3;
        // The tilt holds for the clock alone. Noise and letters are drawn outside this call and
        // stay upright.
        canvas.At(0, 14, 1, () => DrawClock(canvas, step, rings), rings ? -7 : 0);
        if (rings)
            DrawNoise(canvas);
        using var letters = Letters(step, 18, 270);
        // The same outline is drawn twice, first 7 lower, so that the dark edge is thicker below
        // the letters. Both must come before the coloured sheet, which covers their inner half.
        canvas.At(0, 7, 1, () => canvas.Stroke(letters, "#5C1F4A", 24));
        canvas.Stroke(letters, "#5C1F4A", 24);
        canvas.Sheet(letters, "#FF8FAA", "#DF3A63", shadow: 0, lip: 0);
        canvas.Inside(letters, () => canvas.Crescent(letters, SKColors.White.Opacity(.6f), 4, 8));
    }

    private static void DrawClock(SKCanvas canvas, int step, bool rings)
    {
        canvas.OnBothSides(0, () => DrawFoot(canvas));
        canvas.OnBothSides(0, () => DrawBell(canvas, rings));
        // It reaches down to -180, but the tin drawn next begins at -222, so 40 of its height stay
        // in sight.
        using var hammer = Shapes.Between(-13, -262, 13, -180, 9);
        canvas.Sheet(hammer, "#FFE3A0", "#D98A35", lift: 5, lip: .7f);
        using var tin = Shapes.Circle(0, 0, Radius + 26);
        using var ring = Shapes.Circle(0, 0, Radius + 6);
        using var face = Shapes.Circle(0, 0, Radius - 8);
        canvas.Sheet(tin, "#7FD4F5", "#2B76C9", lift: 14, shadow: .7f, lip: .7f);
        canvas.Sheet(ring, "#FFFFFF", "#B9C0E0", lift: 4, shadow: .4f, lip: 0);
        canvas.Sheet(face, "#FFF8E6", "#FFE6BC", shadow: 0, lip: 0);
        canvas.InnerShadow(face, Palette.PaperShadow.Opacity(.5f), 20, 9);
        DrawHours(canvas, step);
    }

    /// <summary>The time that is left is red.</summary>
    private static void DrawHours(SKCanvas canvas, int step)
    {
        using var mark = Shapes.Capsule(-24, -Radius + 30, 24, -Radius + 30, 14);
        for (int hour = 0; hour < 12; hour++)
        {
            // Step 0 leaves all twelve marks red, step 1 those from 4 to 11, step 2 those from 8
            // to 11, and step 3 none.
            string colour = hour >= step * 4 ? "#FF5C7A" : "#EBD3AE";
            canvas.At(0, 0, 1, () => canvas.Fill(mark, colour), hour * 30 + 15);
        }
    }

    private static void DrawBell(SKCanvas canvas, bool rings)
    {
        using var bell = Shapes.Svg("M -74,20 C -74,-66 74,-66 74,20 Z");
        using var knob = Shapes.Circle(0, -52, 13);
        // A ringing bell sits 14 further out and 12 higher. The knob is drawn before the bell,
        // which covers its lower part.
        canvas.At(
            rings ? 138 : 124,
            rings ? -206 : -194,
            1,
            () =>
            {
                canvas.Sheet(knob, "#FFE3A0", "#D98A35", lift: 4);
                canvas.Sheet(bell, "#FFE3A0", "#E8963A", lift: 8, lip: .8f);
            },
            34
        );
    }

    private static void DrawFoot(SKCanvas canvas)
    {
        // The upper end is about 209 from the centre and so lies under the tin, whose radius is
        // 222. A smaller tin would leave the feet hanging loose.
        using var foot = Shapes.Capsule(112, 176, 152, 238, 17);
        canvas.Sheet(foot, "#FFE3A0", "#D98A35", lift: 6, lip: .5f);
    }

    private static void DrawNoise(SKCanvas canvas)
    {
        using var arcs = Shapes.Svg(
            "M 236,-196 C 262,-176 276,-150 280,-122 M -262,-170 C -276,-148 -284,-128 -284,-104 M 214,-256 C 234,-246 250,-234 264,-218 M -214,-262 C -236,-250 -250,-238 -262,-222"
        );
        // The wide dark stroke goes first: 24 against 14 leaves a border of 5 on either side of
        // the white.
        canvas.Stroke(arcs, Palette.Night0.Opacity(.4f), 24);
        canvas.Stroke(arcs, SKColors.White, 14);
    }
}
