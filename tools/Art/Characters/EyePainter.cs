/*
 * Draws one eye per call of Draw, in one of three ways that depend on the look. Closed looks are a
 * single stroke and end there; half-closed ones get a full ball with a coloured lid over it; the
 * others get a ball cut off by a slanted edge. A frown line or lashes come last, on top. The
 * caller moves the canvas to the middle of the eye first, and side mirrors whatever is not
 * symmetrical.
 */
namespace Lanternfall.Art.Characters;

/// <summary>Eyes, drawn around 0, 0 with the same soft plum line as everything else on a face.</summary>
public sealed class EyePainter(SKCanvas canvas, Face face, Pose pose)
{
    private const float Line = 9;

    /// <summary>Those of the right eye, in widths and heights of the eye.</summary>
    private static readonly SKPath Lashes = Shapes.Svg(
        "M .72,-.72 Q 1.15,-.85 1.42,-1.12 M .95,-.36 Q 1.3,-.4 1.6,-.58"
    );

    /// <summary>
    /// Both are half measures, so the ball reaches from -width to width and from -height to height.
    /// </summary>
    private readonly float width = face.EyeWidth;
    private readonly float height = face.EyeHeight;
    /// <summary>
    /// Open means whatever the face shows at rest, so a face that rests half-closed gets a lid here
    /// although the pose asks for open eyes.
    /// </summary>
    private readonly Eyes look = pose.Eyes == Eyes.Open ? face.RestingEyes : pose.Eyes;

    /// <param name="side">-1 for the left eye of the picture, 1 for the right one.</param>
    public void Draw(int side)
    {
        if (Closed(side) is { } arc)
        {
            canvas.Stroke(arc, Palette.Outline, Line);
            return;
        }
        if (look is Eyes.Half or Eyes.Sleepy)
        {
            DrawBall(isLowered: true);
            DrawSoftLid(side * (look == Eyes.Half ? -.12f : .34f));
        }
        else
        {
            using var visible = Visible(side);
            // Angry and sad eyes lose their upper part, so their spark has to sit lower to remain
            // in view.
            canvas.Inside(visible, () => DrawBall(isLowered: look != Eyes.Open));
        }
        // The frown takes the place of lashes, and closed looks have returned before this point,
        // so they get neither.
        if (look == Eyes.Angry)
            DrawFrown(side);
        else if (face.Lashes)
            DrawLashes(side);
    }

    private SKPath? Closed(int side)
    {
        float wide = width * .95f;
        float bow = width * .6f;
        // Happy arches upwards, Calm hangs down, and Shut is an angle whose tip points towards the
        // nose. Null means that the eye has a ball to draw.
        return look switch
        {
            Eyes.Happy => Shapes.Svg(
                $"M {-wide},{height * .22f} C {-bow},{-height * .62f} {bow},{-height * .62f} {wide},{height * .22f}"
            ),
            Eyes.Calm => Shapes.Svg(
                $"M {-wide},{-height * .1f} C {-bow},{height * .5f} {bow},{height * .5f} {wide},{-height * .1f}"
            ),
            Eyes.Shut => Shapes.Svg(
                $"M {side * width},{-height * .42f} L {-side * width * .8f},0 L {side * width},{height * .42f}"
            ),
            _ => null,
        };
    }

    /// <summary>What a frown or a worry leaves of the eye.</summary>
    private SKPath Visible(int side)
    {
        // The edge falls towards the nose when angry and away from it when sad. Otherwise it lies
        // at twice the height above the middle, beyond the ball, and cuts nothing.
        var (top, slope) = look switch
        {
            Eyes.Angry => (-.42f * height, -.62f * side * width),
            Eyes.Sad => (-.5f * height, .5f * side * width),
            _ => (-2 * height, 0),
        };
        float wide = width * 2;
        return Shapes.Svg(
            $"M {-wide},{top - slope} L {wide},{top + slope} L {wide},{height * 3} L {-wide},{height * 3} Z"
        );
    }

    private void DrawBall(bool isLowered)
    {
        float turn = pose.Turn;
        using var ball = Shapes.Oval(0, 0, width, height);
        using var iris = Paints.Fill(face.Iris);
        using var light = Paints.Fill(Palette.Mix(face.Iris, SKColors.White, .5f));
        using var spark = Paints.Fill(SKColors.White);
        canvas.Fill(ball, Palette.Outline);
        canvas.Inside(
            ball,
            () =>
            {
                // The iris reaches from .18 to 1.3 of the height, so the clip trims it below and
                // the dark ball remains as the pupil above.
                canvas.DrawOval(turn * 3, height * .74f, width * .86f, height * .56f, iris);
                canvas.DrawOval(turn * 3, height * .98f, width * .6f, height * .34f, light);
            }
        );
        // For a height of 50 the spark drops from -20 to 1 when lowered, before the nod moves it.
        float sparkY = height * (isLowered ? .02f : -.4f) + pose.Nod * height * .12f;
        canvas.DrawOval(
            -width * .26f + turn * width * .22f,
            sparkY,
            width * .4f,
            width * .45f,
            spark
        );
        canvas.DrawCircle(width * .36f + turn * width * .1f, height * .3f, width * .17f, spark);
    }

    private void DrawFrown(int side)
    {
        float wide = width * 1.05f;
        // A tilt of .33 over 1.05 widths is nearly the slope of the angry cut in Visible, .62 over
        // 2, and both cross the middle at -.42 of the height. Change them together, or the line
        // leaves the edge of the eye.
        float tilt = side * width * .33f;
        using var line = Shapes.Svg(
            $"M {-wide},{height * -.42f + tilt} L {wide},{height * -.42f - tilt}"
        );
        canvas.Stroke(line, Palette.Outline, Line);
    }

    /// <summary>A lid with a colour of its own, which hangs half down without looking cross.</summary>
    private void DrawSoftLid(float slope)
    {
        float wide = width * 1.2f;
        float high = -height * 1.2f;
        // A positive slope lowers the right end. Draw multiplies it by side, so sleepy lids droop
        // outwards and half-closed ones dip slightly towards the nose.
        float left = -height * .12f - slope * width;
        float right = -height * .12f + slope * width;
        float middle = (left + right) / 2 + height * .16f;
        using var ball = Shapes.Oval(0, 0, width, height);
        // The shape reaches beyond the ball at the sides and above, so that the clip leaves only
        // the lower edge of its outline visible.
        using var above = Shapes.Svg(
            $"M {-wide},{left} Q 0,{middle} {wide},{right} L {wide},{high} L {-wide},{high} Z"
        );
        canvas.Inside(
            ball,
            () =>
            {
                canvas.Fill(above, face.Lid);
                canvas.Stroke(above, Palette.Outline, Puppet.FineLine);
            }
        );
        // The lid has covered the dark rim of the ball, so the rim is drawn again, outside the
        // clip.
        canvas.Stroke(ball, Palette.Outline, Puppet.FineLine);
    }

    private void DrawLashes(int side)
    {
        // The negative scale mirrors the lashes for the left eye. The path is scaled before it is
        // stroked, which keeps the line equally thick on eyes of any size.
        using var pair = Lashes.Transformed(SKMatrix.CreateScale(side * width, height));
        canvas.Stroke(pair, Palette.Outline, 7.5f);
    }
}
