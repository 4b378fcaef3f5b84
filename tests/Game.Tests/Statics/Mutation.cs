/*
 * Builds, by reflection, a value that differs from a given one, or adds an element to a
 * collection, so that a test can disturb state it knows nothing about. Other chooses by type and
 * hands over to OtherNumber, OtherStruct or Thing; OtherStruct calls back into Other for its
 * field. AddTo uses Other as well, to make the arguments for the method that AdderOf finds.
 */
using System.Linq.Expressions;
using System.Reflection;
using System.Runtime.CompilerServices;

namespace Lanternfall.Game.Tests.Statics;

/// <summary>Makes values that differ from given ones, whatever their type.</summary>
internal static class Mutation
{
    /// <summary>
    /// The order is a preference: the first name that the type has a public method for is taken.
    /// </summary>
    private static readonly string[] Adders = ["TryAdd", "Add", "Enqueue", "Push"];

    /// <summary>The method that puts one more thing into a collection, if the type is one.</summary>
    public static MethodInfo? AdderOf(Type type) =>
        !typeof(IEnumerable).IsAssignableFrom(type) || type.IsArray || type.IsInterface
            ? null
            : Adders
                .SelectMany(name => type.GetMethods().Where(method => method.Name == name))
                .FirstOrDefault();

    /// <summary>
    /// The collection must have one of the adders. Arguments are made from null, so a string key
    /// becomes "?" and an int 1, never null.
    /// </summary>
    public static void AddTo(object collection)
    {
        var adder = AdderOf(collection.GetType())!;
        var arguments = adder.GetParameters().Select(one => Other(one.ParameterType, null));
        adder.Invoke(collection, [.. arguments]);
    }

    /// <summary>
    /// The order of cases matters: a nullable is unwrapped first, so an empty int? gives 1, and
    /// enums come before the general value types. For other references, null becomes an object and
    /// an object becomes null.
    /// </summary>
    public static object? Other(Type type, object? value)
    {
        type = Nullable.GetUnderlyingType(type) ?? type;
        if (type == typeof(string))
            return value + "?";
        if (type.IsEnum)
            return Enum.ToObject(type, Convert.ToInt64(value ?? 0) + 1);
        if (type.IsPrimitive)
            return OtherNumber(type, value);
        if (type.IsValueType)
            return OtherStruct(type, value);
        return value == null ? Thing(type) : null;
    }

    private static object OtherNumber(Type type, object? value)
    {
        if (type == typeof(bool))
            return value is not true;
        // A 3 becomes 4 and a missing value 1. The sum is made as a double, so it has to fit the
        // type it is turned back into.
        double number = Convert.ToDouble(value ?? 0);
        return Convert.ChangeType(number + 1, type);
    }

    private static object OtherStruct(Type type, object? value)
    {
        var other = value ?? RuntimeHelpers.GetUninitializedObject(type);
        const BindingFlags Own =
            BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        // One changed field is enough to make the struct unequal. SetValue works on the boxed
        // value, so the caller has to store the returned box. The struct needs at least one
        // instance field.
        var field = type.GetFields(Own)[0];
        field.SetValue(other, Other(field.FieldType, field.GetValue(other)));
        return other;
    }

    private static object Thing(Type type)
    {
        if (type.IsArray)
            return Array.CreateInstance(type.GetElementType()!, 1);
        if (typeof(Delegate).IsAssignableFrom(type))
            return DoNothing(type);
        // For an interface or abstract class, the first concrete type from the same assembly
        // stands in; First throws if there is none.
        if (type.IsAbstract)
            type = type
                .Assembly.GetTypes()
                .First(one => !one.IsAbstract && one.IsAssignableTo(type));
        // No constructor runs, so nothing is started or registered. The finalizer is held back
        // because it would meet fields that were never set.
        var thing = RuntimeHelpers.GetUninitializedObject(type);
        GC.SuppressFinalize(thing);
        return thing;
    }

    /// <summary>
    /// Compiles a delegate of exactly this signature that ignores its arguments and returns the
    /// default of its return type.
    /// </summary>
    private static Delegate DoNothing(Type type)
    {
        var call = type.GetMethod("Invoke")!;
        var arguments = call.GetParameters().Select(one => Expression.Parameter(one.ParameterType));
        return Expression.Lambda(type, Expression.Default(call.ReturnType), arguments).Compile();
    }
}
