using System.Text;
using System.Text.Json;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// A JSON text with a note of where each value begins, in the order of the text. Most of a chart is numbers, so they are
/// left as they stand until somebody asks.
/// </summary>
internal sealed class JsonText
{
    private const int MostBytes = 64 * 1024 * 1024;
    private const int DeepestNesting = 64;

    public static readonly JsonReaderOptions Lenient = new()
    {
        AllowTrailingCommas = true,
        CommentHandling = JsonCommentHandling.Skip,
        MaxDepth = DeepestNesting,
    };

    private readonly byte[] utf8;
    private JsonPlace[] places;
    private int count;

    /// <exception cref="JsonException">The text is malformed, nested too deep or too large.</exception>
    public JsonText(byte[] text)
    {
        if (text.Length > MostBytes)
            throw new JsonException($"The text has more than {MostBytes} bytes");
        utf8 = JsonMending.Mend(text);
        places = GC.AllocateUninitializedArray<JsonPlace>(utf8.Length / 5 + 4);
        FindPlaces();
    }

    public JsonTokenType KindOf(int at) => places[at].Kind;

    /// <summary>The place after the value and all inside it. The name of a member lies right before its value.</summary>
    public int After(int at) => places[at].IsContainer ? places[at].Extent : at + 1;

    /// <summary>A number, a flag or a text as it is written, without quotes.</summary>
    public ReadOnlySpan<byte> Raw(int at) =>
        utf8.AsSpan(places[at].Start + (places[at].IsQuoted ? 1 : 0), places[at].Extent);

    public string Text(int at) =>
        Raw(at).Contains((byte)'\\') ? ReaderOf(at).GetString()! : Encoding.UTF8.GetString(Raw(at));

    /// <summary>Quick for names, as few are written with escapes or beyond ASCII.</summary>
    public bool TextIs(int at, string text)
    {
        var raw = Raw(at);
        var isPlain = !raw.Contains((byte)'\\') && Ascii.IsValid(raw);
        return isPlain ? Ascii.Equals(raw, text) : Text(at) == text;
    }

    public JsonElement Element(int at)
    {
        var reader = ReaderOf(at);
        return JsonElement.ParseValue(ref reader);
    }

    private Utf8JsonReader ReaderOf(int at)
    {
        var reader = new Utf8JsonReader(utf8.AsSpan(places[at].Start), Lenient);
        reader.Read();
        return reader;
    }

    private void FindPlaces()
    {
        var reader = new Utf8JsonReader(utf8, Lenient);
        Span<int> open = stackalloc int[DeepestNesting];
        while (reader.Read())
        {
            var kind = reader.TokenType;
            if (kind is JsonTokenType.EndObject or JsonTokenType.EndArray)
            {
                places[open[reader.CurrentDepth]].Extent = count;
                continue;
            }
            if (kind is JsonTokenType.StartObject or JsonTokenType.StartArray)
                open[reader.CurrentDepth] = count;
            Add(new JsonPlace(kind, (int)reader.TokenStartIndex, reader.ValueSpan.Length));
        }
    }

    private void Add(JsonPlace place)
    {
        if (count == places.Length)
            Array.Resize(ref places, count * 2);
        places[count++] = place;
    }
}
