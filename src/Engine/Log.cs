namespace Lanternfall.Engine;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}

/// <summary>What the program tells its developers. Every line goes to the console's error stream.</summary>
public static class Log
{
    /// <summary>Raised for every line, on the thread that wrote it.</summary>
    public static event Action<LogLevel, string>? Written;

    public static void Info(string text) => Write(LogLevel.Info, text);

    public static void Warning(string text) => Write(LogLevel.Warning, text);

    public static void Error(string text) => Write(LogLevel.Error, text);

    /// <summary>Adds the exception with its stack to the text.</summary>
    public static void Error(string text, Exception exception) =>
        Write(LogLevel.Error, $"{text}: {exception}");

    private static void Write(LogLevel level, string text)
    {
        Console.Error.WriteLine(level == LogLevel.Info ? text : $"{level}: {text}");
        Written?.Invoke(level, text);
    }
}
