using System.Text.Json.Nodes;
using Lanternfall.Engine.Storage;

namespace Lanternfall.Serving.CloudSongs;

/// <summary>All songs that games find, with what players make of them, which outlives the server.</summary>
internal sealed class SongList(SongFolders folders, SharedSong[] examples, Shelf shelf)
{
    private const string Kind = "songCounts";

    /// <summary>The newest first.</summary>
    public IEnumerable<SharedSong> Read() =>
        folders.Read().Concat(examples).DistinctBy(song => song.Id).Select(AddCounts);

    public SharedSong? Find(string id) => Read().FirstOrDefault(song => song.Id == id);

    /// <returns>The song as it is then. Null when there is none.</returns>
    public SharedSong? Count(string id, Action<SongCounts> count)
    {
        if (Find(id) != null)
            shelf.Change(
                Kind,
                id,
                old =>
                {
                    var counts = Read(old);
                    count(counts);
                    return JsonNode.Parse(JsonRecords.Write(counts))!;
                }
            );
        return Find(id);
    }

    /// <summary>Examples begin with some.</summary>
    private SharedSong AddCounts(SharedSong song)
    {
        var counts = Read(shelf.Read(Kind, song.Id));
        return song with
        {
            Likes = song.Likes + counts.likes,
            Dislikes = song.Dislikes + counts.dislikes,
            Played = song.Played + counts.played,
        };
    }

    private static SongCounts Read(JsonNode? record) =>
        JsonRecords.ReadOrNull<SongCounts>(record?.ToJsonString() ?? "") ?? new();
}

internal sealed class SongCounts
{
    public int likes;
    public int dislikes;
    public int played;
}
