/*
 * Makes five hearts once on waking, then sets their place and opacity each frame from the clock
 * alone, so no puff keeps any progress of its own.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Food;

/// <summary>Steam with little hearts in it, for food that waits.</summary>
internal sealed class Steam : Component
{
    private const int Count = 5;
    private const float Seconds = 2.6f;

    private readonly Painting[] puffs = new Painting[Count];

    protected override void OnWake()
    {
        for (int i = 0; i < Count; i++)
        {
            puffs[i] = GameObject.AddIcon(Icon.Heart, 20 + i % 3 * 7, Palette.Rose);
            puffs[i].At(Anchor.Top);
        }
    }

    protected override void OnFrame()
    {
        for (int i = 0; i < Count; i++)
        {
            // Goes from 0 to 1 in 2.6 seconds, each puff a fifth ahead: at 1.3 seconds, puff 3 has
            // 1.1, which wraps to 0.1.
            float age = (float)(Clock.RealTime / Seconds + i / (float)Count) % 1;
            float sway = MathF.Sin(age * 7 + i * 2) * 14;
            puffs[i].Rectangle.AnchoredPosition = new((i % 3 - 1) * 34 + sway, -20 + age * 120);
            // Zero at both ends of the age, which hides the jump back.
            puffs[i].color = puffs[i].color.WithAlpha(MathF.Sin(age * MathF.PI));
        }
    }
}
