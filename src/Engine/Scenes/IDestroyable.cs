using System.Diagnostics.CodeAnalysis;

namespace Lanternfall.Engine.Scenes;

public interface IDestroyable
{
    bool IsDestroyed { get; }
}

public static class Destroyables
{
    /// <summary>The one way to ask whether something is there: neither absent nor destroyed.</summary>
    public static bool Exists([NotNullWhen(true)] this IDestroyable? thing) =>
        thing is { IsDestroyed: false };

    /// <summary>The thing itself, or nothing once it is destroyed.</summary>
    public static T? OrNone<T>(this T? thing)
        where T : class, IDestroyable => thing is { IsDestroyed: false } ? thing : null;
}
