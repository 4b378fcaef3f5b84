/*
 * Makes its object spring up from a fifth of its size while a ring of stars flies outwards and
 * fades. OnWake makes the stars once; each time the object is enabled, both movements start afresh
 * on the same stars.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>Lets what was won leap out of the dark whenever it appears, and sparks fly from it.</summary>
internal sealed class Leap : Component
{
    private const int Sparks = 14;
    private const float Seconds = 0.5f;
    private const float Flight = 0.9f;

    private readonly List<Painting> sparks = [];

    protected override void OnWake()
    {
        for (int i = 0; i < Sparks; i++)
        {
            // The sizes 26, 38 and 50 take turns.
            var spark = GameObject.AddIcon(Icon.Star, 26 + i % 3 * 12, Palette.Glow);
            spark.At(Anchor.Middle).GameObject.SiblingIndex = 0;
            sparks.Add(spark);
        }
    }

    protected override void OnEnabled()
    {
        // Ends what an earlier appearance may have left running, which would otherwise move the
        // same things.
        World.Tweens.Kill(this);
        Transform.LocalScale = new(0.2f);
        Transform.ScaleTo(1, Seconds).Ease(Easing.OutBack).Unscaled().Tagged(this);
        World.Tweens.Number(0, 1, Flight, Scatter).Ease(Easing.OutCubic).Unscaled().Tagged(this);
    }

    protected override void OnDisabled() => World.Tweens.Kill(this);

    /// <param name="way">From 0, in the middle, to 1.</param>
    private void Scatter(float way)
    {
        float reach = Transform.Rectangle!.Width * 0.85f;
        foreach (var (i, spark) in sparks.Index())
        {
            // The stars stand a fourteenth of a turn apart, and odd ones are pushed on by 0.3 of
            // that step, so the ring looks uneven.
            var (sin, cos) = MathF.SinCos((i + i % 2 * 0.3f) * MathF.Tau / Sparks);
            // The factor runs from 0.75 to 1.05: at a width of 200, star 3 ends 178.5 from the
            // middle.
            float far = reach * way * (0.75f + i % 4 * 0.1f);
            spark.Rectangle.AnchoredPosition = new Vector2(sin, cos) * far;
            spark.color = Palette.Glow.Opacity(1 - way * way);
        }
    }
}
