/*
 * Hangs six lanterns in the sky and lets them sway. Add makes one picture for each row of Sky, and
 * OnFrame sets its place and tilt anew from the clock, so no drift adds up over time.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Small lanterns that float in the night, and the tune that a sleeper snores.</summary>
public sealed class SkyLanterns : Component
{
    /// <summary>
    /// X and Y are the resting place and also shift the phase of the sway, so the lanterns do not
    /// move in step.
    /// </summary>
    private static readonly (string Colour, float X, float Y, float Size)[] Sky =
    [
        ("rose", -216, 190, 139),
        ("amber", 231, 237, 153),
        ("amber", -165, 373, 95),
        ("teal", 175, 397, 88),
        ("amber", -270, 0, 190),
        ("rose", 273, -12, 175),
    ];

    public List<Image> lanterns = [];

    public static void Add(GameObject content)
    {
        var sky = new GameObject("sky", content);
        sky.Add<Rectangle>().Fill();
        var floating = new SkyLanterns();
        foreach (var (colour, _, _, size) in Sky)
            floating.lanterns.Add(
                sky.AddPicture(new(size), "pictures/loading/town#bulb-" + colour)
            );
        sky.Add(floating);
    }

    protected override void OnFrame()
    {
        float time = (float)Clock.RealTime;
        // Lantern i belongs to row i of Sky, so the list must keep that order and be no longer.
        for (int i = 0; i < lanterns.Count; i++)
        {
            var (_, x, y, size) = Sky[i];
            var drift = new Vector2(MathF.Sin(time * 0.8f + y), MathF.Sin(time * 0.5f + x)) * 6;
            // Larger lanterns drift further: size 190 moves up to 11.4 each way, size 95 only 5.7.
            lanterns[i].Rectangle.AnchoredPosition = new Vector2(x, y) + drift * size / 100;
            lanterns[i].Transform.LocalRotation = MathF.Sin(time + x) * 6;
        }
    }
}
