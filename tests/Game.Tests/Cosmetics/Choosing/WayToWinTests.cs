/*
 * Checks that WayToWin.Find tells where a thing is won from its kind and its id together. "jam"
 * leads to the login bonus in one kind and nowhere in the kind "OP-".
 */
using Lanternfall.Game.Content;
using Lanternfall.Game.Cosmetics;

namespace Lanternfall.Game.Tests.Cosmetics.Choosing;

public sealed class WayToWinTests : GameTest
{
    [Theory]
    [InlineData("healthbar-", "night-post", "Achievements")]
    [InlineData("OP-", "umber", "Achievements")]
    [InlineData("", "jam", "Login bonus")]
    [InlineData("GF-", "posy", "Shop")]
    [InlineData("OP-", "jam", null)]
    public void LeadsToWhereItIsWon(string prefix, string id, string? place)
    {
        var kind = Array.Find(SkinKinds.All, one => one.Prefix == prefix)!;

        var way = WayToWin.Find(kind, new CharacterResource { id = id });

        // Without a way both sides are null, which is the right answer for the last case. A way
        // that is found must also have a hint to show.
        Assert.Equal(place, way?.English);
        if (way != null)
            Assert.NotEmpty(way.Hint());
    }
}
