using System.Reflection;
using System.Runtime.CompilerServices;

namespace Lanternfall.Engine.Scenes;

/// <summary>
/// Leads listeners of a copied tree to the copy: those that are methods of its components, and lambdas that hold on to its
/// objects. All others are shared.
/// </summary>
internal static class ListenerCopier
{
    private const BindingFlags Captured =
        BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    public static Delegate Lead(Delegate listener, Dictionary<object, object> links) =>
        listener.Target is { } target && Lead(target, links) is var led && led != target
            ? Delegate.CreateDelegate(listener.GetType(), led, listener.Method)
            : listener;

    private static object Lead(object target, Dictionary<object, object> links)
    {
        if (links.TryGetValue(target, out var copied))
            return copied;
        if (!target.GetType().IsDefined(typeof(CompilerGeneratedAttribute)))
            return target;
        return links[target] = LeadLambda(target, links);
    }

    /// <summary>What a lambda holds on to are fields of an object that the compiler made for it.</summary>
    private static object LeadLambda(object held, Dictionary<object, object> links)
    {
        var fields = held.GetType().GetFields(Captured);
        var values = Array.ConvertAll(fields, field => field.GetValue(held));
        var led = Array.ConvertAll(values, value => value == null ? null : Lead(value, links));
        if (led.AsSpan().SequenceEqual(values))
            return held;
        var copy = RuntimeHelpers.GetUninitializedObject(held.GetType());
        for (int i = 0; i < fields.Length; i++)
            fields[i].SetValue(copy, led[i]);
        return copy;
    }
}
