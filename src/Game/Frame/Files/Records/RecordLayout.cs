using System.Reflection;

namespace Lanternfall.Game.Frame;

/// <summary>
/// How a type stands in a record file: a record with its public fields, a list as a class with the one member "items".
/// Classes have their plain names there, as files outlive the places of classes.
/// </summary>
internal sealed class RecordLayout
{
    public const string Items = "items";

    private static readonly Type[] Numbers =
    [
        typeof(bool),
        typeof(int),
        typeof(long),
        typeof(float),
        typeof(double),
    ];

    private readonly FieldInfo[] fields;

    /// <exception cref="NotSupportedException">The type is neither a record nor a list.</exception>
    public RecordLayout(Type type)
    {
        if (!type.IsClass || (ItemOf(type) == null && type.Assembly == typeof(object).Assembly))
            throw new NotSupportedException($"{type} cannot be kept in a record file");
        Item = ItemOf(type);
        Name = NameOf(type);
        fields = Item == null ? type.GetFields(BindingFlags.Public | BindingFlags.Instance) : [];
    }

    public string Name { get; }

    /// <summary>What a list is made of; null for a record.</summary>
    public Type? Item { get; }

    public IReadOnlyList<FieldInfo> Fields => fields;

    public string[] Members => Item == null ? Array.ConvertAll(fields, one => one.Name) : [Items];

    /// <summary>Whether values of the type stand where they belong, without an object of their own.</summary>
    public static bool IsPlain(Type type) => type == typeof(string) || Numbers.Contains(type);

    private static string NameOf(Type type) =>
        ItemOf(type) is { } item ? "ListOf" + NameOf(item) : type.Name;

    private static Type? ItemOf(Type type) =>
        type.IsConstructedGenericType && type.GetGenericTypeDefinition() == typeof(List<>)
            ? type.GetGenericArguments()[0]
            : null;
}

/// <summary>The pieces of the format [MS-NRBF] that record files are written with.</summary>
internal enum RecordKind : byte
{
    Header = 0,
    ClassAgain = 1,
    Class = 5,
    Text = 6,
    Number = 8,
    Reference = 9,
    Nothing = 10,
    End = 11,
    Library = 12,
    Array = 16,
}
