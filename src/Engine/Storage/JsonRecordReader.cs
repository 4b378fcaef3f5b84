/*
 * Builds objects from a JsonTree by reflection. Read picks the way by the wanted type and the kind
 * of the JSON value; lists, dictionaries and records call it again for each value inside them.
 * Records go through Fill and Set, which write a field only when Read gave something, so null
 * means "leave it" all the way up. What can't be built from its content is left to the refer
 * callback, the only state here.
 */
using System.Globalization;
using System.Reflection;
using Lanternfall.Engine.Scenes;
using SkiaSharp;

namespace Lanternfall.Engine.Storage;

/// <summary>Makes values of given types from JSON. Null stands for what cannot be made.</summary>
internal sealed class JsonRecordReader(JsonReference? refer)
{
    private const BindingFlags AnyConstructor =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    public void Fill(object record, JsonTree json)
    {
        foreach (var field in RecordFields.Of(record.GetType()))
            Set(record, field, json[field.Name]);
    }

    /// <param name="present">
    /// A record that is there already. It is filled, unless it is an asset, which others share, or of
    /// a type of its own, which says that nothing was told yet.
    /// </param>
    public object? Read(Type type, JsonTree json, object? present = null)
    {
        // An int? is read as an int; reflection puts the boxed int into either field.
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (!json.Exists)
            return null;
        // Comes first, as the kind that is found decides all the rest. Interfaces are abstract
        // too: an IDictionary with no such kind keeps its type and still gets to ReadDictionary.
        if (type.IsAbstract && json.IsObject)
            type = RecordKinds.Find(type, json["type"].AsText()) ?? type;
        if (type == typeof(JsonTree))
            return json;
        // Must stand before the plain types: an enum has the type code of its underlying number,
        // and ReadPlain would know nothing of its names.
        if (type.IsEnum)
            return ReadEnum(type, json);
        if (type == typeof(SKColorF))
            return ReadColor(json);
        if (Type.GetTypeCode(type) != TypeCode.Object)
            return ReadPlain(type, json);
        if (json.IsArray && ItemOf(type) is { } item)
            return ReadList(type, item, json);
        if (json.IsObject && IsDictionary(type))
            return ReadDictionary(type, json);
        // Left for Refer are, among others, assets given by name, destroyable objects and classes
        // without a parameterless constructor.
        return IsRecord(type, json) ? ReadRecord(type, json, present) : Refer(type, json);
    }

    private static object? ReadEnum(Type type, JsonTree json)
    {
        if (json.IsText)
            return Enum.TryParse(type, json.AsText(), ignoreCase: true, out var named)
                ? named
                : null;
        // No check that a member has this number: 7 is taken by an enum that ends at 3.
        return json.IsNumeric ? Enum.ToObject(type, json.AsInt()) : null;
    }

    /// <summary>
    /// Each arm boxes its own type, which the field then takes. A byte is clamped, so 300 becomes
    /// 255 and -5 becomes 0. A decimal is parsed from the text to keep digits that a double would
    /// round off. Types without an arm, such as short, give null.
    /// </summary>
    private static object? ReadPlain(Type type, JsonTree json) =>
        Type.GetTypeCode(type) switch
        {
            TypeCode.String => json.AsText(),
            TypeCode.Boolean when !json.IsArray && !json.IsObject => json.AsFlag(),
            TypeCode.Int32 when json.IsNumeric => json.AsInt(),
            TypeCode.Int64 when json.IsNumeric => json.AsLong(),
            TypeCode.Single when json.IsNumeric => json.AsFloat(),
            TypeCode.Double when json.IsNumeric => json.AsDouble(),
            TypeCode.Byte when json.IsNumeric => (byte)Math.Clamp(json.AsInt(), 0, 255),
            TypeCode.Decimal
                when decimal.TryParse(
                    json.AsText(),
                    NumberStyles.Float,
                    CultureInfo.InvariantCulture,
                    out var number
                ) => number,
            _ => null,
        };

    private static object? ReadColor(JsonTree json)
    {
        // Four items are red, green, blue and alpha as they stand; a text such as "#ff8000" is
        // scaled from bytes, which gives 1, 0.502, 0 and alpha 1.
        if (json.Count == 4)
            return new SKColorF(
                json[0].AsFloat(),
                json[1].AsFloat(),
                json[2].AsFloat(),
                json[3].AsFloat()
            );
        return SKColor.TryParse(json.AsText(), out var color) ? (SKColorF)color : null;
    }

    /// <summary>
    /// Besides arrays, whatever a List can stand in for: IReadOnlyList&lt;int&gt; gives int, while
    /// HashSet&lt;int&gt; gives null.
    /// </summary>
    private static Type? ItemOf(Type type) =>
        type.IsArray ? type.GetElementType()
        : type.GenericTypeArguments is [var item]
        && type.IsAssignableFrom(typeof(List<>).MakeGenericType(item))
            ? item
        : null;

    private static bool IsDictionary(Type type) =>
        type.GenericTypeArguments is [var key, var value]
        && key == typeof(string)
        && type.IsAssignableFrom(typeof(Dictionary<,>).MakeGenericType(key, value));

    /// <summary>A struct may also be given as the list of its fields: a point as [x, y].</summary>
    private static bool IsRecord(Type type, JsonTree json) =>
        type.IsValueType
            ? (json.IsObject || json.IsArray) && RecordFields.Of(type).Length > 0
            : json.IsObject && CanBeMade(type) && !type.IsAssignableTo(typeof(IDestroyable));

    /// <summary>Where a list refers to an asset or an object that is missing, the others keep their places.</summary>
    private bool IsEmptyPlace(Type item, JsonTree value) =>
        refer != null
        && (item.IsAssignableTo(typeof(Asset)) || item.IsAssignableTo(typeof(IDestroyable)))
        && (value.IsText || !CanBeMade(item));

    /// <summary>
    /// Private constructors count as well, in step with the nonPublic flag in ReadRecord.
    /// </summary>
    private static bool CanBeMade(Type type) =>
        !type.IsAbstract && type.GetConstructor(AnyConstructor, Type.EmptyTypes) is not null;

    private object ReadList(Type type, Type item, JsonTree json)
    {
        var list = (IList)Activator.CreateInstance(typeof(List<>).MakeGenericType(item))!;
        // An int that can't be read becomes 0, so [1, null, 3] keeps three items; an unreadable
        // object is dropped unless IsEmptyPlace holds its place.
        var empty = item.IsValueType ? Activator.CreateInstance(item) : null;
        foreach (var value in json.Items)
            if ((Read(item, value) ?? empty) is { } read)
                list.Add(read);
            else if (IsEmptyPlace(item, value))
                list.Add(null);
        if (!type.IsArray)
            return list;
        // Only now is the length known, since items may have been dropped.
        var array = Array.CreateInstance(item, list.Count);
        list.CopyTo(array, 0);
        return array;
    }

    private object ReadDictionary(Type type, JsonTree json)
    {
        var value = type.GenericTypeArguments[1];
        var members = (IDictionary)
            Activator.CreateInstance(typeof(Dictionary<,>).MakeGenericType(typeof(string), value))!;
        var empty = value.IsValueType ? Activator.CreateInstance(value) : null;
        // Unreadable members follow the rule of lists: 0 for an int, left out for an object. A
        // repeated name overwrites instead of throwing.
        foreach (var (name, member) in json.Members)
            if ((Read(value, member) ?? empty) is { } read)
                members[name] = read;
        return members;
    }

    private object ReadRecord(Type type, JsonTree json, object? present)
    {
        // Held as object so that a struct stays in one box, which Set changes in place; unboxed,
        // the changes would go to a copy.
        var record =
            present is null or Asset || present.GetType() != type
                ? Activator.CreateInstance(type, nonPublic: true)!
                : present;
        Fill(record, json);
        // For a struct given as a list, by position. Zip ends with the shorter side: surplus items
        // are ignored and fields without an item stay as they are.
        foreach (var (field, value) in RecordFields.Of(type).Zip(json.Items))
            Set(record, field, value);
        return record;
    }

    private void Set(object record, FieldInfo field, JsonTree json)
    {
        // Only an object adds to what is there. With a point at (5, 6), {"x": 3} gives (3, 6), but
        // [3] starts from a new point and gives (3, 0). For a struct this is a boxed copy, so it
        // has to be written back below.
        var present = json.IsObject ? field.GetValue(record) : null;
        if (Read(field.FieldType, json, present) is { } read)
            field.SetValue(record, read);
    }

    /// <summary>
    /// The callback may return anything; a wrong type is turned into null here, before SetValue or
    /// a list would throw on it.
    /// </summary>
    private object? Refer(Type type, JsonTree json) =>
        refer?.Invoke(type, json) is { } found && type.IsInstanceOfType(found) ? found : null;
}
