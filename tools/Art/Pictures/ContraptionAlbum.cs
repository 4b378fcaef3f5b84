/*
 * Puts the five contraptions, a beam of light for each and one sight into an album and saves it.
 * Save walks through the table once and makes a gun and a beam with the same number from each row.
 * Both have 0, 0 as their pivot, the place where the gun stands and the beam begins, so the game
 * can lay one on the other and turn them together.
 */
namespace Lanternfall.Art.Pictures;

/// <summary>The shooting mode: its contraptions with their light, and the hoop that shows where it falls.</summary>
public static class ContraptionAlbum
{
    /// <summary>Of a contraption in a song, beside its drawing.</summary>
    private const float Size = 1.22f;

    /// <summary>Soft light needs few pixels: the game draws it so much larger.</summary>
    private const float BeamSize = 1 / 4f;

    /// <summary>Each with the colours of its light, from the core outwards.</summary>
    private static readonly (Action<SKCanvas> Draw, string Core, string Middle, string Far)[] All =
    [
        (Contraptions.DrawBellows, "#FFF3C4", "#FFA056", "#FF5F86"),
        (Contraptions.DrawPopper, "#EAF8FF", "#6FC4FF", "#6A78F0"),
        (Contraptions.DrawHorn, "#FFF0F8", "#FF8FC4", "#A86AF0"),
        (Contraptions.DrawJar, "#FBFFD2", "#B4E86A", "#2FB58E"),
        (Contraptions.DrawKettle, "#F4FFFA", "#7FE8D0", "#3A9AE0"),
    ];

    public static void Save(string content)
    {
        var album = new Album("pictures/contraptions");
        // Places count from 0 and names from 1, so the first row becomes gun-1 and beam-1. Moving
        // a row renames its pictures.
        foreach (var (place, one) in All.Index())
        {
            album.Add(
                $"gun-{place + 1}",
                canvas =>
                {
                    // The canvas applies the later call first: a contraption is moved up by its
                    // height and then enlarged. Its lower edge at 380 lands on 0, where the pivot
                    // is, and its upper edge at -463.6. In the other order the shift would not be
                    // enlarged, and the pivot would miss the edge.
                    canvas.Scale(Size);
                    canvas.Translate(0, -Contraptions.Height);
                    one.Draw(canvas);
                }
            );
            album.Add(
                $"beam-{place + 1}",
                canvas =>
                {
                    // Shrinks the beam's height of 1380 to 345 pixels of the window.
                    canvas.Scale(BeamSize);
                    DrawBeam(canvas, one.Core, one.Middle, one.Far);
                }
            );
        }
        album.Add("sight", DrawSight);
        album.Save(content);
    }

    /// <summary>It leaves the contraption at 0, 0 and goes up.</summary>
    private static void DrawBeam(SKCanvas canvas, string core, string middle, string far)
    {
        const float height = 1380;
        (float Half, float Blur, string Color, float Light)[] cones =
        [
            (280, 40, far, 0.4f),
            (210, 27, middle, 0.5f),
            (112, 20, core, 0.7f),
        ];
        // The widest and faintest cone goes first, so that the narrow, bright core lies on top.
        foreach (var (half, blur, color, light) in cones)
        {
            using var cone = Shapes.RoundPolygon(
                10,
                (-18, 20),
                (-half, -height),
                (half, -height),
                (18, 20)
            );
            // From the far end down to the contraption. Only the last step has the cone's own
            // colour; for the core the opacities are 0, 0.315, 0.49 and 0.7.
            SKColor[] steps =
            [
                Palette.Hex(far).Opacity(0),
                Palette.Hex(far).Opacity(light * 0.45f),
                Palette.Hex(middle).Opacity(light * 0.7f),
                Palette.Hex(color).Opacity(light),
            ];
            // The first stop lies 69 below the upper end, so the light is gone before the cone's
            // edge could show.
            using var paint = Paints
                .Linear(0, -height, 0, 0, steps, [0.05f, 0.4f, 0.7f, 1])
                .Blur(blur);
            canvas.DrawPath(cone, paint);
        }
    }

    /// <summary>A hoop with four lamps, as wide as a lane. What it covers stays clear.</summary>
    private static void DrawSight(SKCanvas canvas)
    {
        const float radius = 133;
        using (var covered = Shapes.Circle(0, 0, radius - 8))
        {
            // Cuts the inside out of the glow alone. Without the restore, the hoop's inner rim and
            // parts of the lamps would be cut away too.
            canvas.Save();
            canvas.ClipPath(covered, SKClipOperation.Difference, true);
            canvas.Glow(0, 0, radius * 1.45f, Palette.Amber, 0.8f);
            canvas.Restore();
        }
        using (var hoop = Shapes.Ring(0, 0, radius, radius - 15))
            canvas.Sheet(
                hoop,
                Palette.Paper,
                Palette.AmberLight,
                lift: 6,
                shadow: 0.55f,
                lip: 0.6f
            );
        for (int i = 0; i < 4; i++)
        {
            // A quarter turn for each lamp, at 126 from the middle, about halfway across the
            // hoop's 15.
            var (sin, cos) = MathF.SinCos(i * MathF.PI / 2);
            var (x, y) = (cos * (radius - 7), sin * (radius - 7));
            canvas.Glow(x, y, 46, Palette.Amber, 0.9f);
            using var lamp = Shapes.Circle(x, y, 15);
            canvas.Sheet(lamp, SKColors.White, Palette.Amber, lift: 4, shadow: 0.5f, lip: 0);
        }
    }
}
