/*
 * Makes small limbs for lanterns to hang on their bodies. Pivot wraps a limb in a carrier without
 * parts and takes the carrier's height off again: a limb at 30 turned about 100 sits at -70 on it
 * and so rests where it was. Wisp has no parts either and only marks a place for smoke.
 */
using static Lanternfall.Game.Paper.Palette;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters.Lanterns;

/// <summary>Trimmings that several lanterns wear.</summary>
public static class Trim
{
    /// <summary>
    /// The bead comes last to hide where string and threads meet. Only the limb's own drawing
    /// shrinks with scale, not x and y. Outline on the left is the limb's line width, but inside
    /// Mix it is the palette's colour.
    /// </summary>
    public static Limb Tassel(
        float x,
        float y,
        SKColor light,
        SKColor dark,
        SKColor bead,
        float scale = 1
    ) =>
        new()
        {
            X = x,
            Y = y,
            Scale = scale,
            Outline = Puppet.HeavyLine * .7f,
            Curl = new(Sway: .0085f),
            Parts =
            [
                new(RoundRect(-4, -10, 8, 34, 4), new Flat(bead)) { Line = false },
                new(
                    Svg(
                        "M -11,38 L 11,38 C 20,62 24,84 23,104 C 14,112 8,104 7,104 C 2,113 -3,113 -8,104 C -12,112 -20,110 -24,103 C -24,84 -20,62 -11,38 Z"
                    ),
                    new Fall(40, 110, light, dark),
                    new Seam(
                        Svg("M -4,52 C -6,70 -8,88 -8,100 M 5,52 C 7,70 8,88 8,100"),
                        Mix(dark, Outline, .35f),
                        4
                    )
                ),
                new(
                    Oval(0, 30, 14, 12),
                    new Flat(bead),
                    new Shade(Mix(bead, Outline, .3f), -5, -5)
                ),
            ],
        };

    /// <summary>Tips and swings a limb as a whole about a height of its carrier.</summary>
    public static Limb Pivot(float y, Pull turn, Limb limb) =>
        new()
        {
            Y = y,
            Turn = turn,
            Front = [limb with { Y = limb.Y - y }],
        };

    /// <summary>Where smoke rises from a lantern that shows no flame.</summary>
    public static Limb Wisp(float x, float y) =>
        new()
        {
            X = x,
            Y = y,
            IsFlame = true,
        };
}
