/*
 * Checks friendship, invitations to a battle and the guarding of identities between two players on
 * one server. Each step is sent by one player and awaited in what the other has noted, because the
 * notifications arrive while the game plays. Befriend brings the two together where a test needs
 * friends, FriendOf reads the relationship as one side sees it, and Invite sends Ann's invitation
 * to Bob.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Tests.Backend.Battles;

public sealed class FriendTests : TwoGamesTest
{
    [Fact]
    public void FriendsFindAskAndSeeEachOther()
    {
        Name(Ann, "<b>Juniper");
        Name(Bob, "Marigold");
        // Part of a name is enough and case does not matter: "mari" finds Marigold.
        var found = Ask<SearchPlayerResponse>(
            (done, failed) =>
                Ann.Server.SearchPlayers(new() { keyword = "mari", size = 10 }, done, failed)
        );
        Assert.Equal("bob", Assert.Single(found!.players).playerId);

        Ann.Server.Friendship.InviteFriend("ann", "", "bob");
        PlayUntil(() => Bob.Requests.Length == 1);
        // The angle brackets are gone from the name, so it cannot bring markup into Bob's game.
        Assert.Equal("bJuniper", Bob.Requests[0].invitorName);
        // One request is seen from two sides: Ann is the player who asked, and for Bob it was the
        // friend.
        Assert.Equal(FriendRelationship.AskedByPlayer, FriendOf(Ann)!.relationship);
        Assert.Equal(FriendRelationship.AskedByFriend, FriendOf(Bob)!.relationship);

        // Invites a second time while the first request is still open; the list must stay at one
        // request for the helper to get on.
        Befriend();
        PlayUntil(() => Bob.Requests.Length == 0 && Ann.Heard.Contains("bob came"));
        Assert.Equal(FriendRelationship.Friends, FriendOf(Ann)!.relationship);
        Bob.Dispose();
        PlayUntil(() => Ann.Heard.Contains("bob went"));

        Ann.Server.DeclineFriend("bob", "ann");
        PlayUntil(() => FriendOf(Ann) == null);
        // Bob's line is closed, yet he can still ask questions. A refusal would throw in FriendOf,
        // so null here means an empty list of friends.
        Assert.Null(FriendOf(Bob));
    }

    [Fact]
    public void FriendsInviteEachOther()
    {
        // They are not friends yet, so this invitation must not reach Bob; the one he finds below
        // is for the game "declined".
        Invite("too early");
        Befriend();
        Invite("declined");
        PlayUntil(() => Bob.Invitations.Length == 1);
        Assert.Equal(
            ("declined", "ann"),
            (Bob.Invitations[0].gameId, Bob.Invitations[0].invitorId)
        );
        Bob.Matches.RemoveInvitation("ann", "bob");
        PlayUntil(() => Ann.Heard.Contains("declined") && Bob.Invitations.Length == 0);

        Invite("withdrawn");
        PlayUntil(() => Bob.Invitations.Length == 1);
        Ann.Matches.CancelInvitation("ann", "bob");
        PlayUntil(() => Bob.Invitations.Length == 0);

        Invite("accepted");
        PlayUntil(() => Bob.Invitations.Length == 1);
        Bob.Matches.AcceptInvitation("accepted", "ann", "bob", "");
        PlayUntil(() => Ann.Heard.Contains("start") && Bob.Heard.Contains("start"));
        // Forgets the first start, so that the wait below can be met by a second one alone.
        Bob.Heard.Clear();
        // Once more, as the game does when it has loaded the song.
        Bob.Matches.AcceptInvitation("accepted", "ann", "bob", "");
        PlayUntil(() => Bob.Heard.Contains("start"));
        // Score sends to the game noted here, which OnlinePlayer fills by itself when a foe is
        // found; for an invitation the test sets it.
        Ann.Game = "accepted";
        Bob.Matches.ListenInGame("accepted", "ann");
        Ann.Score(5);
        PlayUntil(() => Bob.Heard.Contains("score 5"));
        // Bob's second acceptance repeats the start for him but must not start Ann's game again.
        Assert.Single(Ann.Heard, "start");
    }

    [Fact]
    public void NobodySpeaksForAnother()
    {
        Ann.Server.Friendship.ListenToInvitation("ann");
        Name(Ann, "Juniper");
        // Ann joined first with her own key, so the same id with another key is the stranger.
        using var thief = Join("ann", "another key");
        Assert.Null(Ask<Player>((done, failed) => thief.Server.GetPlayer(new(), done, failed)));
        thief.Server.Friendship.InviteFriend("ann", "", "bob");
        Name(Bob, "Marigold");
        Assert.Null(FriendOf(Bob));
        // A refused key must not end up in the log either.
        Assert.DoesNotContain(Logged, line => line.Contains("another key"));
    }

    private void Name(OnlinePlayer player, string name) =>
        Assert.NotNull(
            Ask<UpdatePlayerNameResponse>(
                (done, failed) =>
                    player.Server.UpdatePlayerName(new() { name = name }, done, failed)
            )
        );

    /// <summary>
    /// Accepting and clearing the request are two calls. The last wait makes sure that Bob's list
    /// is empty before a test goes on.
    /// </summary>
    private void Befriend()
    {
        Ann.Server.Friendship.InviteFriend("ann", "", "bob");
        PlayUntil(() => Bob.Requests.Length == 1);
        Bob.Server.AcceptFriendInvitation("ann", "bob");
        Bob.Server.Friendship.DeleteFriendInvitation("bob", "ann");
        PlayUntil(() => Bob.Requests.Length == 0);
    }

    /// <summary>
    /// Gives null for no friend and throws for more than one, so it suits tests with a single pair.
    /// </summary>
    private Friend? FriendOf(OnlinePlayer player) =>
        Ask<GetAllFriendsResponse>(
            (done, failed) => player.Server.GetAllFriends(new(), done, failed)
        )!
            .friends.SingleOrDefault();

    private void Invite(string gameId) =>
        Ann.Matches.InviteOtherPlayer(
            new()
            {
                gameId = gameId,
                inviteeId = "bob",
                week = 2,
            }
        );
}
