/*
 * Checks which singers the server keeps for a player, and how the game's tabs behave when the
 * server learns of them late or stays silent. The first tests speak through the online players Ann
 * and Bob, with Add to give a singer and Owned to read back what is kept. The last two build the
 * game's own server object and a tab in the scene, and play until the tab has reacted.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend.Battles;

/// <summary>What the server keeps for players: the singers whom its events promise.</summary>
public sealed class BelongingsTests : TwoGamesTest
{
    [Fact]
    public void APromisedSingerIsKeptForWhoeverWonHim()
    {
        Assert.True(Add(Ann, "skerry"));
        // Giving the same singer twice succeeds both times, but one entry is kept.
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
        // An id that is refused must also leave nothing behind, whether it is unknown, empty or
        // shaped like a path.
        Assert.False(Add(Ann, id));
        Assert.Empty(Owned(Ann));
    }

    /// <summary>Everybody knows Ann's id, but not her key.</summary>
    [Fact]
    public void NobodyGivesOrTakesInTheNameOfAnother()
    {
        using var stranger = Join("ann", "another key");

        Assert.False(Add(stranger, "skerry"));
        // Bob names Ann as the receiver but speaks with his own key. The answer is not checked,
        // because what counts is that Ann gets nothing.
        Add(Bob, "skerry", playerId: "ann");

        Assert.Empty(Owned(Ann));
        Add(Ann, "skerry");
        Assert.Empty(Owned(stranger));
    }

    /// <summary>The line was broken when she was won, or it was on another device.</summary>
    [Fact]
    public void TheServerHearsLaterOfWhomItDoesNotKnow()
    {
        GameConfig.IS_ENABLE_ONLINE_MODE = 1;
        var own = new GameObject("server").Add<ApplicationMonoServer>();
        var tab = new GameObject("tab").Add<CharacterTabHeader>();
        // Won before play begins, so at first the singer is kept on the device alone; opening the
        // tab is what brings her to the server.
        SelectedCharacterResource.Instance.KeepWon(new SongCharacter { characterId = "skerry" });
        Play();

        tab.SetActive(true);

        // Owned plays the game itself until its answer is there, so each check of this condition
        // is a full question to the server.
        PlayUntil(() => Owned(own.Server!).Any());
        PlayUntil(() => tab.active);
        Assert.Equal(["skerry"], Owned(own.Server!));
    }

    [Fact]
    public void ATabOpensWhileTheServerIsSilentAndAsksAgain()
    {
        GameConfig.IS_ENABLE_ONLINE_MODE = 1;
        new GameObject("server").Add<ApplicationMonoServer>();
        var again = new GameObject("again");
        again.SetActive(false);
        var tab = new GameObject("tab").Add<NoteTabHeader>();
        tab.networkErrorController = new GameObject("errors").Add(
            new NetworkErrorController { errorPopup = again }
        );
        Play();
        // The trouble begins before the tab opens, so its first question fails and the popup
        // appears.
        Server.Troubles.Begin(Trouble.Failure);
        tab.SetActive(true);
        PlayUntil(() => again.IsActive);
        var known = TabHeaderItemList.Instance.GetItem(CharacterSelect.CHARACTER_SELECT_ID_NOTE);
        // The tab is open although its resources are not loaded: a failure must not keep the
        // player out.
        Assert.Equal((true, false), (tab.active, known.ResourcesLoaded));

        Server.Troubles.End();
        // The server must answer again before the retry, or the popup would have reason to stay.
        tab.networkErrorController.Retry();
        PlayUntil(() => known.DetailsLoaded);
        Assert.False(again.IsActive);
    }

    /// <summary>
    /// False stands both for an answer without success and for no answer at all, since null does
    /// not match the pattern.
    /// </summary>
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

    private IEnumerable<string> Owned(OnlinePlayer player) => Owned(player.Server);

    /// <summary>
    /// A refusal gives an empty list too, so an empty result alone does not tell whether the server
    /// answered.
    /// </summary>
    private IEnumerable<string> Owned(IApplicationServer server) =>
        Ask<GetGameResourceResponse>(
            (done, failed) =>
                server.GetGameResource(new CharacterGameResourceRequest(), done, failed)
        )
            ?.resources.Select(one => one.id)
        ?? [];
}
