using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Food;

/// <summary>Deals a song to every dish. None comes twice before all have come.</summary>
public sealed partial class FoodGameController
{
    private const string ListsAreEmpty =
        "No songs available for FOOD game mode. All song lists are empty!";

    /// <summary>Difficulties come one after the other: easy, normal and hard.</summary>
    private const int Difficulties = 3;

    /// <summary>Not dealt yet.</summary>
    private List<Song> songPool = [];

    /// <summary>Songs that were dealt in this run.</summary>
    private int diskSongCounter;

    /// <summary>The lesson is no song for this.</summary>
    private static List<Song> Songs =>
        Level.Songs.Listed.FindAll(song => song.id != Song.TutorialId);

    private static Song? FirstSong => Songs.FirstOrDefault();

    public void RandomDisks()
    {
        if (Level.Songs.Listed.Count == 0)
            DebugLog.LogError("No songs available. FOOD game mode may not function correctly.");
        songPool = Songs;
        foreach (var disk in disks)
            AssignSongToDisk(disk);
    }

    /// <summary>The next song is as hard as the one that was dealt last, whichever dish it comes from.</summary>
    public void AssignSongToDisk(Disk disk)
    {
        if (PickRandomSong(disk) == null)
            TakeFirstSong(disk);
        Level.Play.ExpectDifficulty((GameDifficulty)(diskSongCounter % Difficulties));
        diskSongCounter++;
        disk.onClick = OnDiskClicked;
    }

    /// <summary>None when there is no song at all.</summary>
    public Song? PickRandomSong(Disk disk)
    {
        if (songPool.Count == 0)
            songPool = Songs;
        if (songPool.Count == 0)
        {
            DebugLog.LogError(ListsAreEmpty);
            return null;
        }
        int index = World.Random.Next(songPool.Count);
        var song = songPool[index];
        songPool.RemoveAt(index);
        disk.song = new Song(song);
        return song;
    }

    private static void TakeFirstSong(Disk disk)
    {
        DebugLog.LogError(
            "Failed to get a random song for FOOD game mode. Using a default song if available."
        );
        if (FirstSong is { } song)
        {
            DebugLog.Log("Using fallback song: " + song.songName);
            disk.song = new Song(song);
            return;
        }
        var missing = Level.Songs.Listed.Count > 0 ? "No fallback songs" : "No songs";
        var where = Level.Songs.Listed.Count > 0 ? "" : " in any list";
        DebugLog.LogError(
            $"{missing} available{where}. FOOD game mode may not function correctly."
        );
    }

    private static Song FindOther(Song lesson)
    {
        DebugLog.Log(
            "Attempted to initialize FOOD game with tutorial song, using a different song instead"
        );
        if (FirstSong is { } song)
            return song;
        DebugLog.LogError(
            "No alternate song found for FOOD game mode. Using original song but gameplay may be affected."
        );
        return lesson;
    }
}
