/*
 * Opens the result scene for a chosen mode and checks the songs recommended there: their kind of
 * entry, their leaderboard button and that pressing one starts it. Each test goes through ShowFor,
 * which chooses the song first, opens the scene and waits for the entries to be filled.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Hud;

public sealed class RecommendedSongsTests : IDisposable
{
    private readonly Driver driver = new();

    public void Dispose() => driver.Dispose();

    [Fact]
    public void ThoseOfLandscapePlayLetOneChooseTheirDirection()
    {
        var entries = ShowFor(GameMode.FreePlayLandscape);
        Assert.All(
            entries,
            entry => Assert.NotNull(Assert.IsType<GameLandscapeSongUI>(entry).noteDirectionSelect)
        );
    }

    [Fact]
    public void TheyLeadToTheirBoardWhereTheyHaveOne()
    {
        driver.Frame();
        // Both switches are set after the first frame and before the result opens, as the entries
        // decide on their button when they are shown.
        GameConfig.IS_ENABLE_SONG_LEADERBOARD = 1;
        GameConfig.IS_CALL_API_REQUEST = 1;
        var entries = ShowFor(GameMode.FreePlay);
        Assert.All(entries, entry => Assert.True(entry.songLeaderboardButton!.IsActive));
    }

    /// <summary>There are no options below a result.</summary>
    [Fact]
    public void TheirEntryPlaysThem()
    {
        ShowFor(GameMode.FreePlay)[0].Get<Button>()!.Press();
        driver.Scene("Game", 20);
    }

    private SongUI[] ShowFor(GameMode mode)
    {
        Driver.Choose(new(mode, "marrowbeat"));
        driver.Open("GameResult");
        driver.WaitFor(() => Find().Length > 0, "a recommended song", 20);
        return Find();
    }

    /// <summary>
    /// An entry that has no song yet is passed over, so the wait above lasts until a real
    /// recommendation is there.
    /// </summary>
    private SongUI[] Find() =>
        [.. driver.World.FindAll<SongUI>().Where(entry => entry.song != null)];
}
