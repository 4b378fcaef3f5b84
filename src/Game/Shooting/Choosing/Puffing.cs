/*
 * Makes nine pictures once and moves them on every frame along paths worked out from the clock
 * alone, so no spark keeps a state of its own.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Shooting;

/// <summary>Lets the gun that is shown give off a few sparks, again and again.</summary>
internal sealed class Puffing : Component
{
    private const int Count = 9;
    private const float Seconds = 2.4f;
    private const float Mouth = 205;

    private readonly Image[] sparks = new Image[Count];

    protected override void OnWake()
    {
        for (int i = 0; i < Count; i++)
            sparks[i] = GameObject
                .AddPicture(new(34 + i % 3 * 12), "pictures/touch#spark")
                .At(Anchor.Top);
    }

    protected override void OnFrame()
    {
        for (int i = 0; i < Count; i++)
        {
            // Runs from 0 to 1 in 2.4 seconds, each spark a ninth of a round ahead of the one
            // before.
            float age = (float)(Clock.RealTime / Seconds + i / (float)Count) % 1;
            // Since 5 and 9 share no factor, each spark gets its own direction, from -184 to 184:
            // spark 1 has (5 - 4) * 46 = 46.
            float side = (i * 5 % Count - Count / 2) * 46;
            sparks[i].Rectangle.AnchoredPosition = new(
                side * MathF.Sqrt(age),
                120 * age * (1.7f - age) - Mouth
            );
            // Clear at both ends of its age, which hides the jump back to the start.
            sparks[i].color = new(1, 1, 1, MathF.Sin(age * MathF.PI));
        }
    }
}
