using System.Globalization;
using Lanternfall.Engine.Animation;

namespace Lanternfall.Game.Stage;

/// <summary>
/// The arguments that stages and charts write as one text, with a colon between. Fields count from 0; numbers have a point
/// and no comma, in every country.
/// </summary>
public readonly struct TextFields(string text)
{
    private const NumberStyles Strict = NumberStyles.Float | NumberStyles.AllowThousands;

    private readonly string[] fields = text.Split(':');

    public int Count => fields.Length;

    /// <summary>The text as it was written.</summary>
    public string Whole => text;

    /// <summary>Empty when it is not there.</summary>
    public string this[int field] => field < fields.Length ? fields[field] : "";

    /// <summary>A number as people may write it; for everything else the given value.</summary>
    public static float Number(string? text, float missing) =>
        TryNumber(text, NumberStyles.Any, out float number) ? number : missing;

    /// <summary>By its exact name or its number; for everything else an even pace.</summary>
    public static Easing Ease(string text) =>
        Enum.TryParse<Easing>(text, out var easing) && Enum.IsDefined(easing)
            ? easing
            : Easing.Linear;

    public float Number(int field, float missing) => Number(this[field], missing);

    public Easing Ease(int field) => Ease(this[field]);

    /// <summary>Whether the field is a number and nothing else.</summary>
    public bool TryNumber(int field, out float number) =>
        TryNumber(this[field], Strict, out number);

    public bool TryInteger(int field, out int number) =>
        int.TryParse(this[field], NumberStyles.Integer, CultureInfo.InvariantCulture, out number);

    /// <summary>Whether the first two fields are numbers.</summary>
    public bool TryNumbers(out float first, out float second)
    {
        second = 0;
        return TryNumber(0, out first) && TryNumber(1, out second);
    }

    /// <summary>Three numbers with commas between.</summary>
    public bool TryTriple(int field, out Vector3 triple)
    {
        triple = default;
        return this[field].Split(',') is [var x, var y, var z]
            && TryNumber(x, Strict, out triple.X)
            && TryNumber(y, Strict, out triple.Y)
            && TryNumber(z, Strict, out triple.Z);
    }

    /// <summary>Nothing can be as large as a number without end: it would put cameras and stages out of sight for good.</summary>
    private static bool TryNumber(string? text, NumberStyles style, out float number) =>
        float.TryParse(text, style, CultureInfo.InvariantCulture, out number)
        && float.IsFinite(number);
}
