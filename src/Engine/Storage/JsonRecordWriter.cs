/*
 * Turns an object graph into JSON by the runtime type of each value. Write chooses the form, and
 * dictionaries, lists and records call it again for what they hold. The declared type travels
 * along only for null, which has no type of its own.
 */
using System.Globalization;
using System.Text.Json;

namespace Lanternfall.Engine.Storage;

/// <summary>Writes records and what they hold, as <see cref="JsonRecords.Write"/> says.</summary>
internal static class JsonRecordWriter
{
    public static void Write(Utf8JsonWriter json, object? value, Type declared)
    {
        // The order matters: a string is also IConvertible and IEnumerable, a bool is IConvertible
        // and a dictionary is IEnumerable, so the narrower case has to come first.
        switch (value)
        {
            case null:
                WriteNothing(json, declared);
                break;
            case string text:
                json.WriteStringValue(text);
                break;
            case Asset asset:
                json.WriteStringValue(asset.Name);
                break;
            case bool flag:
                json.WriteBooleanValue(flag);
                break;
            // Enums come here too and are written as their number.
            case IConvertible number:
                WriteNumber(json, number);
                break;
            case JsonTree tree:
                // Goes in as it reads, so the writer's indentation doesn't reach inside.
                json.WriteRawValue(tree.Exists ? tree.ToString() : "null");
                break;
            case IDictionary members:
                WriteDictionary(json, members);
                break;
            case IEnumerable items:
                WriteList(json, items);
                break;
            default:
                WriteRecord(json, value);
                break;
        }
    }

    private static void WriteNothing(Utf8JsonWriter json, Type declared)
    {
        // Before the list test, as string is IEnumerable and would become [].
        if (declared == typeof(string))
            json.WriteStringValue("");
        else if (declared.IsAssignableTo(typeof(IEnumerable)))
            WriteList(json, Array.Empty<object>());
        else
            json.WriteNullValue();
    }

    /// <summary>JSON has no words for the infinite; it becomes 0.</summary>
    private static void WriteNumber(Utf8JsonWriter json, IConvertible number)
    {
        // Kept as float: 0.1f is written as 0.1, where a double would show 0.10000000149011612.
        // Decimal would throw on values such as 1e30.
        if (number is float single)
            json.WriteNumberValue(float.IsFinite(single) ? single : 0);
        else if (number is double precise)
            json.WriteNumberValue(double.IsFinite(precise) ? precise : 0);
        else
            json.WriteNumberValue(number.ToDecimal(CultureInfo.InvariantCulture));
    }

    private static void WriteDictionary(Utf8JsonWriter json, IDictionary members)
    {
        json.WriteStartObject();
        foreach (DictionaryEntry member in members)
        {
            json.WritePropertyName(Convert.ToString(member.Key, CultureInfo.InvariantCulture)!);
            // Declared as object, so null stays null here, even among strings; the same goes for
            // list items.
            Write(json, member.Value, typeof(object));
        }
        json.WriteEndObject();
    }

    private static void WriteList(Utf8JsonWriter json, IEnumerable items)
    {
        json.WriteStartArray();
        foreach (var item in items)
            Write(json, item, typeof(object));
        json.WriteEndArray();
    }

    /// <summary>
    /// Nothing looks for cycles: a record that holds itself nests until the writer throws at the
    /// MaxDepth set in JsonRecords.Write.
    /// </summary>
    private static void WriteRecord(Utf8JsonWriter json, object record)
    {
        json.WriteStartObject();
        foreach (var field in RecordFields.Of(record.GetType()))
        {
            json.WritePropertyName(field.Name);
            Write(json, field.GetValue(record), field.FieldType);
        }
        json.WriteEndObject();
    }
}
