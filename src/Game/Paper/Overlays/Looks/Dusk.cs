using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Night that falls over a scene while something covers it, and lifts from the next one. Nothing turns black at once.</summary>
public sealed class Dusk : Component
{
    private const float Seconds = 0.2f;

    /// <summary>Around what falls, with the town beside it.</summary>
    public required UprightColumn column;
    public required AlphaGroup night;

    public void Fall() => DarkenTo(1);

    public void Lift() => DarkenTo(0);

    private void DarkenTo(float strength)
    {
        World.Tweens.Kill(this);
        World.Tweens.Number(night.alpha, strength, Seconds, Darken).Tagged(this);
    }

    private void Darken(float strength) => column.town = night.alpha = strength;
}
