using System.Collections.Frozen;
using System.Collections.Immutable;
using System.Reflection;
using System.Runtime.CompilerServices;
using Lanternfall.Engine;

namespace Lanternfall.Game.Tests.Statics;

/// <summary>Finds the static fields of an assembly that can change while the program runs.</summary>
internal static class StaticFields
{
    private const BindingFlags Statics =
        BindingFlags.Static
        | BindingFlags.Public
        | BindingFlags.NonPublic
        | BindingFlags.DeclaredOnly;

    public static IEnumerable<FieldInfo> ThatChange(Assembly assembly) =>
        assembly
            .GetTypes()
            .SelectMany(WithGenericParents)
            .Distinct()
            .Where(type => !type.ContainsGenericParameters && !IsLeftOut(type))
            .SelectMany(type => type.GetFields(Statics))
            .Where(field => !field.IsLiteral && !IsLeftOut(field) && CanChange(field));

    /// <summary>A generic class has static fields of its own for each class that derives from it.</summary>
    private static IEnumerable<Type> WithGenericParents(Type type)
    {
        yield return type;
        for (var parent = type.BaseType; parent != null; parent = parent.BaseType)
            if (parent.IsConstructedGenericType)
                yield return parent;
    }

    private static bool IsLeftOut(MemberInfo member) =>
        member.IsDefined(typeof(CacheAttribute))
        || (member is Type && member.IsDefined(typeof(CompilerGeneratedAttribute)));

    /// <summary>A table that never changes says so in its type; arrays count as such.</summary>
    private static bool CanChange(FieldInfo field)
    {
        if (!field.IsInitOnly)
            return true;
        RuntimeHelpers.RunClassConstructor(field.DeclaringType!.TypeHandle);
        return Mutation.AdderOf(field.FieldType) != null
            && field.GetValue(null) is { } value
            && !IsFixed(value);
    }

    private static bool IsFixed(object value) =>
        value is Array
        || value.GetType().Namespace is { } home
            && (
                home == typeof(FrozenSet).Namespace
                || home == typeof(ImmutableArray).Namespace
                || home == typeof(System.Collections.ObjectModel.Collection<>).Namespace
            );
}
