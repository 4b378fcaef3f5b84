using System.Collections.Concurrent;
using System.Reflection;

namespace Lanternfall.Engine.Scenes;

/// <summary>Which handlers a type of component overrides, so that a frame calls no empty ones.</summary>
internal sealed class HandlerTable
{
    private static readonly ConcurrentDictionary<Type, HandlerTable> Known = new();

    public readonly bool HasFirstFrame;
    public readonly bool HasFixedStep;
    public readonly bool HasFrame;
    public readonly bool HasAnimate;
    public readonly bool HasLateFrame;
    public readonly int FrameOrder;
    public readonly int WakeOrder;

    private HandlerTable(Type type)
    {
        HasFirstFrame = Overrides(type, nameof(Component.OnFirstFrame));
        HasFixedStep = Overrides(type, nameof(Component.OnFixedStep));
        HasFrame = Overrides(type, nameof(Component.OnFrame));
        HasAnimate = Overrides(type, nameof(Component.OnAnimate));
        HasLateFrame = Overrides(type, nameof(Component.OnLateFrame));
        var order = type.GetCustomAttribute<RunOrderAttribute>(inherit: true);
        FrameOrder = order?.Frame ?? 0;
        WakeOrder = order?.Wake ?? 0;
    }

    public static HandlerTable Of(Type type) =>
        Known.GetOrAdd(type, static type => new HandlerTable(type));

    private static bool Overrides(Type type, string handler)
    {
        const BindingFlags Handlers =
            BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public;
        return type.GetMethod(handler, Handlers, Type.EmptyTypes)!.DeclaringType
            != typeof(Component);
    }
}
