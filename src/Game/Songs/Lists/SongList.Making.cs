using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>Is made out of the catalogue, for each way to play anew.</summary>
public sealed partial class SongList
{
    /// <summary>A song is new when it came into the catalogue on this day or later.</summary>
    public DateTime NewSince { get; private set; }

    /// <summary>It has to be made anew when the next scene outside a song begins.</summary>
    public bool IsOutdated { get; internal set; }

    /// <summary>Or the player may be on his way from the menu into one.</summary>
    private static bool IsSongBeingPlayed =>
        LocalProgressStore.isTutorialGame || GameStatic.ins != null;

    /// <summary>Whether it has to be made anew now that this scene begins.</summary>
    public bool IsOutdatedIn(string sceneName) =>
        IsOutdated
        && sceneName != SceneController.SCENE_GAME
        && sceneName != SceneController.SCENE_GAME_NOTE_UP
        && sceneName != SceneController.SCENE_GAME_RESULT;

    /// <summary>The catalogue is another one, or its songs have other prices and places.</summary>
    public void Prepare()
    {
        var song = level.Play.Song;
        var weekId = OfWeek(level.Play.Week).FirstOrDefault()?.weekId;
        level.Catalogue.Arrange();
        Update();
        StayWith(song, weekId);
        var newest = FindNewest();
        NewSince = newest.LastOrDefault()?.CreatedDate ?? level.World.Device.Now;
        DebugLog.Log("Prepare list song done  new songs " + newest.Count);
    }

    /// <summary>Takes the songs of the present way to play. The player stays with his song.</summary>
    public void Update()
    {
        IsOutdated = false;
        var song = level.Play.SongToKeep;
        Listed = level.Play.Mode switch
        {
            GameMode.CharacterTest => [.. level.Catalogue.CharacterTest?.listSong ?? []],
            GameMode.EventMode => level.LiveEvent.FindSongs() ?? Listed,
            _ => level.Catalogue.Songs.FindAll(level.Play.Traits.Takes),
        };
        LeaveOutSkipped();
        level.Play.StayWith(song);
    }

    /// <summary>
    /// Replaces the songs of a week until the list is made anew: "WEEK:SONG,SONG", or the whole list for the week "all".
    /// </summary>
    public void Replace(string text)
    {
        int end = text.IndexOf(':');
        if (end < 0)
            return;
        IsOutdated = true;
        var weekId = text[..end];
        var songs = text[(end + 1)..]
            .Split(',')
            .Select(id => level.Catalogue.Main?.listSong.Find(song => song.id == id))
            .OfType<Song>()
            .ToList();
        if (weekId == "all")
        {
            Listed = songs;
            return;
        }
        int place = Listed.FindIndex(song => song.weekId == weekId);
        if (place < 0)
            return;
        Listed.RemoveAll(song => song.weekId == weekId);
        Listed.InsertRange(place, songs);
    }

    public List<Song> FindNewest() =>
        [
            .. Listed
                .OrderByDescending(song => song.CreatedDate)
                .Take(GameConfig.NUM_SONGS_NEW_IN_LIST),
        ];

    /// <summary>
    /// The week that was chosen may have another number now. A song that is being played stays in the list, even if the
    /// catalogue has lost it.
    /// </summary>
    private void StayWith(Song? song, string? weekId)
    {
        if (!level.Play.IsEvent)
            level.Play.Week = Listed.Find(song => song.weekId == weekId)?.week ?? 0;
        if (song == null || level.Play.Mode == GameMode.Cloud)
            return;
        if (IndexOf(song.id) >= 0 || !IsSongBeingPlayed)
            return;
        Listed.Add(song);
        level.Play.StayWith(song.id);
    }

    private void LeaveOutSkipped()
    {
        var skipped = Listed.FindAll(song => !Takes(song));
        if (skipped.Count == 0)
            return;
        Listed = Listed.FindAll(Takes);
        var ids = string.Join(", ", skipped.Select(song => song.id));
        DebugLog.Log($"Skipping {skipped.Count} songs for game mode {level.Play.Mode}: {ids}");
    }
}
