namespace Lanternfall.Art.Acting;

/// <summary>A property of one of the game's objects, as the frame sets it.</summary>
/// <param name="Path">The object's place below the character.</param>
/// <param name="IsSwitch">Whether it jumps from value to value instead of gliding.</param>
public sealed record Track(
    string Path,
    string Property,
    Func<Frame, float> Value,
    bool IsSwitch = false
)
{
    /// <summary>The curve that leads the property through a clip; none when it keeps its value at rest.</summary>
    public object? Curve(Clip clip, Frame rest)
    {
        var values = clip.Frames.Select(frame => Rounded(frame)).ToArray();
        if (values.All(value => value == Rounded(rest)))
            return null;
        return new
        {
            path = Path,
            property = Property,
            keys = Keys(values)
                .Select(key => new[] { Math.Round(key.Frame / (double)Clip.Rate, 4), key.Value }),
        };
    }

    private double Rounded(Frame frame) => Math.Round(Value(frame), 3) + 0.0;

    /// <summary>Those that lie on the way between their neighbours are left out.</summary>
    private IEnumerable<(int Frame, double Value)> Keys(double[] values)
    {
        for (int i = 0; i < values.Length; i++)
        {
            bool staysBefore = i > 0 && values[i - 1] == values[i];
            bool staysAfter = i == values.Length - 1 || values[i + 1] == values[i];
            if (staysBefore && staysAfter)
                continue;
            if (IsSwitch && i > 0 && !staysBefore)
                yield return (i, values[i - 1]);
            if (!IsSwitch || !staysBefore)
                yield return (i, values[i]);
        }
    }
}
