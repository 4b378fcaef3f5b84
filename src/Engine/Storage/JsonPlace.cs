using System.Text.Json;

namespace Lanternfall.Engine.Storage;

/// <summary>Where a value stands in its text. Small, as a chart has a million of them.</summary>
internal struct JsonPlace(JsonTokenType kind, int start, int extent)
{
    private const int KindBits = 4;

    private readonly int kindAndStart = (start << KindBits) | (int)kind;

    /// <summary>How many bytes it has without its quotes or, for an array or an object, the place after it.</summary>
    public int Extent = extent;

    public readonly JsonTokenType Kind => (JsonTokenType)(kindAndStart & ((1 << KindBits) - 1));

    public readonly int Start => kindAndStart >> KindBits;

    public readonly bool IsContainer =>
        Kind is JsonTokenType.StartObject or JsonTokenType.StartArray;

    public readonly bool IsQuoted => Kind is JsonTokenType.String or JsonTokenType.PropertyName;
}
