using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// Finds what a JSON value refers to when a field's type is not plain data: a shared asset, an object of the scene, a
/// type that only its content can tell. Null when there is nothing like it.
/// </summary>
public delegate object? JsonReference(Type type, JsonTree value);

/// <summary>
/// Records as JSON: their public fields by exact name, never properties. A member that is missing, null or of a kind
/// that the field cannot take leaves the field as it is; one that the record does not know is passed over. Lists leave out
/// what is no record.
/// </summary>
public static class JsonRecords
{
    /// <summary>A new record. Null when the text says null.</summary>
    /// <exception cref="JsonException">The text is no proper JSON.</exception>
    public static T? Read<T>(string json, JsonReference? refer = null) =>
        Read<T>(JsonTree.Parse(json), refer);

    public static T? Read<T>(JsonTree json, JsonReference? refer = null) =>
        new JsonRecordReader(refer).Read(typeof(T), json) is T read ? read : default;

    /// <summary>A new record. Null also for a text that is empty, damaged or anything but JSON.</summary>
    public static T? ReadOrNull<T>(string text)
        where T : class
    {
        try
        {
            return Read<T>(text);
        }
        catch (JsonException)
        {
            return null;
        }
    }

    /// <summary>Sets those fields of a record that the object names.</summary>
    public static void Fill(object record, JsonTree json, JsonReference? refer = null) =>
        new JsonRecordReader(refer).Fill(record, json);

    /// <summary>
    /// Fields of the base type come first, then each as declared. A text that is null is written as an empty one, a list
    /// as an empty one, an enumeration as its number and an asset as its name.
    /// </summary>
    public static string Write(object? record, bool indented = true)
    {
        var options = new JsonWriterOptions
        {
            Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
            Indented = indented,
            NewLine = "\n",
            MaxDepth = 64,
        };
        using var text = new MemoryStream();
        using (var json = new Utf8JsonWriter(text, options))
            JsonRecordWriter.Write(json, record, typeof(object));
        return Encoding.UTF8.GetString(text.ToArray());
    }
}
