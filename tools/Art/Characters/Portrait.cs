/*
 * Paints a character's head and body into a round badge, with a strip above the circle left open
 * so that the head can rise over the rim. Icon calls Draw with a fixed radius and fixed bounds;
 * Draw lays down the frame and then the figure without its hands, clipped by Window. The
 * character's Badge supplies poses, colours and framing, except that a beaten one gets the cold
 * colours here.
 */
using Lanternfall.Art.Sheets;

namespace Lanternfall.Art.Characters;

public enum Mood
{
    Ordinary,
    Winning,
    Beaten,
}

/// <summary>The round icon of a character: the head peeps out over the rim.</summary>
public static class Portrait
{
    private static readonly SKColor ColdRim = Palette.Hex("#8D80BC");
    private static readonly SKColor ColdTop = Palette.Hex("#5D5490");
    private static readonly SKColor ColdBottom = Palette.Hex("#332B66");

    /// <summary>
    /// A portrait as the health bar shows it. All icons are of one size, the middle of the frame at the same place.
    /// </summary>
    public static Cutout Icon(Character who, Mood mood)
    {
        // The bounds leave 18 units beside and below this radius, and 64 above it for the head.
        // They don't follow from the radius, so change both together.
        const int radius = 72;
        return Cutout.Framed(
            canvas => Draw(canvas, who, 0, 0, radius, mood),
            new(-90, -136, 90, 90)
        );
    }

    /// <summary>x, y is the middle of the round frame.</summary>
    public static void Draw(
        SKCanvas canvas,
        Character who,
        float x,
        float y,
        float radius,
        Mood mood = Mood.Ordinary
    )
    {
        DrawFrame(canvas, who.Badge, x, y, radius, mood == Mood.Beaten);
        var badge = who.Badge;
        var pose = mood switch
        {
            Mood.Winning => badge.Winning,
            Mood.Beaten => badge.Beaten,
            _ => badge.Ordinary ?? who[Move.Idle],
        };
        // Badge.Reach is the length in figure units that fills the radius: a reach of 144 at
        // radius 72 gives a scale of .5. Badge.X and Y are in the same units, hence they are
        // scaled too.
        float scale = radius / badge.Reach;
        using var window = Window(badge, x, y, radius);
        canvas.Inside(
            window,
            () =>
                who.Figure.WithoutHands.Draw(
                    canvas,
                    pose,
                    x + badge.X * scale,
                    y + badge.Y * scale,
                    scale,
                    glow: false
                )
        );
    }

    private static void DrawFrame(
        SKCanvas canvas,
        Badge badge,
        float x,
        float y,
        float radius,
        bool isCold
    )
    {
        using var shadow = Paints.Fill(Palette.Night0.Opacity(.5f)).Blur(radius * .12f);
        using var paper = Paints.Fill(Palette.Paper);
        using var ring = Paints.Fill(isCold ? ColdRim : badge.Rim);
        using var back = Paints.Vertical(
            y - radius,
            y + radius,
            isCold ? ColdTop : badge.Top,
            isCold ? ColdBottom : badge.Bottom
        );
        // From the largest to the smallest, so that each circle leaves a band of the one below: at
        // radius 72, 7.2 of paper and 7.2 of ring.
        canvas.DrawCircle(x, y + radius * .1f, radius, shadow);
        canvas.DrawCircle(x, y, radius, paper);
        canvas.DrawCircle(x, y, radius * .9f, ring);
        canvas.DrawCircle(x, y, radius * .8f, back);
        if (!isCold)
            canvas.Glow(x, y, radius * .8f, badge.Rim, .5f);
    }

    private static SKPath Window(Badge badge, float x, float y, float radius)
    {
        // PopWidth is half the width of the opening and PopFrom its lower edge above the middle,
        // both in radii. The lower edge must lie inside the .8 circle, or a gap cuts the neck.
        float half = radius * badge.PopWidth;
        return Scissors.Union(
            Shapes.Circle(x, y, radius * .8f),
            Shapes.Between(x - half, y - radius * 2.2f, x + half, y - radius * badge.PopFrom)
        );
    }
}
