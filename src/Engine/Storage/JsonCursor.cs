using System.Text;
using System.Text.Json;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// Goes through a JSON text once, from value to value, and keeps nothing of it: the quickest way through a long one. It is
/// as lenient as <see cref="JsonTree"/>.
/// <code>
/// int members = json.Open();
/// while (json.Next(members))
///     if (json.Is("bpm"))
///         bpm = json.AsInt();
/// </code>
/// </summary>
/// <exception cref="JsonException">The text is malformed, which shows when the cursor gets there.</exception>
public ref struct JsonCursor
{
    private const int Nowhere = -1;

    private readonly ReadOnlySpan<byte> utf8;
    private Utf8JsonReader reader;
    private ReadOnlySpan<byte> name;

    /// <summary>Starts at the value that is the whole text.</summary>
    public JsonCursor(string text)
    {
        utf8 = JsonMending.Mend(Encoding.UTF8.GetBytes(text));
        reader = new Utf8JsonReader(utf8, JsonText.Lenient);
        reader.Read();
    }

    /// <summary>Not null.</summary>
    public readonly bool Exists => reader.TokenType != JsonTokenType.Null;

    public readonly bool IsObject => reader.TokenType == JsonTokenType.StartObject;

    public readonly bool IsArray => reader.TokenType == JsonTokenType.StartArray;

    /// <summary>Goes into an array or object; anything else is empty. <see cref="Next"/> needs what this gives.</summary>
    public readonly int Open() => IsObject || IsArray ? reader.CurrentDepth : Nowhere;

    /// <summary>Moves on to the next item or member, past what nobody read of the last one. False after the last.</summary>
    public bool Next(int opened)
    {
        if (opened == Nowhere)
            return false;
        do reader.Read();
        while (reader.CurrentDepth > opened + 1 || IsEndOfItem(opened));
        if (reader.CurrentDepth == opened)
            return false;
        if (reader.TokenType == JsonTokenType.PropertyName)
        {
            name = reader.ValueSpan;
            reader.Read();
        }
        return true;
    }

    /// <summary>The name of the member at hand.</summary>
    public readonly string Name => Encoding.UTF8.GetString(name);

    /// <summary>Quicker than to compare the <see cref="Name"/>. Names must be written without escapes.</summary>
    public readonly bool Is(string name) => Ascii.Equals(this.name, name);

    /// <summary>A text as it reads, anything else as compact JSON. Empty for null.</summary>
    public string AsText() =>
        reader.TokenType switch
        {
            JsonTokenType.String => reader.GetString()!,
            JsonTokenType.StartObject or JsonTokenType.StartArray => AsTree().ToString(),
            _ => Exists ? Encoding.UTF8.GetString(reader.ValueSpan) : "",
        };

    /// <inheritdoc cref="JsonTree.AsInt"/>
    public readonly int AsInt(int missing = 0) => Exists ? (int)Number() : missing;

    /// <inheritdoc cref="JsonTree.AsFloat"/>
    public readonly float AsFloat(float missing = 0) => Exists ? (float)Number() : missing;

    /// <inheritdoc cref="JsonTree.AsFlag"/>
    public readonly bool AsFlag(bool missing = false) =>
        Exists ? JsonScalars.IsOn(reader.TokenType, reader.ValueSpan) : missing;

    /// <summary>The value at hand with all inside it, which is then read.</summary>
    public JsonTree AsTree()
    {
        int start = (int)reader.TokenStartIndex;
        reader.Skip();
        return JsonTree.Parse(utf8[start..(int)reader.BytesConsumed].ToArray());
    }

    private readonly bool IsEndOfItem(int opened) =>
        reader.CurrentDepth == opened + 1
        && reader.TokenType is JsonTokenType.EndObject or JsonTokenType.EndArray;

    private readonly double Number()
    {
        JsonScalars.TryNumber(reader.TokenType, reader.ValueSpan, out var number);
        return number;
    }
}
