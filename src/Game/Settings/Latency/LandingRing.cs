using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Settings;

/// <summary>Where something falls into that has to be hit.</summary>
internal sealed record LandingRing : PaperPiece
{
    protected override Margins Margins => new(60);

    /// <param name="height">Of the rope that the ring hangs on, from the lower edge of the window.</param>
    public static Painting Add(GameObject window, float height, float across)
    {
        window
            .AddPiece("rope", new(Space.Width, 6), new Strip(Skin.Amber, 4))
            .At(Anchor.Bottom, 0, height - 3);
        return window
            .AddPiece("ring", new(across), new LandingRing())
            .At(Anchor.Bottom, 0, height - across / 2);
    }

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width / 2;
        canvas.Glow(box.MidX, box.MidY, radius * 1.9f, Palette.Amber, .8f);
        using var ring = Shapes.Ring(box.MidX, box.MidY, radius, radius - 12);
        canvas.Sheet(ring, Palette.Glow, Palette.AmberLight, lift: 5);
    }
}
