/*
 * Paints the face of a lantern in the lantern's own coordinates, with 0, 0 in its middle and y
 * growing downwards. Draw lays the blush first and then hands the canvas to the one method that
 * fits the emoji. Each of these composes its face from a few shared helpers for eyes, lids,
 * mouths, lines and drops, and from shapes of its own. Nothing is kept between calls, and what is
 * painted later covers what came before, so the order of the steps inside a face matters.
 */
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The twelve faces, around the middle of a lantern 240 wide. All lines are of the one dark plum of the cast.</summary>
internal static class EmojiFaces
{
    private const float Line = 11;
    /// <summary>
    /// From the middle of the face to the middle of one eye, so the eyes stand 92 apart. Many of
    /// the drawn lines hold the same place in their own numbers, as the closed eyes of Beam do with
    /// 24 to 68, and do not move with it.
    /// </summary>
    private const float EyeGap = 46;
    private const float EyeY = 6;

    private static readonly SKColor Throat = Palette.Hex("#6E1338");
    private static readonly SKColor Tear = Palette.Hex("#3E9BE8");

    /// <summary>
    /// Closed, as are Roar and Wail, because Open fills it and clips to it. Smirk, Frown and Wobble
    /// are open lines for Trace.
    /// </summary>
    private const string Grin =
        "M -44,44 C -16,52 16,52 44,44 C 46,78 24,94 0,94 C -24,94 -46,78 -44,44 Z";
    private const string Roar =
        "M -52,34 C -18,44 18,44 52,34 C 58,80 30,100 0,100 C -30,100 -58,80 -52,34 Z";
    private const string Smirk = "M -26,62 C -4,70 20,64 34,44";
    private const string Frown = "M -28,74 C -14,52 14,52 28,74";
    private const string Wobble =
        "M -38,66 C -30,48 -20,50 -12,60 C -4,72 8,70 14,58 C 20,48 32,50 38,62";
    private const string Wail =
        "M -36,86 C -38,52 -20,44 0,44 C 20,44 38,52 36,86 C 14,78 -14,78 -36,86 Z";

    public static void Draw(SKCanvas canvas, Emoji emoji)
    {
        // Comes first, so that tears and glasses lie over it.
        Blush(canvas);
        // Happy has no arm of its own and gets Beam, as would a value outside the enum.
        Action<SKCanvas> face = emoji switch
        {
            Emoji.Laughing => Laugh,
            Emoji.Love => Adore,
            Emoji.Clown => Clown,
            Emoji.Cool => ShowOff,
            Emoji.Eyeglass => Study,
            Emoji.Confused => Wonder,
            Emoji.Surprise => Gape,
            Emoji.Depression => Mope,
            Emoji.Crying => Cry,
            Emoji.Angry => Rage,
            Emoji.Dislike => Refuse,
            _ => Beam,
        };
        face(canvas);
    }

    private static void Beam(SKCanvas canvas)
    {
        Trace(canvas, "M -68,12 C -60,-18 -32,-18 -24,12 M 24,12 C 32,-18 60,-18 68,12");
        Open(canvas, Grin, teeth: 56);
    }

    private static void Laugh(SKCanvas canvas)
    {
        Trace(canvas, "M -72,-12 L -32,6 L -72,24 M 72,-12 L 32,6 L 72,24");
        Open(canvas, Roar, teeth: 50);
        // The two drops are mirror images, so both the place and the angle change their sign.
        Drop(canvas, -106, 26, .9f, 62);
        Drop(canvas, 106, 26, .9f, -62);
    }

    private static void Adore(SKCanvas canvas)
    {
        canvas.OnBothSides(
            0,
            () =>
            {
                using var heart = NoteShapes.Of(1).At(EyeGap, 2, .46f, 8);
                // Half of this line falls inside the heart and is covered by the sheet that
                // follows, so 5.5 of its 11 units stay visible. The other outlined shapes that are
                // stroked before they are filled work in the same way.
                canvas.Stroke(heart, Palette.Outline, Line);
                canvas.Sheet(heart, "#FF5C86", "#D31F55", shadow: 0, lip: 0);
                using var shine = Shapes.Circle(EyeGap - 12, -10, 6);
                canvas.Fill(shine, SKColors.White);
            }
        );
        Open(canvas, Grin);
    }

    private static void Clown(SKCanvas canvas)
    {
        canvas.OnBothSides(
            0,
            () =>
            {
                using var patch = Shapes.Star(37, .62f, 4, .2f).At(EyeGap + 4, 0);
                canvas.Fill(patch, "#7FD6F7");
            }
        );
        Eyes(canvas, 15, 21);
        // The larger mouth gives only a broad red line. Open then paints the smaller one over its
        // inner side, and what remains around it looks like painted lips.
        using (var lips = Shapes.Svg(Roar))
            canvas.Stroke(lips, "#F0405C", 24);
        Open(canvas, Grin, teeth: 56);
        // After the mouth, since with its line it reaches down to 53.5, past the middle of the
        // upper lip at 50.
        using var nose = Shapes.Circle(0, 26, 22);
        canvas.Stroke(nose, Palette.Outline, Line);
        canvas.Sheet(nose, "#FF7A7A", "#DF2A4A", shadow: 0, lip: 0);
        using var shine = Shapes.Circle(-8, 18, 6);
        canvas.Fill(shine, SKColors.White);
    }

    private static void ShowOff(SKCanvas canvas)
    {
        using var glasses = Shapes.Svg(
            "M -96,-22 L 96,-22 C 98,14 84,34 54,34 C 30,34 16,20 12,-2 L -12,-2 C -16,20 -30,34 -54,34 C -84,34 -98,14 -96,-22 Z"
        );
        canvas.Stroke(glasses, Palette.Outline, 9);
        canvas.Sheet(glasses, "#4A3A9E", "#1B1248", shadow: 0, lip: 0);
        using var shine = Shapes.Svg("M -74,18 L -48,-12 M -54,22 L -38,4 M 34,18 L 60,-12");
        canvas.Inside(glasses, () => canvas.Stroke(shine, SKColors.White.Opacity(.75f), 9));
        Trace(canvas, Smirk);
    }

    private static void Study(SKCanvas canvas)
    {
        canvas.OnBothSides(
            0,
            () =>
            {
                // Under the eyes, so that the pale glass does not dim them.
                using var lens = Shapes.Circle(EyeGap, EyeY, 41);
                canvas.Fill(lens, SKColors.White.Opacity(.62f));
            }
        );
        Eyes(canvas, 17, 24);
        // Both rings in one path, each with a radius of 41 around 46, 6 like the lenses. These
        // numbers must follow EyeGap and EyeY if those change.
        using var frame = Shapes.Svg(
            "M -87,6 A 41,41 0 1 1 -5,6 A 41,41 0 1 1 -87,6 M 87,6 A 41,41 0 1 1 5,6 A 41,41 0 1 1 87,6"
        );
        // The dark line of 19 under the yellow one of 9 leaves 5 dark units on either side. The
        // rings are 10 apart, so their dark lines meet in the middle as a bridge.
        canvas.Stroke(frame, Palette.Outline, 19);
        canvas.Stroke(frame, "#FFC53D", 9);
        Trace(canvas, "M -72,-52 Q -50,-64 -28,-56 M 26,-62 Q 50,-74 74,-58");
        Trace(canvas, "M -18,70 C -8,80 12,80 22,66");
    }

    private static void Wonder(SKCanvas canvas)
    {
        // One eye wide and one narrow, which Eyes can't do with its single size.
        Eye(canvas, -EyeGap, 22, 31);
        Eye(canvas, EyeGap, 15, 20);
        Trace(canvas, "M -70,-44 Q -46,-62 -22,-46 M 24,-20 L 70,-28");
        Trace(canvas, Wobble);
    }

    private static void Gape(SKCanvas canvas)
    {
        canvas.OnBothSides(
            0,
            () =>
            {
                using var white = Shapes.Oval(EyeGap, 0, 32, 38);
                canvas.Stroke(white, Palette.Outline, Line);
                canvas.Fill(white, SKColors.White);
                // Two units nearer to the middle than the white, and mirrored, so both eyes squint
                // a little.
                using var pupil = Shapes.Circle(EyeGap - 2, 0, 13);
                canvas.Fill(pupil, Palette.Outline);
            }
        );
        Open(
            canvas,
            "M 0,50 C 20,50 26,64 26,76 C 26,94 14,102 0,102 C -14,102 -26,94 -26,76 C -26,64 -20,50 0,50 Z"
        );
    }

    private static void Mope(SKCanvas canvas)
    {
        Eyes(canvas, 22, 27);
        // After the eyes that it covers and before the line that marks its lower edge.
        Lid(canvas, 22, 27, "M 16,-30 L 78,-30 L 78,14 L 16,0 Z", "#A3A8D2");
        Trace(canvas, "M -74,12 L -22,0 M 74,12 L 22,0");
        Trace(canvas, Frown);
        Drop(canvas, -86, -62, .5f, 0);
        Drop(canvas, 92, -70, .5f, 0);
    }

    private static void Cry(SKCanvas canvas)
    {
        canvas.OnBothSides(
            0,
            () =>
            {
                using var stream = Shapes.Svg(
                    "M 30,10 L 64,10 C 64,44 72,66 82,90 C 66,104 44,104 34,96 C 30,66 30,40 30,10 Z"
                );
                canvas.Sheet(stream, "#E9FAFF", "#8AD2FA", shadow: 0, lip: 0);
                // The two long sides of the stream again, without its top and bottom, so that the
                // water has no line across it. A change to one path belongs in the other as well.
                using var edge = Shapes.Svg(
                    "M 64,10 C 64,44 72,66 82,90 M 30,10 C 30,40 30,66 34,96"
                );
                canvas.Stroke(edge, Tear, 6);
            }
        );
        // Over the streams, whose flat upper ends would otherwise lie on top of the closed eyes.
        Trace(canvas, "M -72,0 C -62,20 -32,20 -22,2 M 72,0 C 62,20 32,20 22,2");
        Trace(canvas, "M -72,-36 L -34,-50 M 72,-36 L 34,-50");
        Open(canvas, Wail);
    }

    private static void Rage(SKCanvas canvas)
    {
        Eyes(canvas, 22, 28);
        Lid(canvas, 22, 28, "M 10,-44 L 82,-44 L 82,-26 L 10,6 Z", "#F57460");
        // Thicker than other lines, and laid along the slanting edge of the lids, which it hides.
        using (var brows = Shapes.Svg("M -78,-30 L -18,2 M 78,-30 L 18,2"))
            canvas.Stroke(brows, Palette.Outline, 17);
        using var teeth = Shapes.Between(-42, 50, 42, 88, 15);
        canvas.Fill(teeth, "#FFF8EA");
        canvas.Stroke(teeth, Palette.Outline, Line);
        // The line at 69 halves the teeth between 50 and 88, and those at -15 and 15 part each row
        // into three.
        using var gaps = Shapes.Svg("M -42,69 L 42,69 M -15,52 L -15,86 M 15,52 L 15,86");
        canvas.Stroke(gaps, Palette.Outline, 6);
    }

    private static void Refuse(SKCanvas canvas)
    {
        Eyes(canvas, 21, 27);
        Lid(canvas, 21, 27, "M 14,-32 L 80,-32 L 80,2 L 14,2 Z", "#8DD8C8");
        Trace(canvas, "M -74,2 L -20,2 M 74,2 L 20,2");
        Trace(canvas, "M -34,68 C -22,54 -2,54 8,62");
        // A hand and a thumb that points down, as one path, so that no dark line parts them. It
        // comes last because it reaches past the globe and over the foot.
        using var fist = Scissors.Union(
            Shapes.Between(40, 48, 122, 96, 20),
            Shapes.Between(52, 70, 84, 138, 16)
        );
        canvas.Stroke(fist, Palette.Outline, 22);
        canvas.Sheet(fist, "#FFF6DC", "#FFD08A", shadow: 0, lip: 0);
        using var fingers = Shapes.Svg("M 96,64 L 118,64 M 96,80 L 118,80");
        canvas.Stroke(fingers, Palette.Outline, 6);
    }

    private static void Eyes(SKCanvas canvas, float width, float height)
    {
        // Painted twice instead of mirrored, so that the light sits at the upper left in both
        // eyes.
        Eye(canvas, -EyeGap, width, height);
        Eye(canvas, EyeGap, width, height);
    }

    private static void Eye(SKCanvas canvas, float x, float width, float height)
    {
        using var ball = Shapes.Oval(x, EyeY, width, height);
        // Offsets and sizes are shares of the eye, so the lights fit any eye: with a width of 22
        // the spark lies 7.48 to the right.
        using var light = Shapes.Oval(
            x - width * .28f,
            EyeY - height * .36f,
            width * .4f,
            width * .45f
        );
        using var spark = Shapes.Circle(x + width * .34f, EyeY + height * .34f, width * .18f);
        canvas.Fill(ball, Palette.Outline);
        canvas.Fill(light, SKColors.White);
        canvas.Fill(spark, SKColors.White);
    }

    /// <summary>Covers a part of both eyes in the colour of the paper around them.</summary>
    /// <param name="line">Over the right eye.</param>
    private static void Lid(SKCanvas canvas, float width, float height, string line, string colour)
    {
        // Slightly larger than the eye, so that no dark rim shows around the lid, yet it keeps the
        // lid off the rest of the face. The colour has to lie between the two tones that
        // EmojiLantern gives the same emoji; #A3A8D2 stands between #C3C6E6 and #7F86BC.
        using var eye = Shapes.Oval(EyeGap, EyeY, width + 2, height + 2);
        using var lid = Shapes.Svg(line);
        canvas.OnBothSides(0, () => canvas.Inside(eye, () => canvas.Fill(lid, colour)));
    }

    private static void Trace(SKCanvas canvas, string line)
    {
        using var path = Shapes.Svg(line);
        canvas.Stroke(path, Palette.Outline, Line);
    }

    /// <param name="teeth">How far down the upper row of teeth reaches; none without it.</param>
    private static void Open(SKCanvas canvas, string mouth, float teeth = 0)
    {
        using var lips = Shapes.Svg(mouth);
        var bounds = lips.TightBounds;
        // Its middle lies on the lowest point of the mouth, so the clip leaves only the upper
        // part.
        using var tongue = Shapes.Oval(0, bounds.Bottom, bounds.Width * .3f, bounds.Height * .36f);
        // The value of teeth is a height on the face and not a length: in Grin, which begins at
        // 44, 56 gives a row of 12. Without teeth the row is built but not painted.
        using var row = Shapes.Between(bounds.Left, bounds.Top, bounds.Right, teeth);
        canvas.Fill(lips, Throat);
        canvas.Inside(
            lips,
            () =>
            {
                canvas.Fill(tongue, "#FF7A86");
                if (teeth > 0)
                    canvas.Fill(row, "#FFF8EA");
            }
        );
        // Last, to cover the edges of tongue and teeth.
        canvas.Stroke(lips, Palette.Outline, Line * .9f);
    }

    private static void Blush(SKCanvas canvas) =>
        canvas.OnBothSides(
            0,
            () =>
            {
                using var blush = Paints.Fill(Palette.Hex("#FF5A6E").Opacity(.42f)).Blur(5);
                canvas.DrawOval(84, 40, 20, 13, blush);
            }
        );

    private static void Drop(SKCanvas canvas, float x, float y, float size, float degrees)
    {
        using var drop = Shapes
            .Svg(
                "M 0,-26 C 8,-10 18,0 18,12 C 18,24 9,30 0,30 C -9,30 -18,24 -18,12 C -18,0 -8,-10 0,-26 Z"
            )
            .At(x, y, size, degrees);
        // The path was scaled, not the canvas, so the line keeps its 10 units even on a drop of
        // half size, which is 28 high.
        canvas.Stroke(drop, Palette.Outline, 10);
        canvas.Sheet(drop, "#DDF6FF", "#6CC8FA", shadow: 0, lip: 0);
    }
}
