using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

public static class CommonUtils
{
    /// <summary>The member with that name in any letter case, or with that number.</summary>
    public static E ParseEnum<E>(string? text, E defaultValue)
        where E : struct, Enum =>
        Enum.TryParse<E>(text, true, out var found) ? found : defaultValue;

    /// <summary>The first one on the object or below it, switched on or not.</summary>
    [Promised]
    public static T? FindInChildren<T>(GameObject root)
        where T : class => root.InChildren<T>(includeInactive: true);

    /// <summary>Gives the target the settings that both have.</summary>
    [Promised]
    public static void CopyFields<T>(T source, T target)
        where T : Component => Copier.CopyFields(source, target);

    /// <summary>A routine, not started yet, that waits in game time.</summary>
    [Promised]
    public static IEnumerator CallAfterSeconds(Action? action, float seconds) =>
        CoroutineUtils.WaitAndCall(seconds, action);

    [Promised]
    public static IEnumerator CallNextFrame(Action? action)
    {
        yield return null;
        action?.Invoke();
    }
}
