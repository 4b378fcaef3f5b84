using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// A value of a JSON document with all below it, members in the order of the text. Asking for what is not there gives
/// an absent value, and numbers and flags written as text are understood. To make a document, build a
/// <see cref="JsonObject"/>.
/// </summary>
public readonly struct JsonTree
{
    private static readonly JsonSerializerOptions Compact = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    private readonly JsonText? text;
    private readonly int at;

    private JsonTree(JsonText text, int at) => (this.text, this.at) = (text, at);

    /// <summary>Neither missing nor null.</summary>
    public bool Exists => Kind is not (JsonTokenType.None or JsonTokenType.Null);

    public bool IsObject => Kind == JsonTokenType.StartObject;

    public bool IsArray => Kind == JsonTokenType.StartArray;

    public bool IsText => Kind == JsonTokenType.String;

    /// <summary>A number, or a text that holds one.</summary>
    public bool IsNumeric => TryNumber(out _);

    /// <summary>How many items an array has; 0 for anything else.</summary>
    public int Count
    {
        get
        {
            var count = 0;
            if (IsArray)
                for (var item = at + 1; item < text!.After(at); item = text.After(item))
                    count++;
            return count;
        }
    }

    /// <summary>A single value as it is written, without quotes; empty for arrays and objects.</summary>
    private ReadOnlySpan<byte> Raw => IsArray || IsObject ? default : text!.Raw(at);

    private JsonTokenType Kind => text?.KindOf(at) ?? JsonTokenType.None;

    /// <summary>A member of an object; the last one where a name stands twice.</summary>
    public JsonTree this[string name]
    {
        get
        {
            JsonTree found = default;
            if (IsObject)
                for (var member = at + 1; member < text!.After(at); member = text.After(member + 1))
                    if (text.TextIs(member, name))
                        found = new(text, member + 1);
            return found;
        }
    }

    /// <summary>An item of an array, from 0. Takes its time for a late one: go through <see cref="Items"/> instead.</summary>
    public JsonTree this[int index]
    {
        get
        {
            if (!IsArray || index < 0)
                return default;
            var item = at + 1;
            while (item < text!.After(at) && index-- > 0)
                item = text.After(item);
            return item < text.After(at) ? new(text, item) : default;
        }
    }

    /// <summary>The items of an array; none for anything else.</summary>
    public IEnumerable<JsonTree> Items
    {
        get
        {
            if (IsArray)
                for (var item = at + 1; item < text!.After(at); item = text.After(item))
                    yield return new(text, item);
        }
    }

    /// <summary>The members of an object; none for anything else.</summary>
    public IEnumerable<(string Name, JsonTree Value)> Members
    {
        get
        {
            if (IsObject)
                for (var member = at + 1; member < text!.After(at); member = text.After(member + 1))
                    yield return (text.Text(member), new(text, member + 1));
        }
    }

    /// <exception cref="JsonException">The text is malformed, nested over 64 deep or over 64 MB large.</exception>
    public static JsonTree Parse(string text) => Parse(Encoding.UTF8.GetBytes(text));

    /// <summary>The quickest way. The bytes must not change while the tree is in use.</summary>
    /// <exception cref="JsonException">The text is malformed, nested over 64 deep or over 64 MB large.</exception>
    public static JsonTree Parse(byte[] utf8) => new(new JsonText(utf8), 0);

    /// <summary>A text as it reads, anything else as compact JSON. Empty when there is nothing.</summary>
    public string AsText() => IsText ? text!.Text(at) : ToString();

    /// <summary>Cut off after the point and kept within 32 bits. What is there but no number is 0.</summary>
    public int AsInt(int missing = 0) => Exists ? (int)Number() : missing;

    /// <summary>As <see cref="AsInt"/> with 64 bits.</summary>
    public long AsLong(long missing = 0) =>
        long.TryParse(AsText(), CultureInfo.InvariantCulture, out var whole) ? whole
        : Exists ? (long)Number()
        : missing;

    /// <summary>What is there but no number is 0.</summary>
    public float AsFloat(float missing = 0) => Exists ? (float)Number() : missing;

    /// <summary>What is there but no number is 0.</summary>
    public double AsDouble(double missing = 0) => Exists ? Number() : missing;

    /// <summary>False for 0, "false" and the empty text, true for anything else that is there.</summary>
    public bool AsFlag(bool missing = false) => Exists ? JsonScalars.IsOn(Kind, Raw) : missing;

    /// <summary>The value as compact JSON; texts keep their quotes. Empty when there is nothing.</summary>
    public override string ToString() =>
        Exists ? JsonSerializer.Serialize(text!.Element(at), Compact) : "";

    private double Number() => TryNumber(out var number) ? number : 0;

    private bool TryNumber(out double number)
    {
        number = 0;
        return Exists && JsonScalars.TryNumber(Kind, Raw, out number);
    }
}
