/*
 * Checks what GameStatic tells about songs: the latest unlocks, the locked ones, the neighbours in
 * the list and whether there is a chart. The constructor gives the level state the songs a to d,
 * at the indexes 0 to 3, and the tests compare the answers with that order.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Songs;

public sealed class GameStaticTests : GameTest
{
    private readonly GameStatic game;

    public GameStaticTests()
    {
        game = new GameObject("game").Add<GameStatic>();
        GameConfig.NUMBER_ADS_TO_UNLOCK_SONG = 1;
        var level = new GameObject("level").Add<LevelController>();
        level.Songs.Listed = [.. "abcd".Select(id => new Song { id = id.ToString() })];
    }

    [Fact]
    public void RemembersTheSongsThatOpenedLast()
    {
        GameConfig.NUMBER_SONG_LAST_UNLOCK = 2;
        Assert.Empty(game.getListLastSongsUnlock());
        foreach (var id in new[] { "a", "b", "c" })
            game.setLastSongsUnlock(id);
        Assert.Equal(["b", "c"], game.getListLastSongsUnlock());
        GameConfig.NUMBER_SONG_LAST_UNLOCK = 1;
        // Lowering the limit doesn't shorten the kept list: adding d pushes out b alone, and two
        // songs remain.
        game.setLastSongsUnlock("d");
        Assert.Equal(["c", "d"], game.getListLastSongsUnlock());
    }

    [Fact]
    public void FindsTheSongsThatAreStillLocked()
    {
        Assert.Equal(0, game.getFirstSongLock(GameMode.FreePlay));
        LocalProgressStore.SetSongUnlock(GameMode.FreePlay, "a", 1);
        LocalProgressStore.SetSongUnlock(GameMode.FreePlay, "b", 1);
        Assert.Equal(1, game.getFirstSongLock(GameMode.FreePlay));
        Assert.Equal(["d"], game.getListSongIDToUnlock(GameMode.FreePlay, "c", 5));
    }

    [Fact]
    public void KnowsTheNeighboursOfASong()
    {
        Assert.Equal("b", game.getNextSong("a")?.id);
        Assert.Equal("c", game.getPreviousSong("d")?.id);
        // Each ?? goes on only after a null, so one assertion covers both ends of the list and an
        // unknown id.
        Assert.Null(game.getNextSong("d") ?? game.getPreviousSong("a") ?? game.getNextSong("x"));
    }

    [Fact]
    public void LooksForChartsOnlyInThePlayersFolder()
    {
        var charts = Directory.CreateDirectory(Path.Combine(World.Data.Path, "charts"));
        File.WriteAllText(Path.Combine(charts.Parent!.FullName, "new.json"), "{}");
        Assert.True(game.hasSongData("A"));
        Assert.True(game.hasSongData("new"));
        // The folder charts exists, so this path does lead to new.json; the refusal comes from the
        // form of the id, not from a missing file.
        Assert.False(game.hasSongData("charts/../new"));
    }
}
