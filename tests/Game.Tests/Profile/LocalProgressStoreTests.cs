/*
 * Checks how LocalProgressStore keeps unlocks, scores, ratings, times and note colours in the
 * preferences, and what it offers for a backup. Many tests write a raw key and read it through the
 * store, or the other way round, so the key texts are themselves under test: a changed one would
 * cut players off from what they have saved. The last test needs a level controller, because the
 * backup goes through the listed songs and the current event.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Profile;

public sealed class LocalProgressStoreTests : GameTest
{
    /// <summary>
    /// Each mode marks its key in its own way: one puts its mark before the song id, another after
    /// it, and FreePlay has none. No common rule can replace this table.
    /// </summary>
    [Theory]
    [InlineData(GameMode.FreePlay, "unlock_song_s1")]
    [InlineData(GameMode.TilesHopFreePlay, "unlock_song_-2brawlers1")]
    [InlineData(GameMode.FreePlayShottingGame, "unlock_song_shotting-s1")]
    [InlineData(GameMode.CharacterTest, "unlock_song_ctest--s1")]
    [InlineData(GameMode.TwoBrawler, "unlock_song_s1-2brawler")]
    [InlineData(GameMode.StoryModeNoteUp, "unlock_song_StoryModeNoteUp_s1")]
    public void KeepsUnlocksOfOlderVersions(GameMode mode, string key)
    {
        // With unlockType 2 the song starts locked, so only the old key can open it.
        var song = new Song { id = "s1", unlockType = 2 };
        Assert.False(LocalProgressStore.IsSongUnlocked(mode, song));
        World.Preferences.SetInt(key, 1);
        Assert.True(LocalProgressStore.IsSongUnlocked(mode, song));
    }

    [Fact]
    public void AsksForAnUnlockOnlyWhereSongsCostAds()
    {
        var byCoins = new Song { id = "s1", unlockType = 2 };
        // An id without its song counts as unlocked as long as no ads are asked for. Once the
        // number is 1 it is locked too, while the song with unlockType 2 was locked before.
        Assert.True(LocalProgressStore.IsSongUnlocked(GameMode.FreePlay, "s1"));
        Assert.False(LocalProgressStore.IsSongUnlocked(GameMode.FreePlay, byCoins));
        GameConfig.NUMBER_ADS_TO_UNLOCK_SONG = 1;
        Assert.False(LocalProgressStore.IsSongUnlocked(GameMode.FreePlay, "s1"));
    }

    [Theory]
    [InlineData(GameMode.StoryModeNoteUp, "high_score_note-upweek-1")]
    [InlineData(GameMode.TwoBrawler, "high_score_-2brawlerweek-1")]
    [InlineData(GameMode.CharacterTest, "high_score_ctest-week-1")]
    [InlineData(GameMode.FreePlayNoteUp, "high_score_week-1")]
    public void BeatsOnlyTheBestScoreOfAnyVersion(GameMode mode, string legacyKey)
    {
        // The old key sets the mark to beat: 50 is not higher than 50, but 51 is. The new score
        // goes under another key, so the old one still holds 50.
        World.Preferences.SetInt(legacyKey, 50);
        Assert.False(LocalProgressStore.SetHighScoreIfHigher(mode, "week-1", 50));
        Assert.True(LocalProgressStore.SetHighScoreIfHigher(mode, "week-1", 51));
        Assert.Equal(51, LocalProgressStore.GetHighScore(mode, "week-1"));
        Assert.Equal(50, World.Preferences.GetInt(legacyKey));
    }

    [Fact]
    public void ReplacesARatingOnlyByABetterOne()
    {
        bool Rate(int rating) =>
            LocalProgressStore.SetRatingIfHigher("s1", GameDifficulty.hard, rating, GameMode.Food);
        // The first 0 is taken because nothing is stored yet. Then 3 beats 0, a second 3 and the 2
        // are turned down, and 4 wins.
        Assert.Equal([true, true, false, false, true], new[] { 0, 3, 3, 2, 4 }.Select(Rate));
        Assert.Equal(4, World.Preferences.GetInt("Rating_Food_s1_hard"));
    }

    /// <summary>
    /// Slashed dates are read day first, so 12/11/2024 gives 12. Text that is no date gives day 1
    /// and doesn't throw.
    /// </summary>
    [Theory]
    [InlineData("2024-12-25", 25)]
    [InlineData("25/12/2024", 25)]
    [InlineData("12/11/2024", 12)]
    [InlineData("soon", 1)]
    [InlineData("", 1)]
    public void ReadsDaysOfEveryVersion(string text, int day)
    {
        LocalProgressStore.SetLastTimeLogin(text);
        Assert.Equal(day, LocalProgressStore.GetLastTimeLogin().Day);
    }

    [Fact]
    public void KeepsTheTimeOfAnItemInAnyCalendar()
    {
        // The Thai calendar would write 2026 as 2569, so a time stored in the current culture's
        // form would come back centuries off.
        var time = new DateTime(2026, 5, 17, 23, 59, 58);
        InCulture("th-TH", () => LocalProgressStore.SetLastTimeUseItem("energy", time));
        Assert.Equal(time, LocalProgressStore.GetLastTimeUseItem("energy"));
    }

    [Fact]
    public void FindsTheColourOfTheSelectedSlot()
    {
        // The slot is chosen for arrow but holds for arrow_2 as well, and -1 asks for the chosen
        // slot. The alpha of 0.1 isn't kept: the colour comes back opaque. Slot 0 was not set and
        // gives white.
        LocalProgressStore.SetNoteColorSlot("arrow", 3);
        LocalProgressStore.SetNoteColor("arrow_2", new SKColorF(0.25f, 0.5f, 0.75f, 0.1f), 3);
        Assert.Equal(
            new SKColorF(0.25f, 0.5f, 0.75f),
            LocalProgressStore.GetNoteColor("arrow_2", -1)
        );
        Assert.Equal(0.5f, World.Preferences.GetFloat("NOTE-Color-G-arrow_2_3"));
        Assert.Equal(new SKColorF(1, 1, 1), LocalProgressStore.GetNoteColor("arrow_2", 0));
    }

    [Fact]
    public void BacksUpWhatIsThereInItsOrder()
    {
        var level = new GameObject("level").Add<LevelController>();
        level.Play.EventId = "spring";
        level.Songs.Listed =
        [
            new Song { id = "a", weekId = "w" },
            new Song { id = "b", weekId = "w" },
        ];
        LocalProgressStore.SetEventPoint("spring", 7);
        LocalProgressStore.SetPlayerGem(5);
        LocalProgressStore.SetWeekUnlock(GameMode.StoryMode, "w", 1);
        LocalProgressStore.SetHighScoreIfHigher(GameMode.StoryMode, "b", 90);
        LocalProgressStore.SetSongUnlock(GameMode.StoryMode, "b", 1);
        LocalProgressStore.SetCurrentLocalFrameId("vip");
        // Values that were not set come as EmptyBackupData and are left out here, which is why
        // song a doesn't appear.
        var sent = LocalProgressStore
            .EnumerateBackupData()
            .Where(one => one is not EmptyBackupData);
        // The order is fixed: songs, weeks, gems, frame, event, whatever order they were set in.
        // The number after the slash is the TypeCode, 9 for Int32 and 18 for String.
        Assert.Equal(
            "unlock_song_StoryMode_b=1/9 high_score_StoryMode_b=90/9 WeekUnlock-w-StoryMode=1/9 "
                + "PlayerGem=5/9 CurrentLocalFrameId=vip/18 EventPoint-spring=7/9",
            string.Join(' ', sent.Select(one => $"{one.key}={one.data}/{(int)one.typeCode}"))
        );
    }
}
