/*
 * Paints the ball and its halo once, at the scale that the view has where the ball is, and later
 * only places these two pictures. The constructor fixes that scale, so another view needs a new
 * ball. DrawLight lays halo and shadow flat on the water, Draw puts the ball itself anywhere above
 * it.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.TilesHop;

/// <summary>The ball: a paper lantern with a flame for a tail, seen from behind. It is of the cast, so it has an outline.</summary>
internal sealed class HopBall
{
    public const float Radius = 0.8f;
    /// <summary>
    /// Half the side of the ball's picture, in units. The flame's tip lies about 1.4 above the
    /// middle, so outline and tail have room, and Draw starts at minus this to bring the middle
    /// onto its point.
    /// </summary>
    private const float Pad = 1.9f;

    private readonly Picture ball;
    private readonly Picture halo;
    private readonly float unit;

    public HopBall(HopView view)
    {
        unit = view.UnitAt(HopView.Behind);
        ball = Paint(2 * Pad, 2 * Pad, PaintBall);
        // The glow's radius of 3.4 leaves 0.1 free on each side of the 7 units.
        halo = Paint(7, 7, static canvas => canvas.Glow(0, 0, 3.4f, Palette.Amber, 0.85f));
    }

    public IReadOnlyList<Picture> Pictures => [ball, halo];

    /// <summary>The light that it throws on the water, and the place where it would land.</summary>
    public void DrawLight(SKCanvas canvas, SKPoint below, float slant, float height, SKPaint paint)
    {
        // Fades as the ball rises: 1 on the water, 0.3 at a height of 5, nothing at about 7.1.
        float strength = 1 - height * 0.14f;
        // An empty area at the point, grown to both sides; the slant flattens it like a circle
        // seen on the water.
        var area = SKRect.Create(below.X, below.Y, 0, 0);
        area.Inflate(3.4f * unit, 3.4f * unit * slant);
        paint.Color = SKColors.White.Opacity(strength);
        paint.BlendMode = SKBlendMode.Plus;
        canvas.DrawImage(halo.Image, area, HopSeries.Smooth, paint);
        // The shadow has to darken, which adding cannot do, so the usual blending comes back
        // first.
        paint.BlendMode = SKBlendMode.SrcOver;
        paint.Color = Palette.Night0.Opacity(0.4f * strength);
        canvas.DrawOval(below.X, below.Y, 0.72f * unit, 0.72f * unit * slant, paint);
        // The paint belongs to the caller. Left as it was, the shadow's opacity would also weaken
        // pictures drawn with it later.
        paint.Color = SKColors.White;
    }

    /// <param name="wide">How it is stretched by its own speed.</param>
    public void Draw(SKCanvas canvas, SKPoint middle, float wide, float high, float degrees)
    {
        canvas.Save();
        canvas.Translate(middle.X, middle.Y);
        canvas.RotateDegrees(degrees);
        // Stretches before it turns and moves, as the last call acts first on the picture: wide
        // and high follow the ball's own axes.
        canvas.Scale(wide, high);
        canvas.DrawImage(ball.Image, -Pad * unit, -Pad * unit, HopSeries.Smooth);
        canvas.Restore();
    }

    private Picture Paint(float width, float height, Action<SKCanvas> paint)
    {
        var size = new SKSizeI((int)(width * unit), (int)(height * unit));
        return Picture.Paint(
            size.Width,
            size.Height,
            canvas =>
            {
                // From here the painters count in units around the middle, whatever the size in
                // pixels.
                canvas.Translate(size.Width / 2f, size.Height / 2f);
                canvas.Scale(unit);
                paint(canvas);
            }
        );
    }

    private static void PaintBall(SKCanvas canvas)
    {
        using var flame = Shapes
            .Svg(
                "M -38,12 C -58,-20 -40,-44 -42,-66 C -26,-58 -20,-44 -14,-34 C -14,-64 0,-86 16,-102 C 14,-74 42,-54 40,-20 C 40,-6 36,6 32,12 Z"
            )
            .At(0.02f, -0.72f, 0.0066f);
        using var body = Shapes.Circle(0, 0, Radius);
        // Both outlines come before any filling, so the fillings cover their inner halves and no
        // line parts the flame from the ball.
        foreach (var part in new[] { flame, body })
            canvas.Stroke(part, Palette.Outline, 0.18f);
        using (var fire = Paints.Vertical(-1.4f, -0.7f, Palette.Amber, Palette.Ember))
            canvas.DrawPath(flame, fire);
        using (var inner = flame.At(0, -0.34f, 0.56f))
            canvas.Fill(inner, Palette.Glow);
        canvas.Inside(body, () => PaintStripes(canvas));
        canvas.Crescent(body, Palette.Hex("#A8323C").Opacity(0.42f), -0.15f, -0.12f);
        using var shine = Shapes.Oval(0, 0, 0.13f, 0.2f).At(-0.43f, -0.32f, 1, 36);
        canvas.Fill(shine, SKColors.White.Opacity(0.95f));
    }

    /// <summary>Strips of paper from pole to pole, lit from inside.</summary>
    private static void PaintStripes(SKCanvas canvas)
    {
        canvas.RotateDegrees(-14);
        float[] halves = [1, 0.72f, 0.27f];
        // From wide to narrow, each over the one before, so only the sides of the wider strips
        // stay visible. Slightly higher than the ball, they leave no gap at the poles, and Inside
        // cuts off the rest.
        for (int i = 0; i < halves.Length; i++)
        {
            using var strip = Shapes.Oval(0, 0, halves[i] * Radius, Radius * 1.02f);
            using var paper =
                i % 2 == 0
                    ? Paints.Vertical(-Radius, Radius, Palette.Amber, Palette.Ember)
                    : Paints.Vertical(-Radius, Radius, SKColors.White, Palette.AmberLight);
            canvas.DrawPath(strip, paper);
        }
        using var pole = Shapes.Oval(0, -0.74f, 0.34f, 0.15f);
        canvas.Fill(pole, Palette.Berry);
        canvas.Glow(-0.15f, -0.1f, 0.9f, Palette.Glow, 0.5f);
    }
}
