/*
 * Checks that ProcessState.Reset brings the game's changeable static fields back. The fields are
 * read after one reset, all changed through Mutation, read again, reset and compared, and the
 * names of those that kept the change form the failure message. The steps cannot be swapped, as
 * IsBack needs all three readings.
 */
using System.Reflection;
using System.Runtime.CompilerServices;
using Lanternfall.Engine;

namespace Lanternfall.Game.Tests.Statics;

public sealed class ProcessStateTests : GameTest
{
    /// <summary>Whoever is named here sets the field back in ProcessState.OnReset, or marks it as a cache.</summary>
    [Fact]
    public void AResetForgetsEverything()
    {
        var fields = StaticFields.ThatChange(typeof(GameStart).Assembly).ToArray();
        // Static constructors run now, so that none runs later, between two readings, and passes
        // for a change.
        foreach (var field in fields)
            RuntimeHelpers.RunClassConstructor(field.DeclaringType!.TypeHandle);
        ProcessState.Reset();
        var first = Array.ConvertAll(fields, Read);
        foreach (var field in fields)
            Change(field);
        var changed = Array.ConvertAll(fields, Read);
        ProcessState.Reset();
        var kept = fields.Where((field, i) => !IsBack(first[i], changed[i], Read(field)));
        var names = string.Join(", ", kept.Select(field => $"{field.DeclaringType}.{field.Name}"));
        Assert.True(names.Length == 0, "Not forgotten: " + names);
    }

    /// <summary>
    /// The count is kept beside the value because a collection changed in place is still the same
    /// object.
    /// </summary>
    private static (object? Value, int Count) Read(FieldInfo field)
    {
        var value = field.GetValue(null);
        return (value, value is IEnumerable all and not string ? all.Cast<object>().Count() : 0);
    }

    private static void Change(FieldInfo field)
    {
        // A readonly field cannot be replaced, so its collection gets one more element instead.
        if (field.IsInitOnly)
            Mutation.AddTo(field.GetValue(null)!);
        else
            field.SetValue(null, Mutation.Other(field.FieldType, field.GetValue(null)));
    }

    /// <summary>A new object in place of the first one is as good, unless it is the one that the game put there.</summary>
    private static bool IsBack(
        (object? Value, int Count) first,
        (object? Value, int Count) changed,
        (object? Value, int Count) now
    )
    {
        if (Equals(first, now))
            return true;
        // A list made anew by the reset is not equal to the first, but passes with the same type
        // and count, unless it is the very object read after the change.
        return first.Value is { } value
            && value.GetType() is { IsValueType: false } type
            && type != typeof(string)
            && now.Value?.GetType() == type
            && now.Count == first.Count
            && !ReferenceEquals(now.Value, changed.Value);
    }
}
