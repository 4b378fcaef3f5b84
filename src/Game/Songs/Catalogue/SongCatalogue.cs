using Lanternfall.Engine.Storage;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>Which songs there are, whatever is played now, and the weeks in which the story tells them.</summary>
public sealed class SongCatalogue
{
    public SongData? Main { get; set; }

    /// <summary>Advertised songs.</summary>
    public SongData? Adverts { get; set; }
    public SongData? CharacterTest { get; set; }

    /// <summary>A scene of a live event brings its own.</summary>
    public SongData? Event { get; set; }

    /// <summary>All of the main catalogue, in the order of their mod packs.</summary>
    public List<Song> Songs { get; private set; } = [];

    /// <summary>One for each week that free play has songs of.</summary>
    public List<WeekInfo> Weeks { get; private set; } = [];

    /// <summary>Belongs to <see cref="Weeks"/>, in the same order.</summary>
    public List<WeekRelationship> WeekLinks { get; private set; } = [];

    public void Load(Resources content)
    {
        CharacterTest = content.Load<SongData>("SongDataCharacterTest");
        Adverts = content.Load<SongData>("SongDataAds");
        Main = LoadCached() ?? Main ?? content.Load<SongData>("SongData");
    }

    public void HandOver(SongCatalogue first)
    {
        first.Event = Event ?? first.Event;
        first.Main ??= Main;
        first.Adverts ??= Adverts;
    }

    public void TakeAdverts(SongData catalogue)
    {
        Adverts = catalogue;
        foreach (var song in catalogue.listSong)
            song.songType = SongType.ADS;
    }

    /// <summary>Downloaded catalogues and stages are fetched anew.</summary>
    public void DeleteDownloads()
    {
        var files = LocalStoreHub.Instance.GetFileStorage();
        files.DeleteFile(SongData.AbsoluteCachedSongDataAssetPath);
        files.DeleteFile(SongData.AbsoluteCachedSongDataAdsAssetPath);
        Main?.ClearAllCachedAssets();
        Adverts?.ClearAllCachedAssets();
    }

    /// <summary>Gives the songs of the main catalogue their order, prices and weeks.</summary>
    public void Arrange()
    {
        if (Main == null)
            return;
        Songs = OrderByMod(Main.listSong);
        SongPrices.Set(Songs);
        CountWeeks();
    }

    /// <summary>Weeks of which the catalogue says nothing follow each other in a line.</summary>
    public void LinkWeeks()
    {
        Weeks = WeekInfo.Of(Songs.FindAll(song => !song.IsGameModeSkipped(GameMode.FreePlay)));
        WeekLinks = [.. Weeks.Select((week, i) => FindLinks(week.weekId) ?? LinkInLine(i))];
        foreach (var links in WeekLinks)
            Array.Sort(links.nextWeeksId, CompareWeeks);
    }

    public WeekInfo? FindWeek(int week) => Weeks.Find(info => info.week == week);

    /// <summary>The week that the story sings the song in. None for songs of free play alone, and those from elsewhere.</summary>
    public int? FindStoryWeek(Song song) =>
        song.isFreePlayOnly ? null : Weeks.Find(info => info.weekId == song.weekId)?.week;

    /// <summary>Empty for a number that is no week.</summary>
    public string GetWeekId(int week)
    {
        if (FindWeek(week) is { } info)
            return info.weekId;
        DebugLog.LogError("Not found week: " + week);
        return "";
    }

    /// <summary>0 for an id that is no week's.</summary>
    public int GetWeek(string weekId)
    {
        if (Weeks.Find(info => info.weekId == weekId) is { } found)
            return found.week;
        DebugLog.LogError("Not found week id: " + weekId);
        return 0;
    }

    /// <summary>Below 0 when the first one comes first.</summary>
    public int CompareWeeks(string a, string b) => GetWeek(a) - GetWeek(b);

    /// <inheritdoc cref="PickSong(int, int)"/>
    public Song PickSong(int week) => PickSong(week, week);

    /// <summary>Any song of these weeks, or of all when they have none.</summary>
    public Song PickSong(int lowestWeek, int highestWeek)
    {
        var all = Main?.listSong ?? [];
        var songs = all.FindAll(song => song.week >= lowestWeek && song.week <= highestWeek);
        return ListShuffleUtils.PickRandom(songs.Count > 0 ? songs : all);
    }

    /// <summary>The newest catalogue that was downloaded; none when it cannot be read.</summary>
    private static SongData? LoadCached()
    {
        var path = SongData.AbsoluteCachedSongDataAssetPath;
        if (!File.Exists(path))
            return null;
        if (SongData.ReadPackage(path, "SongData") is not { listSong.Count: > 0 } catalogue)
            return null;
        catalogue.ClearExpiredSongAssets();
        DebugLog.Log("Load list song from cache");
        return catalogue;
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
        foreach (var song in Songs)
        {
            if (song.weekId != weekId)
                week++;
            weekId = song.weekId;
            song.week = week;
        }
    }

    private WeekRelationship? FindLinks(string weekId) =>
        Main?.weeksRelationships.Find(links => links.weekId == weekId);

    private WeekRelationship LinkInLine(int place)
    {
        string[] next = [.. Weeks.Skip(place + 1).Take(1).Select(info => info.weekId)];
        return new WeekRelationship
        {
            weekId = Weeks[place].weekId,
            previousWeeksId = place > 0 ? [Weeks[place - 1].weekId] : [],
            nextWeeksId = next,
            nextWeeksIdCanUnlock = [.. next],
        };
    }
}
