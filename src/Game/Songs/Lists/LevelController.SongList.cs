using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>Turns the catalogue into the songs of each mode.</summary>
public partial class LevelController
{
    /// <summary>All songs, in the order of their mod packs.</summary>
    public List<Song> listSongAll { get; private set; } = [];

    /// <summary>A song is new when it came into the catalogue on this day or later.</summary>
    public DateTime NewSongCreatedDate { get; private set; }

    /// <summary>The list of songs has to be made anew when the next scene outside a song begins.</summary>
    public bool needUpdateListSong { get; private set; }

    /// <summary>Whether the list has to be made anew now that this scene begins.</summary>
    public bool CanUpdateListSongInScene(string sceneName) =>
        needUpdateListSong
        && sceneName != SceneController.SCENE_GAME
        && sceneName != SceneController.SCENE_GAME_NOTE_UP
        && sceneName != SceneController.SCENE_GAME_RESULT;

    /// <summary>Makes this the main catalogue.</summary>
    public void PrepareListSong(SongData catalogue)
    {
        songData = catalogue;
        PrepareListSong();
        BuildWeekRelationships();
        UnlockFirstWeek();
    }

    public void PrepareListSong()
    {
        var song = GetCurrentSong();
        var weekId = listSong.Find(song => song.week == currentWeek)?.weekId;
        if (songData != null)
        {
            listSongAll = OrderByMod(songData.listSong);
            SetPrices();
            CountWeeks();
        }
        UpdateListSong();
        StayWith(song, weekId);
        var newest = GetNewestSongs();
        NewSongCreatedDate = newest.LastOrDefault()?.CreatedDate ?? World.Device.Now;
        DebugLog.Log("Prepare list song done  new songs " + newest.Count);
    }

    /// <summary>
    /// What was chosen has another place in the new list. A song that is being played stays in it, even if the catalogue
    /// has lost it.
    /// </summary>
    private void StayWith(Song? song, string? weekId)
    {
        if (!IsEventMode())
            currentWeek = listSong.Find(song => song.weekId == weekId)?.week ?? 0;
        if (song == null || gameMode == GameMode.Cloud)
            return;
        if (IndexOf(song.id) < 0 && IsSongBeingPlayed)
            listSong.Add(song);
        currentSongId = Math.Max(0, IndexOf(song.id));
    }

    private static bool IsSongBeingPlayed =>
        LocalProgressStore.isTutorialGame || GameStatic.ins != null;

    /// <summary>Takes the songs of the current mode. Who goes on to practise stays with his song.</summary>
    public void UpdateListSong()
    {
        needUpdateListSong = false;
        var song = GetCurrentSong();
        listSong = gameMode switch
        {
            GameMode.CharacterTest => [.. songDataCharacterTest?.listSong ?? []],
            GameMode.EventMode => GetEventSongs() ?? listSong,
            _ => listSongAll.FindAll(Traits.Takes),
        };
        LeaveOutSkipped();
        if (gameMode == GameMode.PracticeFreePlay)
            currentSongId = Math.Max(0, IndexOf(song?.id ?? ""));
        // The list may be shorter than the one that the song was chosen from.
        else if (currentSongId >= listSong.Count)
            currentSongId = 0;
    }

    /// <summary>
    /// Replaces the songs of a week until the list is made anew: "WEEK:SONG,SONG", or the whole list for the week "all".
    /// </summary>
    public void ChangeListSongWeek(string text)
    {
        int end = text.IndexOf(':');
        if (end < 0)
            return;
        needUpdateListSong = true;
        var weekId = text[..end];
        var songs = text[(end + 1)..]
            .Split(',')
            .Select(id => songData?.listSong.Find(song => song.id == id))
            .OfType<Song>()
            .ToList();
        if (weekId == "all")
        {
            listSong = songs;
            return;
        }
        int place = listSong.FindIndex(song => song.weekId == weekId);
        if (place < 0)
            return;
        listSong.RemoveAll(song => song.weekId == weekId);
        listSong.InsertRange(place, songs);
    }

    public void UpdateSongDataAds(SongData catalogue)
    {
        songDataAds = catalogue;
        foreach (var song in catalogue.listSong)
            song.songType = SongType.ADS;
    }

    /// <summary>The packs that the configuration names come first; a song without one follows in the catalogue's order.</summary>
    private static List<Song> OrderByMod(List<Song> songs)
    {
        if (GameConfig.LIST_MOD_ID_SORTED.Length == 0)
            return songs;
        var sorted = GameConfig
            .LIST_MOD_ID_SORTED.Split(',')
            .SelectMany(mod => songs.Where(song => song.ModOrWeekId == mod))
            .ToList();
        return [.. sorted, .. songs.Except(sorted)];
    }

    /// <summary>The first week of the list is number 0; each change of week counts.</summary>
    private void CountWeeks()
    {
        int week = -1;
        var weekId = "";
        foreach (var song in listSongAll)
        {
            if (song.weekId != weekId)
                week++;
            weekId = song.weekId;
            song.week = week;
        }
    }

    public List<Song> GetNewestSongs() =>
        [
            .. listSong
                .OrderByDescending(song => song.CreatedDate)
                .Take(GameConfig.NUM_SONGS_NEW_IN_LIST),
        ];

    /// <summary>Copies, so that the weeks of the event count for the event alone. Null when it is over.</summary>
    private List<Song>? GetEventSongs()
    {
        EventDataMaster?[] events =
        [
            eventService.currentRegularEvent,
            eventService.currentFarmingEvent,
            eventService.currentPPRankingEvent,
        ];
        var weeks = Array.Find(events, live => live?.eventId == eventId)?.eventWeeksData;
        return weeks
            ?.SelectMany(
                (week, i) =>
                    listSongAll
                        .Where(song => song.weekId == week.weekId)
                        .Select(song => new Song(song)
                        {
                            week = i,
                            maxPP = song.maxPP,
                            bpm = song.bpm,
                        })
            )
            .ToList();
    }

    private void LeaveOutSkipped()
    {
        var skipped = listSong.FindAll(IsSongSkippedInMode);
        if (skipped.Count == 0)
            return;
        listSong = listSong.FindAll(IsSongInMode);
        var ids = string.Join(", ", skipped.Select(song => song.id));
        DebugLog.Log($"Skipping {skipped.Count} songs for game mode {gameMode}: {ids}");
    }
}
