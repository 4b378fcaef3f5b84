using Lanternfall.Game.Backend;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Backend.Battles;

/// <summary>What the server keeps for players: the singers whom its events promise.</summary>
public sealed class BelongingsTests : TwoGamesTest
{
    [Fact]
    public void APromisedSingerIsKeptForWhoeverWonHim()
    {
        Assert.True(Add(Ann, "skerry"));
        Assert.True(Add(Ann, "skerry"));

        Assert.Equal(["skerry"], Owned(Ann));
        Assert.Empty(Owned(Bob));
    }

    [Theory]
    [InlineData("wick")]
    [InlineData("")]
    [InlineData("../ann")]
    public void NobodyElseIsGiven(string id)
    {
        Assert.False(Add(Ann, id));
        Assert.Empty(Owned(Ann));
    }

    /// <summary>Everybody knows Ann's id, but not her key.</summary>
    [Fact]
    public void NobodyGivesOrTakesInTheNameOfAnother()
    {
        using var stranger = Join("ann", "another key");

        Assert.False(Add(stranger, "skerry"));
        Add(Bob, "skerry", playerId: "ann");

        Assert.Empty(Owned(Ann));
        Add(Ann, "skerry");
        Assert.Empty(Owned(stranger));
    }

    private bool Add(OnlinePlayer player, string id, string playerId = "") =>
        Ask<AddGameResourceResponse>(
            (done, failed) =>
                player.Server.AddGameResource(
                    new AddCharacterResourceRequest
                    {
                        playerId = playerId,
                        character = GameResources.Character(id, "A friend", isCloud: true),
                    },
                    done,
                    failed
                )
        )
            is { success: true };

    private IEnumerable<string> Owned(OnlinePlayer player) =>
        Ask<GetGameResourceResponse>(
            (done, failed) =>
                player.Server.GetGameResource(new CharacterGameResourceRequest(), done, failed)
        )!
            .resources.Select(one => one.id);
}
