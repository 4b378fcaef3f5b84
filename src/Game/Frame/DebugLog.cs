using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Frame;

/// <summary>
/// What only developers want to read: silent unless debug mode is on. A message that must always appear goes to
/// <see cref="Log"/> with the name of its component in brackets.
/// </summary>
public static class DebugLog
{
    private const string Prefix = "[DEBUG] ";

    public static void Log(object? message)
    {
        if (LocalProgressStore.isDebugMode)
            Engine.Log.Info(Prefix + message);
    }

    public static void LogWarning(object? message)
    {
        if (LocalProgressStore.isDebugMode)
            Engine.Log.Warning(Prefix + message);
    }

    public static void LogError(object? message)
    {
        if (LocalProgressStore.isDebugMode)
            Engine.Log.Error(Prefix + message);
    }
}
