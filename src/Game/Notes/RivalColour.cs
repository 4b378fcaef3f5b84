using SkiaSharp;

namespace Lanternfall.Game.Notes;

/// <summary>Two singers may have nearly one colour, and one singer may meet himself.</summary>
internal static class RivalColour
{
    /// <summary>Closer colours can be mistaken for each other at a glance, in the steps of <see cref="Seen"/>.</summary>
    private const float ClearlyApart = 0.17f;
    private const float Shade = 0.68f;
    private const float Tint = 0.55f;

    /// <summary>The rival's own colour, or one like it that nobody takes for the player's.</summary>
    public static SKColorF Beside(SKColorF player, SKColorF rival)
    {
        if (Distance(player, rival) >= ClearlyApart)
            return rival;
        var dark = Mix(rival, 0, 1 - Shade);
        var light = Mix(rival, 1, Tint);
        return Distance(player, dark) >= Distance(player, light) ? dark : light;
    }

    public static float Distance(SKColorF one, SKColorF other) =>
        Vector3.Distance(Seen(one), Seen(other));

    private static SKColorF Mix(SKColorF colour, float with, float share) =>
        new(
            float.Lerp(colour.Red, with, share),
            float.Lerp(colour.Green, with, share),
            float.Lerp(colour.Blue, with, share),
            colour.Alpha
        );

    /// <summary>As the eye tells colours apart (Oklab): lightness, green to red, blue to yellow.</summary>
    private static Vector3 Seen(SKColorF colour)
    {
        var (red, green, blue) = (Light(colour.Red), Light(colour.Green), Light(colour.Blue));
        float l = MathF.Cbrt(.4122214708f * red + .5363325363f * green + .0514459929f * blue);
        float m = MathF.Cbrt(.2119034982f * red + .6806995451f * green + .1073969566f * blue);
        float s = MathF.Cbrt(.0883024619f * red + .2817188376f * green + .6299787005f * blue);
        return new(
            .2104542553f * l + .793617785f * m - .0040720468f * s,
            1.9779984951f * l - 2.428592205f * m + .4505937099f * s,
            .0259040371f * l + .7827717662f * m - .808675766f * s
        );
    }

    private static float Light(float part) =>
        part > .04045f ? MathF.Pow((part + .055f) / 1.055f, 2.4f) : part / 12.92f;
}
