/*
 * Strokes the line of the lips twice and fills throat, tongue and teeth in between, so that the
 * second stroke covers their cut edges.
 */
namespace Lanternfall.Art.Characters;

/// <summary>Draws a mouth, its middle at 0, 0.</summary>
public static class MouthPainter
{
    private static readonly SKColor Throat = Palette.Hex("#6E1338");
    private static readonly SKColor Tongue = Palette.Hex("#FF7A86");
    private static readonly SKColor Ivory = Palette.Hex("#FFF8EA");

    public static void Draw(SKCanvas canvas, Face face, Mouth mouth)
    {
        var lips = Mouths.Of(mouth == Mouth.Smile ? face.RestingMouth : mouth);
        // Pressed lips wear the lipstick as their filling instead, so their line stays dark.
        var paint = lips is { IsOpen: true, ArePressed: false } ? face.Lipstick : null;
        // Under lipstick the dark stroke reaches 9 units outwards and the coloured one 4.5, which
        // leaves a dark rim of 4.5.
        canvas.Stroke(lips.Shape, Palette.Outline, paint == null ? 8 : 18);
        if (lips.IsOpen)
            canvas.Inside(lips.Shape, () => DrawInside(canvas, lips, face));
        canvas.Stroke(lips.Shape, paint ?? Palette.Outline, paint == null ? 8 : 9);
    }

    private static void DrawInside(SKCanvas canvas, Lips lips, Face face)
    {
        canvas.Fill(lips.Shape, lips.ArePressed ? face.Lipstick ?? Tongue : Throat);
        if (lips.Tongue != null)
            canvas.Fill(lips.Tongue, Tongue);
        if (lips.Teeth != null)
            canvas.Fill(face.Teeth ?? lips.Teeth, Ivory);
        // The bite belongs to the usual rows and would not fit a face's own teeth.
        if (lips.Bite != null && face.Teeth == null)
            canvas.Stroke(lips.Bite, Palette.Outline, 5);
    }
}
