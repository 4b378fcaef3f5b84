using System.Collections.Concurrent;
using System.Reflection;
using Lanternfall.Engine.Drawing;

namespace Lanternfall.Engine.Scenes;

/// <summary>
/// What is asked about types of components for each component of a tree: which handlers they override, so that a frame calls no
/// empty ones, and what they have to do with drawing.
/// </summary>
internal sealed class HandlerTable
{
    private static readonly ConcurrentDictionary<Type, HandlerTable> Known = new();

    public readonly bool HasFirstFrame;
    public readonly bool HasFixedStep;
    public readonly bool HasFrame;
    public readonly bool HasAnimate;
    public readonly bool HasLateFrame;
    public readonly bool IsDrawable;
    public readonly bool IsScreenSpace;
    public readonly int FrameOrder;
    public readonly int WakeOrder;

    private HandlerTable(Type type)
    {
        HasFirstFrame = Overrides(type, nameof(Component.OnFirstFrame));
        HasFixedStep = Overrides(type, nameof(Component.OnFixedStep));
        HasFrame = Overrides(type, nameof(Component.OnFrame));
        HasAnimate = Overrides(type, nameof(Component.OnAnimate));
        HasLateFrame = Overrides(type, nameof(Component.OnLateFrame));
        IsDrawable = typeof(Drawable).IsAssignableFrom(type);
        IsScreenSpace = typeof(IScreenSpace).IsAssignableFrom(type);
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
