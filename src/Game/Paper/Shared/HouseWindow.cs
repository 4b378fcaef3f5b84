/*
 * Draws an arched window from back to front: glow, frame, glass, shutters, inner shadow and sill.
 * One arch gives both the frame and, drawn in by the thickness of the frame, the glass. The light
 * decides on the glow, the colours and the slats. Cut only passes its box and light to the static
 * Draw, which can also paint a window straight onto another canvas.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

internal enum WindowLight
{
    /// <summary>Nobody is there.</summary>
    Off,
    On,

    /// <summary>Behind closed shutters.</summary>
    Hidden,
}

/// <summary>An arched window in a house of paper.</summary>
internal sealed record HouseWindow(WindowLight Light) : PaperPiece
{
    private const float Frame = 12;

    protected override Margins Margins => new(60);

    protected override void Cut(SKCanvas canvas, SKRect box) => Draw(canvas, box, Light);

    public static void Draw(SKCanvas canvas, SKRect box, WindowLight light)
    {
        if (light == WindowLight.On)
            canvas.Glow(box.MidX, box.MidY, box.Height * .8f, Palette.Amber, .6f);
        using var frame = Arch(box, 0);
        canvas.Sheet(frame, "#FFFBF2", "#F3D3A4", 6, .35f, .7f);
        using var glass = Arch(box, Frame);
        var (top, bottom) = Glass(light);
        canvas.Sheet(glass, top, bottom, shadow: 0, lip: 0);
        // The slats run across the full box, so they are clipped to the glass or they would cross
        // the frame.
        if (light == WindowLight.Hidden)
            canvas.Inside(glass, () => DrawShutters(canvas, box));
        var shade = light == WindowLight.On ? Palette.PaperShadow : Palette.Night0;
        canvas.InnerShadow(glass, shade.Opacity(.6f));
        float sill = box.Bottom - 12;
        using var board = Shapes.Between(box.Left - 8, sill, box.Right + 8, sill + 20, 8);
        canvas.Sheet(board, "#E9B98A", "#C98A5C", 5, .35f, .5f);
    }

    private static (string Top, string Bottom) Glass(WindowLight light) =>
        light switch
        {
            WindowLight.On => ("#FFF0B0", "#FFA63A"),
            WindowLight.Hidden => ("#4FC0B4", "#23788E"),
            _ => ("#2C2370", "#43358F"),
        };

    private static void DrawShutters(SKCanvas canvas, SKRect box)
    {
        using var slat = Paints.Stroke(Palette.Hex("#145A70").Opacity(.55f), 6);
        // In a box 200 high the slats lie 34, 58 and so on up to 178 below the top, seven in all.
        for (float y = box.Top + 34; y < box.Bottom; y += 24)
            canvas.DrawLine(box.Left, y, box.Right, y, slat);
        using var gap = Paints.Stroke(Palette.AmberLight, 4);
        canvas.DrawLine(box.MidX, box.Top, box.MidX, box.Bottom, gap);
    }

    private static SKPath Arch(SKRect box, float inset)
    {
        // A box of 100 by 160 gives 42 for the frame and 42 - 12 = 30 for the glass. Both curves
        // then share their centres, which keeps the frame equally thick around the arch.
        float radius = MathF.Min(box.Width * .42f, box.Height * .5f) - inset;
        var rounded = new SKRoundRect();
        rounded.SetRectRadii(
            SKRect.Inflate(box, -inset, -inset),
            [new(radius, radius), new(radius, radius), new(12, 12), new(12, 12)]
        );
        return Shapes.Build(draw => draw.AddRoundRect(rounded, SKPathDirection.Clockwise));
    }
}
