using Lanternfall.Engine.Storage;

namespace Lanternfall.Engine.Platform;

/// <summary>How the player left the window, for the next start.</summary>
internal sealed class WindowHabit
{
    private const string Name = "window.json";

    /// <summary>As the system counts it, whenever the window does not fill the display.</summary>
    public int width;

    /// <inheritdoc cref="width"/>
    public int height;
    public bool isMaximised;
    public bool isFullScreen;

    /// <summary>None before the first end of the game, and where it can't be read.</summary>
    public static WindowHabit? Load(DataFolder folder)
    {
        try
        {
            var habit = JsonRecords.ReadOrNull<WindowHabit>(
                File.ReadAllText(Path.Combine(folder.Path, Name))
            );
            return habit is { width: > 0, height: > 0 } ? habit : null;
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    /// <summary>A disk that refuses costs no more than the shape.</summary>
    public void Save(DataFolder folder)
    {
        try
        {
            SafeFile.Write(Path.Combine(folder.Path, Name), JsonRecords.Write(this));
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"The window's shape cannot be saved: {refusal.Message}");
        }
    }
}
