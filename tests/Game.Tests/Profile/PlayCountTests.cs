/*
 * Checks that starts are counted per song and that a tie goes to the earlier one: b and c both
 * reach 2, and b is named.
 */
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Profile;

public sealed class PlayCountTests : GameTest
{
    [Fact]
    public void NamesTheSongThatWasStartedMost()
    {
        Assert.Null(PlayerInfoController.GetSongPlayMost());
        foreach (var song in new[] { "a", "b", "c", "b", "c" })
            PlayerInfoController.CountTimePlaySong(song);
        Assert.Equal("b", PlayerInfoController.GetSongPlayMost()?.songId);
        Assert.Equal(2, PlayerInfoController.GetSongPlayMost()?.pp);
    }
}
