using System.Reflection;

namespace Lanternfall.Game.Achievements;

/// <summary>
/// Hears of the kinds of news that its class names by <see cref="ActivityHandlesAttribute"/>, from when it registers
/// until it is disposed of.
/// </summary>
public interface IGameActivityHandler : IDisposable
{
    /// <summary>No other handler has it.</summary>
    string Id { get; }

    void Handle(IGameActivity activity);
}

/// <summary>Exactly these kinds of news reach the handler: not those that derive from them, and no class inherits it.</summary>
[AttributeUsage(AttributeTargets.Class, Inherited = false)]
public sealed class ActivityHandlesAttribute(params Type[] activityTypes) : Attribute
{
    [Promised]
    public IReadOnlyList<Type> ActivityTypes => activityTypes;

    public bool Accepts(Type kind) => activityTypes.Contains(kind);

    public static bool Accepts(IGameActivityHandler handler, IGameActivity activity) =>
        handler.GetType().GetCustomAttribute<ActivityHandlesAttribute>(inherit: false) is { } named
        && named.Accepts(activity.GetType());
}
