using System.Reflection;
using Lanternfall.Engine;

namespace Lanternfall.Game.Frame;

/// <summary>For records with too many static fields to set each back by hand.</summary>
internal static class FirstValues
{
    /// <summary>Remembers what the fields hold now; every reset of the process gives it back to them.</summary>
    public static void Keep(Type record)
    {
        var fields = record
            .GetFields(BindingFlags.Public | BindingFlags.Static)
            .Where(field => !field.IsLiteral && !field.IsInitOnly)
            .Select(field => (Field: field, Value: Copy(field.GetValue(null))))
            .ToArray();
        ProcessState.OnReset(() =>
        {
            foreach (var (field, value) in fields)
                field.SetValue(null, Copy(value));
        });
    }

    private static object? Copy(object? value) => value is Array array ? array.Clone() : value;
}
