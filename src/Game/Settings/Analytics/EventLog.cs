using System.Globalization;
using System.Text.Json.Nodes;
using Lanternfall.Engine;

namespace Lanternfall.Game.Settings;

/// <summary>One line of JSON an event. When the file is full it becomes the old one, and the one before that goes.</summary>
internal sealed class EventLog(string path)
{
    private const int MostBytes = 512 * 1024;

    public void Write(JsonObject happened)
    {
        happened["time"] = DateTime.UtcNow.ToString("O", CultureInfo.InvariantCulture);
        try
        {
            if (new FileInfo(path) is { Exists: true, Length: > MostBytes })
                File.Move(path, path + ".old", overwrite: true);
            File.AppendAllText(path, happened.ToJsonString() + "\n");
        }
        catch (Exception refusal) when (refusal is IOException or UnauthorizedAccessException)
        {
            Log.Warning($"An event is not in {path}: {refusal.Message}");
        }
    }
}
