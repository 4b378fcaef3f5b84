using Lanternfall.Engine;

namespace Lanternfall.Game.Frame;

/// <summary>
/// What only developers want to read: silent unless debug mode is on. A message that must always appear goes to
/// <see cref="Log"/> with the name of its component in brackets.
/// </summary>
public static class DebugLog
{
    private const string Prefix = "[DEBUG] ";

    static DebugLog() => ProcessState.OnReset(() => IsOn = false);

    /// <summary>Debug mode: switched on in the settings, never stored.</summary>
    public static bool IsOn { get; set; }

    public static void Log(object? message)
    {
        if (IsOn)
            Engine.Log.Info(Prefix + message);
    }

    public static void LogWarning(object? message)
    {
        if (IsOn)
            Engine.Log.Warning(Prefix + message);
    }

    public static void LogError(object? message)
    {
        if (IsOn)
            Engine.Log.Error(Prefix + message);
    }
}
