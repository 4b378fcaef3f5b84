/*
 * Draws the round grip of a control in one of three states, which decide its skin, the colour of
 * its flame and whether light surrounds it. Cut paints from back to front: warmth, disc, flame.
 */
using Lanternfall.Engine.Drawing;
using SkiaSharp;

namespace Lanternfall.Game.Paper;

/// <summary>The round grip of switches and sliders, with a flame in it.</summary>
public sealed record Lamp(LampState State) : PaperPiece
{
    protected override Margins Margins => new(40);

    private Skin Skin =>
        State switch
        {
            LampState.Out => Skin.Violet,
            LampState.Useless => Skin.Unlit,
            _ => Skin.Paper,
        };

    private SKColor Flame =>
        State switch
        {
            LampState.Out => Palette.Night3,
            LampState.Useless => Skin.Unlit.Ink,
            _ => Palette.Ember,
        };

    protected override void Cut(SKCanvas canvas, SKRect box)
    {
        float radius = box.Width / 2;
        // Painted before the disc, which covers its middle, so only a soft edge of light around
        // the lamp is seen.
        if (State == LampState.Burning)
            using (var warmth = Paints.Fill(Palette.Amber.Opacity(.8f)).Blur(radius * .42f))
                canvas.DrawCircle(box.MidX, box.MidY, radius * 1.16f, warmth);
        using var lamp = Shapes.Circle(box.MidX, box.MidY, radius);
        using var fill = Skin.Paint(box);
        canvas.Sheet(
            lamp,
            fill,
            lift: 4,
            lip: .6f,
            shade: State == LampState.Out ? Palette.Night0 : Palette.PaperShadow
        );
        // The scale follows the radius: a point 40 units from the icon's centre lands at half the
        // radius, whatever the size of the lamp.
        using var flame = IconShapes.Of(Icon.Flame).At(box.MidX, box.MidY, radius * .0125f);
        canvas.Fill(flame, Flame);
    }
}

public enum LampState
{
    Out,
    Burning,

    /// <summary>It cannot be used now.</summary>
    Useless,
}
