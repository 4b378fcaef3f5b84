/*
 * Builds each hand outline once, as a union of rounded shapes or a pair of strokes, and Shape
 * hands out the one a Grip calls for.
 */
using static Lanternfall.Game.Paper.Scissors;
using static Lanternfall.Game.Paper.Shapes;

namespace Lanternfall.Art.Characters;

/// <summary>Right hands, fingers up, thumb towards the body.</summary>
public static class Hands
{
    public static readonly SKPath Knuckles = Svg("M 8,-6 L 17,-6 M 8,5 L 17,5");

    private static readonly SKPath Mitt = Union(
        Capsule(2, 4, 3, -14, 21),
        Capsule(-10, 8, -25, -8, 8.5f)
    );
    private static readonly SKPath Open = Union(
        Oval(0, 2, 22, 21),
        Capsule(-11, -6, -17, -31, 8.5f),
        Capsule(1, -8, 1, -37, 8.8f),
        Capsule(13, -5, 20, -29, 8.5f),
        Capsule(-12, 8, -33, -3, 8.2f)
    );
    private static readonly SKPath Fist = Union(
        RoundRect(-24, -22, 48, 44, 20),
        Capsule(-14, -8, 2, -14, 9)
    );
    private static readonly SKPath Pointing = Union(
        RoundRect(-22, -16, 44, 40, 19),
        Capsule(-6, -6, -8, -42, 9),
        Capsule(-12, 10, -28, 0, 8.2f)
    );

    /// <summary>
    /// Mitt is both the choice for Grip.Mitt and the fallback for an unlisted value. The path
    /// returned is the shared one, so changing it in place would change later hands too.
    /// </summary>
    public static SKPath Shape(Grip grip) =>
        grip switch
        {
            Grip.Open => Open,
            Grip.Fist => Fist,
            Grip.Point => Pointing,
            _ => Mitt,
        };
}
