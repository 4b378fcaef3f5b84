namespace Lanternfall.Engine.Animation;

/// <summary>How one property of an object changes over time.</summary>
/// <param name="Path">The object's place below the animated one; empty for that one itself.</param>
internal sealed record Curve(string Path, CurveProperty Property, CurveKey[] Keys)
{
    public float At(float time)
    {
        var before = Keys[0];
        foreach (var key in Keys)
        {
            if (time < key.Time)
                return before.Time >= key.Time ? key.Value : Between(before, key, time);
            before = key;
        }
        return before.Value;
    }

    private static float Between(in CurveKey from, in CurveKey to, float time)
    {
        float share = to.Easing.At((time - from.Time) / (to.Time - from.Time));
        return from.Value + (to.Value - from.Value) * share;
    }
}

/// <param name="Easing">How the value before leads to this one.</param>
internal readonly record struct CurveKey(float Time, float Value, Easing Easing);
