/*
 * Checks the friends' board of the lobby and the search for players. ShowFriends opens the board
 * and hands it a list as though the server had answered; the tests then press buttons on the rows
 * and read the result through Offered. That puts each row in order with its visible buttons into
 * one text, such as "a: accept, b: cancel", so a wrong order, a lost row and a wrong button all
 * show in one comparison.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Tests.Battles;

public sealed class FriendsTests : LobbyTest
{
    private FriendController Friends => Lobby.friendController;

    /// <summary>
    /// Looked up afresh at each use, so an index always refers to the rows as they are now.
    /// </summary>
    private List<FriendItemController> Rows =>
        Friends.friendsContainer.AllInChildren<FriendItemController>();

    [Fact]
    public void NobodyIsThereYet()
    {
        OpenLobby();
        Friends.ShowBoard();
        Play(2);
        Assert.Empty(Rows);
        Assert.True(Friends.noFriend.IsActive);
        Assert.True(Friends.btnRefresh.IsUsable);
        Assert.False(Friends.loadingCircle.IsActive);
    }

    [Fact]
    public void AnAcceptedFriendCanBeInvitedAndLeft()
    {
        // The null in the list must be skipped without leaving a row. The first friend has no
        // relationship set, which counts as a request that waits for the player's answer.
        ShowFriends(new Friend { friendId = "a" }, null!, Asked("b"));
        Assert.Equal("a: accept, b: cancel", Offered);
        Rows[0].OnAcceptFriendButtonClicked();
        Play();
        Assert.Equal("a: invite, b: cancel", Offered);
        // The back row goes first, so Rows[0] is still "a" whether the other row leaves at once or
        // with the next frame.
        Rows[1].OnCancelFriendRequestButtonClicked();
        Rows[0].OnBlockButtonClicked();
        Play();
        Assert.Equal("", Offered);
        Assert.True(Friends.noFriend.IsActive);
    }

    [Fact]
    public void AnOpenListShowsWhoHasSaidYes()
    {
        ShowFriends(Asked("a"), Asked("b"));
        // Word that "a" is online turns the pending request into a friendship; "b" keeps waiting.
        Friends.OnConnectionChanged("a", isOnline: true);
        Play();
        Assert.Equal("a: invite, b: cancel", Offered);
    }

    [Theory]
    [InlineData("a", false)]
    [InlineData(" a ", false)]
    [InlineData("ab", true)]
    public void ASearchTakesTwoLetters(string typed, bool isEnough)
    {
        ShowFriends();
        Friends.ShowSearchingPlayerModal();
        Play(2);
        World.Input.Text.Type(typed);
        Play();
        var search = Friends.searchPlayerController;
        Assert.Equal(isEnough, search.btnSearch.IsUsable);
        // Return must not get round the disabled button: with " a ", which is one letter without
        // its spaces, the hint stays and no search begins.
        World.Input.Keys.Report(Key.Return, isDown: true);
        Play();
        Assert.Equal(isEnough, !search.hint.IsActive);
    }

    [Fact]
    public void OnlyStrangersCanBeAskedAndThenWaitInFront()
    {
        ShowFriends(Asked("known"));
        var search = Friends.searchPlayerController;
        Friends.ShowSearchingPlayerModal();
        search.ShowSearchedPlayers([new SearchedPlayer { playerId = "of an earlier search" }]);
        // The second result has to replace the first; otherwise three players would be found
        // instead of two.
        search.ShowSearchedPlayers([
            new SearchedPlayer { playerId = "known" },
            new SearchedPlayer { playerId = "new" },
        ]);
        Play();
        var found = search.playerContainer.AllInChildren<SearchedPlayerItemController>();
        Assert.Equal([false, true], found.Select(one => one.btnAddFriend.IsActive));
        found[1].OnAddFriendButtonClicked();
        Play();
        // The button goes once the request is out, so nobody is asked twice.
        Assert.False(found[1].btnAddFriend.IsActive);
        search.Close();
        Assert.Equal("new: cancel, known: cancel", Offered);
    }

    private string Offered =>
        string.Join(
            ", ",
            Rows.Select(row => $"{row.InputPlayer!.friendId}: {string.Join(' ', Buttons(row))}")
        );

    private static Friend Asked(string id) =>
        new() { friendId = id, relationship = FriendRelationship.AskedByPlayer };

    /// <summary>
    /// The order is fixed, so a row with several buttons always reads the same, as in "accept
    /// cancel".
    /// </summary>
    private static IEnumerable<string> Buttons(FriendItemController row)
    {
        if (row.btnAcceptFriend.IsActive)
            yield return "accept";
        if (row.btnCancelFriendRequest.IsActive)
            yield return "cancel";
        if (row.btnInviteMatch.IsActive)
            yield return "invite";
    }

    private void ShowFriends(params Friend[] friends)
    {
        OpenLobby();
        Friends.ShowBoard();
        Friends.OnGetAllFriends(new GetAllFriendsResponse { friends = friends });
        Play(2);
    }
}
