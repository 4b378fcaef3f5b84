using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Content;

/// <summary>Keeps the downloads of shared songs that were used last, and deletes those that were not for long.</summary>
public sealed class RecentResourceTracker(
    RecentResourceCollection recent,
    IFileStorage files,
    IPlayerDataStorage player
)
{
    private const int MostOfAKind = 20;
    private const int MostSongs = 30;

    /// <summary>With all that it brought.</summary>
    public void RecordCloudSong(CloudSong song)
    {
        recent.characters = Record(recent.characters, song.character.Id, nameof(SongCharacter));
        recent.girlfriends = Record(recent.girlfriends, song.girlFriend.Id, nameof(SongGirlfriend));
        recent.opponents = Record(recent.opponents, song.opponent.Id, nameof(SongOpponent));
        recent.stages = Record(recent.stages, song.stage.Id, nameof(SongStage));
        recent.songs = Trim(
            MoveToFront(recent.songs, song.identifier),
            MostSongs,
            "cache/MusicData"
        );
        player.SetRecentResourceCollection(recent);
    }

    public void RecordCharacter(SongCharacter character)
    {
        recent.characters = Record(recent.characters, character.Id, nameof(SongCharacter));
        player.SetRecentResourceCollection(recent);
    }

    private RecentResource[] Record(RecentResource[] list, string id, string kind) =>
        Trim(MoveToFront(list, id), MostOfAKind, "cache/resources/" + kind);

    private static RecentResource[] MoveToFront(RecentResource[] list, string id) =>
        id.Length == 0
            ? list
            : [new RecentResource { id = id }, .. list.Where(one => one.id != id)];

    /// <summary>Deletes the folders of what is too much, and gives the rest back.</summary>
    private RecentResource[] Trim(RecentResource[] list, int most, string folder)
    {
        foreach (var old in list.Skip(most))
            if (DataPaths.OfId(folder, old.id) is { Length: > 0 } path)
                files.DeleteDirectory(path);
        return [.. list.Take(most)];
    }
}

/// <summary>What shared songs brought and what is kept of it, the last used first.</summary>
public sealed class RecentResourceCollection
{
    public RecentResource[] songs = [];
    public RecentResource[] characters = [];
    public RecentResource[] opponents = [];
    public RecentResource[] girlfriends = [];
    public RecentResource[] stages = [];
}

public sealed class RecentResource
{
    public string id = "";

    [Promised]
    public string Id => id;
}
