using System.Collections.Concurrent;
using System.Reflection;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// The public fields of a type that JSON knows: those of its base type first, each as declared. Left out are read-only
/// ones, handlers and those marked <see cref="NonSerializedAttribute"/>.
/// </summary>
internal static class RecordFields
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.DeclaredOnly;

    private static readonly ConcurrentDictionary<Type, FieldInfo[]> Known = new();

    public static FieldInfo[] Of(Type type) =>
        Known.GetOrAdd(type, type => [.. Find(type).Where(IsKept)]);

    private static IEnumerable<FieldInfo> Find(Type? type) =>
        type is null
            ? []
            : Find(type.BaseType)
                .Concat(type.GetFields(Declared).OrderBy(field => field.MetadataToken));

    private static bool IsKept(FieldInfo field) =>
        !field.IsInitOnly
        && !(field.FieldType.GetElementType() ?? field.FieldType).IsAssignableTo(typeof(Delegate))
        && !field.IsDefined(typeof(NonSerializedAttribute));
}
