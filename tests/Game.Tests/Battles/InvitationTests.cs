/*
 * Checks invitations to battles, from the banner that announces one to the start of the battle.
 * Notifications are handed to the lobby's controller directly, or sent through a Rival where the
 * server matters. Each becomes a card, which tells whether the battle can be accepted. The last
 * two tests cover friends who invite each other, where exactly one of them has to answer so that
 * they do not both wait.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Battles;

public sealed class InvitationTests : LobbyTest
{
    private NotificationController News => Lobby.notificationController;

    /// <summary>
    /// Inactive cards are included because most tests read them while the board is closed.
    /// </summary>
    private List<MatchInvitationNotificationController> Cards =>
        News.notificationsContainer.AllInChildren<MatchInvitationNotificationController>(
            includeInactive: true
        );

    private int Banners => News.newNotificationController.newNotificationsContainer.Children.Count;

    [Fact]
    public void NewsAreCalledOutOnce()
    {
        OpenLobby();
        var invitation = Invitation("one", week: 1);
        News.OnReceivedMatchNotification([invitation]);
        News.OnReceivedMatchNotification([invitation]);
        News.OnReceivedFriendNotification([new() { identifier = "two", invitorName = "Wendelin" }]);
        // The invitation sent twice has one identifier and counts once; with the friend request
        // that makes two.
        Assert.Equal(2, Banners);
        Assert.Equal("2", News.remind.Text);
        Assert.Contains(
            News.newNotificationController.GameObject.AllInChildren<Label>(),
            label => label.Text == "You have a friend request from Wendelin"
        );
        Play(300);
        Assert.Equal(0, Banners);
    }

    /// <summary>What others send may come from another version, or from nobody's.</summary>
    [Theory]
    [InlineData(1, 0, "", true)]
    [InlineData(1, 7, "", true)]
    [InlineData(1, 0, "+", false)]
    [InlineData(99, 0, "", false)]
    [InlineData(1, -1, "", false)]
    public void OnlySongsOfThisVersionCanBeAccepted(int week, int index, string more, bool canBe)
    {
        OpenLobby();
        var invitation = Invitation("one", week);
        (invitation.songIndex, invitation.difficulty) = (index, (GameDifficulty)77);
        invitation.clientVersion += more;
        News.OnReceivedMatchNotification([invitation]);
        Assert.Equal(canBe, Cards[0].btnAcceptInvitation.IsUsable);
        // Only a differing version brings the warning; an unknown week or index just disables the
        // button.
        Assert.Equal(more != "", Cards[0].gGameVersionWarning.IsSwitchedOn);
        Assert.EndsWith("normal", Cards[0].txtDifficulty.Text);
    }

    [Fact]
    public void AnAcceptedBattleStartsEvenWithoutTheServicesWord()
    {
        OpenLobby();
        News.OnReceivedMatchNotification([Invitation("one", week: 3), Invitation("two", week: 1)]);
        News.ShowBoard();
        Cards[0].OnAcceptButtonClicked();
        Play();
        Assert.Single(Cards);
        Assert.True(News.goingToMatch.IsSwitchedOn);
        // The wait runs out between these two steps: after 700 frames there is still no foe, and
        // 100 frames later the battle is set up from the invitation alone.
        Play(14 * 50);
        Assert.Null(Battle.Foe);
        Play(2 * 50);
        Assert.Equal(("one", "e"), (Battle.Foe!.Id, Level.Play.Song!.id));
        // The one who accepts plays the swapped side.
        Assert.True(Level.Play.IsSwapped);
        Assert.False(Battle.IsTrophyMatch);
        WaitFor(SceneController.SCENE_GAME_BATTLE);
        Assert.Equal(SceneController.SCENE_GAME_BATTLE, Scene);
    }

    /// <summary>Both would wait for the other's answer.</summary>
    [Theory]
    [InlineData("friend", true)]
    [InlineData("somebody else", false)]
    public void WhoeverInvitesAFriendThatAskedBeforeIsAskedToAnswer(string asks, bool isAsked)
    {
        OpenLobby();
        News.OnReceivedMatchNotification([Invitation(asks, week: 1)]);
        Lobby.customBattleController.Show(new Friend { friendId = "friend" });
        Play();
        Lobby.customBattleController.btnInviteBattle.Press();
        Play();
        Assert.Equal(isAsked, News.board.IsActive);
        // If the friend has asked already, the board opens and no battle is set up; otherwise the
        // invited friend becomes the foe.
        Assert.Equal(isAsked ? null : "friend", Battle.Foe?.Id);
    }

    /// <summary>Each of them has invited before he could hear of the other.</summary>
    [Theory]
    [InlineData("ann", "bob", true)]
    [InlineData("bob", "ann", false)]
    public void OneOfTwoWhoInviteEachOtherAtOnceAnswers(string player, string friend, bool answers)
    {
        var rival = new Rival();
        ApplicationMonoServer.Instance!.Server = new Referee(rival);
        OpenLobby();
        Battle.Player.playerId = player;
        var setup = Lobby.customBattleController;
        setup.Show(new Friend { friendId = friend });
        Play();
        setup.btnInviteBattle.Press();
        // Arrives after the player's own invitation has gone out and before a frame has passed, so
        // the two cross.
        rival.Invite(Invitation(friend, week: 1));
        Play();
        // The ids settle it: "ann" comes before "bob" and answers, while "bob" keeps waiting. Both
        // games can work this out alone and reach opposite results.
        Assert.Equal(answers, News.board.IsActive);
        Assert.Equal(answers, setup.btnInviteBattle.IsUsable);
    }

    /// <summary>
    /// One id serves as identifier, game and invitor, so a test can recognise the foe by it. The
    /// version has to match, or the card could not be accepted.
    /// </summary>
    private static MatchInvitationNotification Invitation(string id, int week) =>
        new()
        {
            identifier = id,
            gameId = id,
            invitorId = id,
            week = week,
            clientVersion = ClientVersion.Text,
        };
}
