/*
 * Launches the flying objects of a currency animation and times the moment at which the counters
 * begin to follow. Fly first hides the amount from the counters, then a routine launches up to 20
 * objects from a pool, and the middle one carries the callback that pulses the target and calls
 * Count. Hide, Count and the withheld array belong to the other part of the class. Tweens are
 * tagged with this component so that OnDisabled can kill them; it then gives back whatever is
 * still hidden.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>A handful of coins or gems bursts apart, waits a moment and rushes to the counter.</summary>
public sealed partial class CurrencyAnimationController
{
    private const int Most = 20;

    /// <summary>One that flies, switched off. Without one the counters just count.</summary>
    public GameObject? coinTemplate;

    /// <inheritdoc cref="coinTemplate"/>
    public GameObject? gemTemplate;
    public Transform? fromPosition;
    public Transform? toPosition;
    public Transform? gemFromPosition;
    public Transform? gemToPosition;

    /// <summary>Seconds from one to the next.</summary>
    public float spawnInterval = 0.01f;

    /// <summary>How far they fly apart, in units of the canvas.</summary>
    public float scatterRadius = 90;
    public float minScatterRadius = 27;
    public float minScatterDuration = 0.2f;
    public float maxScatterDuration = 0.5f;
    public float waitBeforeCollect = 0.2f;
    public float collectDuration = 0.5f;

    /// <summary>The part of the last flight after which they fade.</summary>
    public float fadeOutStart = 0.8f;
    public float coinCounterDuration = 0.5f;

    private readonly ObjectPool coinPool = new();
    private readonly ObjectPool gemPool = new();

    private void Fly(CurrencyType currency, int amount, Transform? from, Transform? to)
    {
        // With either end missing nothing is hidden and nothing flies.
        if (from != null && to != null)
            Fly(currency, amount, from.Position, to.Position, to);
    }

    /// <summary>Lets coins or gems fly that the player has got already.</summary>
    /// <param name="target">Pulses when they arrive.</param>
    public void Fly(CurrencyType currency, int amount, Vector2 from, Vector2 to, Transform? target)
    {
        if (amount <= 0 || !IsRunning)
            return;
        // Withheld coins are hidden already, so only the rest is hidden now. With 30 withheld and
        // 50 flying, awaited is 30 and Hide gets 20; Count later releases all 50.
        int awaited = Math.Min(withheld[(int)currency], amount);
        withheld[(int)currency] -= awaited;
        Hide(currency, amount - awaited);
        StartRoutine(Launch(Math.Min(amount, Most)));

        IEnumerator Launch(int count)
        {
            for (int i = 0; i < count; i++)
            {
                // Exactly one launch gets the callback, so the amount is counted once. For 20
                // objects it is the one at index 10, for a single one index 0.
                LaunchOne(currency, from, to, i == count / 2 ? Arrive : null);
                yield return Wait.Seconds(spawnInterval);
            }
        }

        void Arrive()
        {
            Pulse(target);
            Count(currency, amount);
        }
    }

    private void LaunchOne(CurrencyType currency, Vector2 from, Vector2 to, Action? onArrival)
    {
        var pool = currency == CurrencyType.Coin ? coinPool : gemPool;
        pool.templateObject ??= currency == CurrencyType.Coin ? coinTemplate : gemTemplate;
        // With no object to fly the callback still has to run, or the amount would stay hidden
        // until this is disabled.
        if (pool.Get(createWhenEmpty: true) is not { } one)
        {
            onArrival?.Invoke();
            return;
        }
        var place = one.Transform;
        place.Position = from;
        place.LocalScale = default;
        var light = one.GetOrAdd<AlphaGroup>();
        light.alpha = 1;
        float scatter = Between(minScatterDuration, maxScatterDuration);
        float collect = scatter + waitBeforeCollect;
        // The fade starts within the last flight and ends with it. With a scatter of 0.2 the
        // flight starts at 0.4, the fade at 0.4 + 0.5 * 0.8 = 0.8, and both end at 0.9 seconds.
        // The arrival callback runs at the start of the fade.
        float fade = collect + collectDuration * fadeOutStart;
        World
            .Tweens.Sequence()
            .Append(place.LocalMoveTo(place.LocalPosition + Apart(), scatter).Ease(Easing.OutQuad))
            .Join(place.ScaleTo(1, scatter).Ease(Easing.OutBack))
            .Insert(collect, place.MoveTo(to, collectDuration).Ease(Easing.InBack))
            .Insert(fade, light.FadeTo(0, collectDuration * (1 - fadeOutStart)))
            .OnComplete(() => pool.Release(one, active: false))
            .Tagged(this);
        if (onArrival != null)
            World.Tweens.Call(fade, onArrival).Tagged(this);
    }

    /// <summary>Somewhere in a ring, everywhere as likely.</summary>
    private Vector2 Apart()
    {
        var (sin, cos) = MathF.SinCos(Between(0, MathF.Tau));
        // Drawing the squared distance evenly and taking the root keeps the objects from crowding
        // towards the inner edge. With radii 27 and 90, the middle draw is 4414.5, a distance of
        // about 66.
        float distance = MathF.Sqrt(
            Between(minScatterRadius * minScatterRadius, scatterRadius * scatterRadius)
        );
        return distance * new Vector2(cos, sin);
    }

    private float Between(float least, float most) =>
        least + (most - least) * World.Random.NextSingle();

    private void Pulse(Transform? target)
    {
        const float growing = 0.15f;
        if (!target.Exists())
            return;
        // A pulse still running is brought to its end first; otherwise its enlarged scale would be
        // read as the usual one and the target would grow with each arrival.
        World.Tweens.Kill(target, complete: true);
        var usual = target.LocalScale;
        float settling = Math.Max(coinCounterDuration - growing, 0.01f);
        World
            .Tweens.Sequence()
            .Append(target.ScaleTo(usual * 1.5f, growing).Ease(Easing.OutBack))
            .Append(target.ScaleTo(usual, settling).Ease(Easing.OutElastic))
            .Tagged(target);
    }
}
