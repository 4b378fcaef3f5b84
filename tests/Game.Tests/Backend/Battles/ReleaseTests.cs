/*
 * Checks the server's advice on updates: none when nothing newer exists, "flexible" while the
 * game's version is still supported, and "immediate" once it is older than the oldest supported
 * one.
 */
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Tests.Backend.Battles;

public sealed class ReleaseTests : TwoGamesTest
{
    [Theory]
    [InlineData("1.0", "1.0", "")]
    [InlineData("99.0", "1.0", "flexible")]
    [InlineData("99.0", "98.0", "immediate")]
    public void OldGamesHearOfNewerOnes(string newest, string oldest, string advice)
    {
        (Server.Releases.Newest, Server.Releases.Oldest) = (new(newest), new(oldest));
        var answer = Ask<GameVersionResponse>(Ann.Server.CheckGameVersion);
        Assert.Equal(advice, answer!.updateOption);
    }
}
