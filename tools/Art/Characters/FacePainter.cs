/*
 * Draws cheeks, eyes, brows, mouth and beard as a rigid group that follows the bent glass. Draw
 * runs two passes through OnGlass, which moves the canvas to the face's place on the bend and
 * turns it. Within a pass, positions count from the point between the eyes, and small extra shifts
 * by the pose's Turn let some features slide further than others.
 */
namespace Lanternfall.Art.Characters;

/// <summary>Lays a face on the glass that carries it, turned and bent along with it.</summary>
public sealed class FacePainter(SKCanvas canvas, Figure figure, Pose pose, PartPainter parts)
{
    private static readonly int[] Sides = [-1, 1];

    /// <summary>
    /// The eyes read their colours from this copy, so EyePainter needs no toning of its own.
    /// </summary>
    private readonly Face face = figure.Face with
    {
        Iris = parts.Tone(figure.Face.Iris),
        Lid = parts.Tone(figure.Face.Lid),
    };

    public void Draw(Part glass, Bend bend)
    {
        // Only the blush is clipped to the glass; brows, mouth and beard may reach over its edge.
        using (var edge = bend.Warp(glass.Shape))
            canvas.Inside(edge, () => OnGlass(bend, DrawCheeks));
        OnGlass(bend, DrawFeatures);
    }

    private void OnGlass(Bend bend, Action draw)
    {
        // Bend moves and turns the face but does not warp it, so its features keep their shape.
        var middle = bend.Map(face.X, face.Y);
        canvas.At(
            middle.X,
            middle.Y,
            1,
            () =>
            {
                canvas.Translate(pose.Turn * face.Slide, pose.Nod * face.Drop);
                draw();
            },
            bend.Angle(face.Y)
        );
    }

    private void DrawCheeks()
    {
        using var blush = Paints.Fill(face.Cheek.Opacity(.55f)).Blur(5);
        foreach (int side in Sides)
            canvas.DrawOval(side * face.CheekGap + pose.Turn * 6, face.CheekY, 19, 12, blush);
    }

    private void DrawFeatures()
    {
        var eyes = new EyePainter(canvas, face, pose);
        foreach (int side in Sides)
            canvas.At(side * face.EyeGap + pose.Turn * 3, face.EyeY, 1, () => eyes.Draw(side));
        foreach (int side in Sides)
            DrawBrow(side);
        // This shift stays in force for the mouth and the beard, so the order matters. At a Turn
        // of 1 and a Slide of 15 the eyes move by 18 and the mouth by 21.
        canvas.Translate(pose.Turn * 6, 0);
        canvas.At(
            0,
            face.MouthY,
            face.MouthSize,
            () => MouthPainter.Draw(canvas, face, pose.Mouth)
        );
        // The canvas already carries the bend, so passing it on here would apply it twice.
        parts.Draw(face.Beard, Bend.None, 3);
    }

    private void DrawBrow(int side)
    {
        // A brow that is a part of its own shows in any pose; a thin one only when the pose asks
        // for it.
        if (!pose.Brows && face.Brow == null)
            return;
        float x = side * (face.EyeGap + 2) + pose.Turn * 3;
        canvas.At(x, -face.BrowY - pose.BrowLift, 1, Draw, pose.BrowTilt * side);

        void Draw()
        {
            // Mirrors the left brow, so one shape serves both sides.
            canvas.Scale(side, 1);
            if (face.Brow != null)
                parts.Draw([face.Brow], Bend.None, 3);
            else
                DrawThinBrow();
        }
    }

    private void DrawThinBrow()
    {
        using var arc = Shapes.Svg($"M {-face.BrowLength},4 Q 0,-6 {face.BrowLength},4");
        canvas.Stroke(arc, Palette.Outline, face.BrowWidth);
    }
}
