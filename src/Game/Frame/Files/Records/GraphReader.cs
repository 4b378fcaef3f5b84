/*
 * Rebuilds records from decoded bytes by walking from the root: Make creates an object and fills
 * its fields or list items through ValueOf, which calls Make again for nested objects. Names and
 * members come from RecordLayout, as they do in writing, so renaming a class or a public field
 * breaks with older files.
 */
using System.Formats.Nrbf;

namespace Lanternfall.Game.Frame;

/// <summary>Fills records from what <see cref="GraphWriter"/> wrote.</summary>
internal sealed class GraphReader
{
    /// <summary>
    /// Objects by their number in the file, so that two references to one record give one object
    /// again.
    /// </summary>
    private readonly Dictionary<SerializationRecordId, object> made = [];

    private GraphReader() { }

    /// <summary>Null when the root is of another type; fails on damage anywhere.</summary>
    public static T? Read<T>(byte[] bytes)
        where T : class
    {
        var root = NrbfDecoder.Decode(new MemoryStream(bytes));
        return
            root is ClassRecord record && record.TypeName.Name == new RecordLayout(typeof(T)).Name
            ? (T)new GraphReader().Make(typeof(T), record)
            : null;
    }

    private object Make(Type type, ClassRecord record)
    {
        if (made.TryGetValue(record.Id, out var known))
            return known;
        var layout = new RecordLayout(type);
        if (record.TypeName.Name != layout.Name)
            throw new InvalidDataException($"{record.TypeName.Name} in place of {layout.Name}");
        // Entered before it is filled: a record that refers back to itself finds this object
        // instead of recursing without end.
        var thing = made[record.Id] = Activator.CreateInstance(type)!;
        if (layout.Item != null)
            FillList((IList)thing, layout.Item, record);
        foreach (var field in layout.Fields)
            field.SetValue(thing, ValueOf(field.FieldType, record.GetRawValue(field.Name)));
        return thing;
    }

    private void FillList(IList list, Type itemType, ClassRecord record)
    {
        var items = (SZArrayRecord<SerializationRecord>)record.GetArrayRecord(RecordLayout.Items)!;
        foreach (var item in items.GetArray())
            list.Add(ValueOf(itemType, item));
    }

    /// <summary>
    /// List items arrive as records, so their texts and numbers are unwrapped here; null passes
    /// through.
    /// </summary>
    private object? ValueOf(Type type, object? value) =>
        value switch
        {
            ClassRecord record => Make(type, record),
            PrimitiveTypeRecord plain => plain.Value,
            _ => value,
        };
}
