/*
 * Turns one piece of JSON into a value of a wanted type. Read picks the converter by the shape of
 * the JSON: arrays go to Groups, and what is neither array nor object is tried as an enum member,
 * then in Singles. What is left over either throws or gives null, depending on whether the type is
 * known here.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Storage;
using SkiaSharp;

namespace Lanternfall.Engine.Scenes.Files;

/// <summary>Values that stand in the file itself: numbers, texts, points, colours.</summary>
internal static class PlainValues
{
    /// <summary>
    /// SKColorF stands in both tables, so "#ff0000" and [1, 0, 0, 1] give the same red.
    /// </summary>
    private static readonly Dictionary<Type, Func<JsonTree, object>> Singles = new()
    {
        [typeof(string)] = static json => json.AsText(),
        [typeof(bool)] = static json => json.AsFlag(),
        [typeof(int)] = static json => json.AsInt(),
        [typeof(uint)] = static json => (uint)json.AsDouble(),
        [typeof(long)] = static json => (long)json.AsDouble(),
        [typeof(float)] = static json => json.AsFloat(),
        [typeof(double)] = static json => json.AsDouble(),
        [typeof(SKColorF)] = static json => (SKColorF)SKColor.Parse(json.AsText()),
    };

    private static readonly Dictionary<Type, Func<float[], object>> Groups = new()
    {
        [typeof(Vector2)] = static numbers => new Vector2(numbers),
        [typeof(Vector3)] = static numbers => new Vector3(numbers),
        [typeof(SKColorF)] = static all => new SKColorF(all[0], all[1], all[2], all[3]),
        [typeof(Bounds)] = static all => new Bounds(all[0], all[1], all[2], all[3]),
        [typeof(Margins)] = static all => new Margins(all[0], all[1], all[2], all[3]),
    };

    /// <summary>Null for types whose values are something else.</summary>
    /// <exception cref="FormatException">The JSON is of another kind.</exception>
    public static object? Read(JsonTree json, Type type)
    {
        if (json.IsArray && Groups.TryGetValue(type, out var group))
            return group([.. json.Items.Select(number => number.AsFloat())]);
        bool isSingle = !json.IsArray && !json.IsObject;
        if (isSingle && type.IsEnum && Enum.TryParse(type, json.AsText(), out var member))
            return member;
        if (isSingle && Singles.TryGetValue(type, out var read))
            return read(json);
        // Tells a wrong shape from a foreign type: a Vector2 written as text throws, as does an
        // unknown enum name, while a list type gives null.
        bool isMine = type.IsEnum || Singles.ContainsKey(type) || Groups.ContainsKey(type);
        return isMine ? throw new FormatException($"{json} is no {type.Name}") : null;
    }
}
