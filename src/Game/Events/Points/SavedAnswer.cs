using System.Text.Json;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Events;

/// <summary>What was kept as text, to be shown until something newer is there.</summary>
internal static class SavedAnswer
{
    /// <summary>None for a text that is empty or damaged.</summary>
    public static T? Read<T>(string json)
        where T : class
    {
        try
        {
            return json == "" ? null : JsonRecords.Read<T>(json);
        }
        catch (JsonException)
        {
            return null;
        }
    }
}
