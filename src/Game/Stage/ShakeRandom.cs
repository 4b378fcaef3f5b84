using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Something on a stage that trembles now and then. Times are in seconds.</summary>
public sealed class ShakeRandom : Component
{
    private const int Times = 1000;

    /// <summary>Between these lies the pause before each shake. It is drawn once.</summary>
    public float minTime = 3;

    /// <inheritdoc cref="minTime"/>
    public float maxTime = 6;
    public float timeShake = 1;

    /// <summary>In degrees.</summary>
    public float strengthRotate = 70;

    protected override void OnFirstFrame()
    {
        float shakeInterval = minTime + (maxTime - minTime) * World.Random.NextSingle();
        World
            .Tweens.Sequence()
            .Pause(shakeInterval)
            .Append(Transform.ShakeRotation(timeShake, strengthRotate))
            .Loop(Times)
            .Tagged(this);
    }

    protected override void OnDestroyed() => World.Tweens.Kill(this);
}
