using System.Collections.Concurrent;
using System.Reflection;

namespace Lanternfall.Engine.Scenes;

/// <summary>
/// Marks a property as one of the component's settings, like a public field: object files fill it and copies take it over.
/// For settings that have to be noticed when they change.
/// </summary>
[AttributeUsage(AttributeTargets.Property)]
public sealed class SettingAttribute : Attribute;

/// <summary>A public field, or a property marked as a setting.</summary>
/// <param name="Owner">The type that declares it.</param>
internal sealed record Setting(
    string Name,
    Type Type,
    Type Owner,
    Func<object, object?> Read,
    Action<object, object?> Write
)
{
    private static readonly ConcurrentDictionary<Type, Setting[]> Known = new();

    /// <summary>All settings of a type, without listeners.</summary>
    public static Setting[] Of(Type type) => Known.GetOrAdd(type, static type => [.. Find(type)]);

    private static IEnumerable<Setting> Find(Type type)
    {
        const BindingFlags Open = BindingFlags.Instance | BindingFlags.Public;
        foreach (var field in type.GetFields(Open))
            if (!field.IsInitOnly && !typeof(Delegate).IsAssignableFrom(field.FieldType))
                yield return new(
                    field.Name,
                    field.FieldType,
                    field.DeclaringType!,
                    field.GetValue,
                    field.SetValue
                );
        foreach (var property in type.GetProperties(Open))
            if (property.IsDefined(typeof(SettingAttribute)))
            {
                // Only the declaring type shows a private setter.
                var own = property.DeclaringType!.GetProperty(property.Name, Open)!;
                yield return new(
                    own.Name,
                    own.PropertyType,
                    own.DeclaringType!,
                    own.GetValue,
                    own.SetValue
                );
            }
    }
}
