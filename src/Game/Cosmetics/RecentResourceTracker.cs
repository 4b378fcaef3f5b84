using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile.Stores;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Keeps the downloads of shared songs that were used last, and deletes those that were not for long.</summary>
public sealed class RecentResourceTracker(
    RecentResourceCollection recent,
    IFileStorage files,
    IPlayerDataStorage player
)
{
    private const int MostOfAKind = 20;

    public void RecordCharacter(SongCharacter character)
    {
        recent.characters = Trim(
            MoveToFront(recent.characters, character.Id),
            MostOfAKind,
            "cache/resources/" + nameof(SongCharacter)
        );
        player.SetRecentResourceCollection(recent);
    }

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
