using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// The text form of preferences: a line that names the format, then one JSON object for each save, and its checksum. The first
/// has all values. Later lines win, null deletes, and a number with a point or an exponent is single-precision.
/// </summary>
internal static partial class PreferenceText
{
    private const string Format = "preferences 1";

    /// <summary>Checksums have lines of their own, which games from before there were any pass over.</summary>
    private const string SumMark = "\n#";

    /// <summary>Stands first in each save and numbers it.</summary>
    private const string NumberKey = "#save";

    private const string Quoted = """
        "[^"\\]*(\\.[^"\\]*)*"
        """;

    private static readonly JsonWriterOptions Plain = new()
    {
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    /// <summary>A whole file with these values.</summary>
    public static byte[] Whole(Dictionary<string, object> values, int number) =>
        [.. Encoding.UTF8.GetBytes(Format), .. Line(values, values.Keys, number)];

    /// <summary>One save. It opens with the line break, so that a torn line before it harms nothing else.</summary>
    public static byte[] Line(
        Dictionary<string, object> values,
        IEnumerable<string> keys,
        int number
    )
    {
        using var line = new MemoryStream();
        line.WriteByte((byte)'\n');
        using (var json = new Utf8JsonWriter(line, Plain))
        {
            json.WriteStartObject();
            json.WriteNumber(NumberKey, number);
            foreach (var key in keys)
            {
                json.WritePropertyName(key);
                WriteValue(json, values.GetValueOrDefault(key));
            }
            json.WriteEndObject();
        }
        line.Write(Encoding.ASCII.GetBytes(SumMark + Sum(line.ToArray().AsSpan(1))));
        return line.ToArray();
    }

    /// <summary>Whatever a disk has made of the line that names the format, those below it may be sound.</summary>
    public static PreferenceReading Read(string text)
    {
        var reading = new PreferenceReading();
        // After a power cut a file can end in zeros.
        text = text.TrimEnd('\0');
        if (text.Length <= Format.Length)
            return reading;
        var lines = text[(Format.Length + 1)..].Replace(SumMark, "").Split('\n');
        bool hasSums = false;
        foreach (var (i, line) in lines.Index())
        {
            var json = line[..(line.LastIndexOf('}') + 1)];
            bool isSound = line[json.Length..] == Sum(Encoding.UTF8.GetBytes(json));
            hasSums |= isSound;
            // Those that were written before there were checksums come first.
            isSound |= !hasSums && json == line;
            var whole = isSound ? TryRead(json) : null;
            var changes = whole ?? ReadParts(line);
            reading.Add(
                new(
                    TakeNumber(changes) ?? reading.LastSave,
                    HasAll: i == 0 && whole != null,
                    IsSound: whole != null,
                    changes
                )
            );
        }
        return reading;
    }

    /// <summary>What still makes sense of a damaged line.</summary>
    private static List<(string Key, object? Value)> ReadParts(string line) =>
        [.. Part().Matches(line).SelectMany(part => TryRead($"{{{part.Value}}}") ?? [])];

    /// <summary>No part begins at a quote within a text: from each, the search would go on to the end of all.</summary>
    [GeneratedRegex("""(?<!\\)""" + Quoted + ":(" + Quoted + """|[-+.\dEnul]+)""")]
    private static partial Regex Part();

    private static int? TakeNumber(List<(string Key, object? Value)> changes)
    {
        var number = changes.Find(one => one.Key == NumberKey).Value;
        // A damaged line can have run into the next one.
        changes.RemoveAll(one => one.Key == NumberKey);
        return (int?)number;
    }

    private static string Sum(ReadOnlySpan<byte> json) =>
        Seal.Sum(json).ToString("x8", CultureInfo.InvariantCulture);

    private static void WriteValue(Utf8JsonWriter json, object? value)
    {
        if (value is int whole)
            json.WriteNumberValue(whole);
        else if (value is float number)
            json.WriteRawValue(TextOf(number));
        else
            json.WriteStringValue((string?)value);
    }

    private static string TextOf(float number)
    {
        if (float.IsInfinity(number))
            return number > 0 ? "1E999" : "-1E999";
        var text = number.ToString(CultureInfo.InvariantCulture);
        return text.AsSpan().ContainsAny('.', 'E') ? text : text + ".0";
    }

    private static List<(string Key, object? Value)>? TryRead(string line)
    {
        try
        {
            using var json = JsonDocument.Parse(line);
            List<(string Key, object? Value)> changes =
            [
                .. json
                    .RootElement.EnumerateObject()
                    .Select(member => (member.Name, ReadValue(member.Value))),
            ];
            return changes.Exists(one => one is { Key: NumberKey, Value: not int })
                ? null
                : changes;
        }
        catch (Exception damage)
            when (damage is JsonException or InvalidOperationException or FormatException)
        {
            return null;
        }
    }

    private static object? ReadValue(JsonElement value)
    {
        if (value.ValueKind != JsonValueKind.Number)
            return value.GetString();
        var text = value.GetRawText();
        if (text.AsSpan().ContainsAny('.', 'E'))
            return float.Parse(text, CultureInfo.InvariantCulture);
        return value.GetInt32();
    }
}
