/*
 * Checks the stores that keep a player's progress in the preferences: which types they take, how
 * values go into and out of a backup, and the rules of single stores for favorites, downloads,
 * banners, login dates and recent resources. Most tests get a store from LocalStoreHub, write
 * through it and then read it back, or look at the raw preference text where the stored form
 * matters. InCulture runs a step under another language, since numbers and dates written on one
 * device must be readable on another.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Profile;

public sealed class StoresTests : GameTest
{
    private static LocalStoreHub Hub => LocalStoreHub.Instance;

    [Fact]
    public void ReadsAndWritesOnlyWhatPreferencesHold()
    {
        var store = new HardModeUnlockStorage();
        store.Set("number", 1.5f);
        Assert.Equal(1.5f, store.Get("number", 0f));
        var refusal = Assert.Throws<NotSupportedException>(() => store.Set("flag", true));
        Assert.Equal("Unsupport type: Boolean", refusal.Message);
        Assert.Throws<NotSupportedException>(() => store.Get("flag", false));
        // A long fails with another exception than a bool. Callers that catch only
        // NotSupportedException would miss it, but neither may leave a key behind.
        Assert.Throws<InvalidCastException>(() => store.Set("long", 1L));
        Assert.False(World.Preferences.Has("flag") || World.Preferences.Has("long"));
    }

    /// <summary>
    /// Both "0,5" and "0.5" must give 0.5 under German settings, where a plain parse takes the
    /// point for a group separator and reads 5. Text that is no number becomes 0 instead of failing
    /// the whole backup.
    /// </summary>
    [Theory]
    [InlineData("en-US", "12", TypeCode.Int32, 12)]
    [InlineData("en-US", "twelve", TypeCode.Int32, 0)]
    [InlineData("de-DE", "0,5", TypeCode.Single, 0.5f)]
    [InlineData("de-DE", "0.5", TypeCode.Single, 0.5f)]
    [InlineData("en-US", "12", TypeCode.String, "12")]
    public void TakesValuesFromABackup(string culture, string text, TypeCode type, object value)
    {
        InCulture(culture, () => PrefsValue.SetFromText("key", text, type));
        Assert.Equal(value, PrefsValue.GetByTypeCode("key", type));
    }

    [Fact]
    public void WritesFractionsForEveryDevice()
    {
        World.Preferences.SetFloat("red", 0.5f);
        InCulture(
            "de-DE",
            () => Assert.Equal("0.5", BackupData.Create("red", TypeCode.Single).data)
        );
    }

    [Fact]
    public void BacksUpTheProfileOfTheRunningEvent()
    {
        var player = Hub.GetPlayerDataStorage();
        player.SetStoryWeekUnlock(2);
        // From here on the story week is stored under a key that begins with the event's id. The 2
        // from before is therefore out of sight, and the backup holds the 7 but not the 2. The
        // player's name has no such prefix and is shared.
        new GameObject("level").Add<LevelController>().Play.EventId = "spring";
        Assert.Equal(0, player.GetStoryWeekUnlock());
        player.SetStoryWeekUnlock(7);
        player.SetPlayerName("Nell");
        var kept = Hub.EnumerateStorages()
            .SelectMany(store => store.EnumerateBackupData())
            .Where(one => one is not EmptyBackupData);
        Assert.Equal(
            ["springcurrent-week-unlock=7", "PlayerNameKey=Nell"],
            kept.Select(one => $"{one.key}={one.data}")
        );
    }

    [Fact]
    public void RemovesOnlyTheFavoriteThatIsMeant()
    {
        var player = Hub.GetPlayerDataStorage();
        // "12" is also the beginning of "123", so removing it as a mere piece of text would damage
        // the other id. "123" is added twice but listed once, and one removal must take it out
        // entirely.
        foreach (var id in new[] { "123", "12", "123", "1" })
            player.AddFavoriteSong(id);
        player.RemoveFavoriteSong("12");
        Assert.Equal(["123", "1"], player.GetFavoriteSongs());
        player.RemoveFavoriteSong("123");
        // Each id is stored with a comma before it, so the text begins with one even when a single
        // favorite is left.
        Assert.Equal(",1", World.Preferences.GetText("favorite-songs"));
    }

    [Fact]
    public void KnowsWhichDownloadsAreTooOld()
    {
        var player = Hub.GetPlayerDataStorage();
        var assets = Hub.GetCachedAssetDataStorage();
        // Without a stored date the song data counts as expired, while a song asset without one
        // does not.
        Assert.True(player.IsCachedSongDataExpired());
        Assert.False(player.IsSongAssetExpired("s1"));
        player.SetCachedSongDataDate(World.Device.Now.AddHours(-11));
        Assert.False(player.IsCachedSongDataExpired());
        player.SetCachedSongDataDate(World.Device.Now.AddHours(-13));
        Assert.True(player.IsCachedSongDataExpired());
        // A date in the future, as after the clock was set back, counts as expired; otherwise the
        // data would not be renewed for a year.
        player.SetCachedSongDataDate(World.Device.Now.AddYears(1));
        Assert.True(player.IsCachedSongDataExpired());
        assets.SetCachedTime(World.Device.UtcNow.AddHours(-24.5), "https://a.example/b");
        Assert.True(assets.IsExpired("https://a.example/b", 24));
        Assert.False(assets.IsExpired("https://a.example/b", 25));
    }

    [Fact]
    public void KeepsTheMechanismsOfStorySongs()
    {
        var player = Hub.GetPlayerDataStorage();
        player.SetMechanismEnabled(0);
        Assert.False(player.IsMechanismEnabled());
        // In story mode the mechanisms are on whatever the player has chosen, so the stored 0 is
        // passed over here.
        new GameObject("level").Add<LevelController>().Play.PlayListAs(GameMode.StoryMode);
        Assert.True(player.IsMechanismEnabled());
    }

    [Fact]
    public void ListsEachSongWithoutAMissOnce()
    {
        var store = Hub.GetAchievementStorage();
        // The list belongs to the week, here 3, and is returned by each call: songs "a" and "b"
        // share it.
        store.AddNoMissedSong("a", 3, "x");
        store.AddNoMissedSong("b", 3, "y");
        Assert.Equal(["x", "y"], store.AddNoMissedSong("a", 3, "x"));
        Assert.Equal(["x", "y"], store.AddNoMissedSong("a", 3, ""));
        store.RemoveNoMissedSong("a", 3, "x");
        Assert.Equal("y", World.Preferences.GetText("NoMissedSongsInWeekKey_3"));
    }

    [Fact]
    public void CountsWhatHappensToBanners()
    {
        var store = Hub.GetAdsBannerStorage();
        Assert.True(store.ShouldSubmitBannerEvents());
        store.SaveBannerEventSubmissionDate();
        Assert.False(store.ShouldSubmitBannerEvents());
        store.CountBannerViews(["a", "b", "a"]);
        store.MarkBannerClicked("b");
        // With "a" and "b" that makes 202 different banners, of which 100 are kept. The earliest
        // stay, so the counters of "a" and "b" are still at the front.
        store.CountBannerViews([.. Enumerable.Range(0, 200).Select(i => i.ToString())]);
        var counters = store.TakeBannerCounters();
        Assert.Equal((2, 0), (counters[0].viewed, counters[0].clicked));
        Assert.Equal((1, 1), (counters[1].viewed, counters[1].clicked));
        Assert.Equal(100, counters.Length);
        // Taking the counters also empties the store, so that nothing is counted twice.
        Assert.Empty(store.GetBannerCounters().bannerCounters);
    }

    [Fact]
    public void ReadsALoginDateInEveryLanguageAndAnOldOneInItsOwn()
    {
        var store = Hub.GetLoginRewardStorage();
        InCulture("de-DE", () => store.SetLastCollectedTime(new DateTime(2026, 5, 31, 8, 0, 0)));
        // The Thai calendar would make this year 2569, so the date has to be stored and read
        // without regard to the language.
        InCulture("th-TH", () => Assert.Equal(2026, store.GetLastCollectedTime()!.Value.Year));
        World.Preferences.SetText("LastCollectedLoginRewardKey", "31.05.2026 08:00:00");
        InCulture("de-DE", () => Assert.Equal(31, store.GetLastCollectedTime()!.Value.Day));
        // Read the American way, 31 would be the month. Such a date gives null rather than an
        // exception.
        InCulture("en-US", () => Assert.Null(store.GetLastCollectedTime()));
    }

    [Fact]
    public void DeletesTheDownloadsThatWereNotUsedForLong()
    {
        // This is where the id "../x" leads from the SongCharacter folder. It must survive when
        // that id drops out of the list.
        var outside = Directory.CreateDirectory(Path.Combine(World.Data.Path, "cache/resources/x"));
        var oldest = Directory.CreateDirectory(
            Path.Combine(World.Data.Path, "cache/resources/SongCharacter/c0")
        );
        var tracker = Hub.GetRecentResourceTracker();
        tracker.RecordCharacter(new SongCharacter { characterId = "../x" });
        // Halving i records each of c0 to c20 twice in a row. That is 21 ids for 20 places, newest
        // first, so c0 falls out and its folder is deleted.
        for (int i = 0; i <= 41; i++)
            tracker.RecordCharacter(new SongCharacter { characterId = "c" + i / 2 });
        var kept = Hub.GetPlayerDataStorage().GetRecentResourceCollection().characters;
        Assert.Equal(("c20", "c1", 20), (kept[0].id, kept[^1].id, kept.Length));
        Assert.Equal(
            (true, false),
            (Directory.Exists(outside.FullName), Directory.Exists(oldest.FullName))
        );
    }
}
