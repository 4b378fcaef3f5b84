using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// The text form of preferences: a line that names the format, then one JSON object for each save, and its checksum. The first
/// has all values. Later lines win, null deletes, and a number with a point or an exponent is single-precision.
/// </summary>
internal static class PreferenceText
{
    private const string Format = "preferences 1";

    /// <summary>Stands first in each save and numbers it.</summary>
    private const string NumberKey = "#save";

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
        line.Write(Encoding.ASCII.GetBytes(Sum(line.ToArray().AsSpan(1))));
        return line.ToArray();
    }

    /// <summary>Leaves out the damaged lines; a text of another format has no other.</summary>
    public static PreferenceReading Read(string text)
    {
        var reading = new PreferenceReading();
        // After a power cut a file can end in zeros.
        var lines = text.TrimEnd('\0').Split('\n');
        if (lines[0] != Format)
            return reading;
        bool hasSums = false;
        foreach (var (i, line) in lines.Skip(1).Index())
        {
            var json = line[..(line.LastIndexOf('}') + 1)];
            bool isSound = line[json.Length..] == Sum(Encoding.UTF8.GetBytes(json));
            hasSums |= isSound;
            // Those that were written before there were checksums come first.
            isSound |= !hasSums && json == line;
            if (isSound && TryRead(json) is { } changes)
                reading.Add(new(TakeNumber(changes) ?? reading.LastSave, HasAll: i == 0, changes));
            else
                reading.DamagedLines++;
        }
        return reading;
    }

    private static int? TakeNumber(List<(string Key, object? Value)> changes)
    {
        int place = changes.FindIndex(one => one.Key == NumberKey);
        if (place < 0)
            return null;
        var number = changes[place].Value;
        changes.RemoveAt(place);
        return (int?)number;
    }

    /// <summary>One bit that a disk turned makes another one.</summary>
    private static string Sum(ReadOnlySpan<byte> json)
    {
        uint sum = 0;
        foreach (byte one in json)
            sum = BitOperations.Crc32C(sum, one);
        return sum.ToString("x8", CultureInfo.InvariantCulture);
    }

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
