/*
 * Draws the match in one pass from back to front: the glow, then the dark outlines, then the
 * stick, the flame and its bright core, each laid over what came before.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Hud;

/// <summary>A burning match. Its flame sits at the top of the box.</summary>
public sealed record Match : PaperPiece
{
    protected override Margins Margins => new(190);

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float flameY = box.Top + 56;
        using var stick = Shapes.Capsule(box.Left + 10, box.Bottom, box.MidX, flameY + 30, 8);
        using var flame = NoteShapes.Of(2).At(box.MidX, flameY, .74f);
        using var core = NoteShapes.Of(2).At(box.MidX, flameY + 16, .4f);
        canvas.Glow(box.MidX, flameY, 240, Palette.Amber, 1);
        // Both outlines come before the first fill, so the sheets cover whatever part of the lines
        // falls inside the shapes, and no dark line cuts through where the flame meets the stick.
        canvas.Stroke(stick, Palette.Outline, 14);
        canvas.Stroke(flame, Palette.Outline, 16);
        canvas.Sheet(stick, "#FFE0B0", "#D98A52", shadow: 0, lip: 0);
        canvas.Sheet(flame, "#F4572F", "#FF9A2E", shadow: 0, lip: 0);
        canvas.Sheet(core, "#FFD24F", "#FFF6C4", shadow: 0, lip: 0);
    }
}
