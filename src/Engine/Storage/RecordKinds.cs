using System.Collections.Concurrent;

namespace Lanternfall.Engine.Storage;

/// <summary>
/// Where a field takes several kinds of records, the record says which it is by its "type". Only classes that derive from
/// the field's own, in the same program, can be named.
/// </summary>
internal static class RecordKinds
{
    [Cache]
    private static readonly ConcurrentDictionary<Type, Dictionary<string, Type>> Known = [];

    public static Type? Find(Type field, string name) =>
        name.Length == 0 ? null : Known.GetOrAdd(field, FindKinds).GetValueOrDefault(name);

    private static Dictionary<string, Type> FindKinds(Type field) =>
        field
            .Assembly.GetTypes()
            .Where(kind => !kind.IsAbstract && kind.IsAssignableTo(field))
            .DistinctBy(kind => kind.Name)
            .ToDictionary(kind => kind.Name);
}
