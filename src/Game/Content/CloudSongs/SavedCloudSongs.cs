/*
 * Stores one song.json in each song's folder and reads these records back, newest write first.
 * Keep writes to the folder that CloudSong.GetFolderPath gives, while Find searches the direct
 * subfolders of cache/MusicData, so both must lead to the same place. A record that Read rejects
 * is left out, and the rest are still returned.
 */
using System.Text.Json;
using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Content;

/// <summary>Shared songs that were played on this device, so that they can be played again without a connection.</summary>
public static class SavedCloudSongs
{
    private const string FileName = "song.json";

    /// <summary>What is known of the song is kept beside its music.</summary>
    public static void Keep(CloudSong song)
    {
        // An identifier without a folder path is not kept, and the caller is not told.
        if (CloudSong.GetFolderPath(song.identifier) is { Length: > 0 } folder)
            LocalStoreHub
                .Instance.GetFileStorage()
                .WriteText(Path.Combine(folder, FileName), JsonRecords.Write(song));
    }

    /// <summary>The last played first.</summary>
    public static T[] Find<T>()
        where T : CloudSong
    {
        var folder = new DirectoryInfo(World.Current.Data.Path + "/cache/MusicData");
        return !folder.Exists
            ? []
            :
            [
                .. folder
                    .EnumerateDirectories()
                    .Select(one => new FileInfo(Path.Combine(one.FullName, FileName)))
                    .Where(file => file.Exists)
                    .OrderByDescending(file => file.LastWriteTimeUtc)
                    .Select(Read<T>)
                    .OfType<T>(),
            ];
    }

    /// <summary>
    /// Null stands for a record to leave out; OfType in Find drops it.
    /// </summary>
    private static T? Read<T>(FileInfo file)
        where T : CloudSong
    {
        try
        {
            var song = JsonRecords.Read<T>(File.ReadAllText(file.FullName));
            // The folder name must equal the identifier inside, case included: a folder "abc" that
            // holds the song "abd" gives null, as does a file whose JSON is null.
            return song?.identifier == file.Directory!.Name ? song : null;
        }
        catch (Exception damage) when (damage is IOException or JsonException)
        {
            Log.Warning($"{file.FullName} cannot be read: {damage.Message}");
            return null;
        }
    }
}
