/*
 * Checks the search for a foe, from the choice in the lobby to the battle scene. Search opens the
 * lobby, sets the week and starts looking; the tests then play frames up to either side of the ten
 * seconds after which the computer steps in. What was asked for is read from the server's
 * CurrentRequest, and who was found from Battle.Foe. Both outlast a closed setup, so some tests
 * reset the request before they search again.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Battles;

public sealed class MatchSetupTests : LobbyTest
{
    /// <summary>
    /// Play counts frames, so seconds are multiplied by this: 9 * 50 = 450 frames fall just short
    /// of the ten-second limit, and 11 * 50 = 550 go past it.
    /// </summary>
    private const int FramesASecond = 50;

    private static IMatchRequest? Request =>
        ApplicationMonoServer.Instance!.Server!.MatchMaking.CurrentRequest;

    [Fact]
    public void WhoeverFindsNobodyForTenSecondsBattlesTheComputer()
    {
        Search(isCustom: false);
        Play(9 * FramesASecond);
        Assert.Null(Battle.Foe);
        Play(2 * FramesASecond);
        Assert.Equal("Mock Player", Battle.Foe?.name);
        Assert.Equal(2, Level.Play.Song!.week);
        Assert.Equal(GameMode.Online, Level.Play.Mode);
        WaitFor(SceneController.SCENE_GAME_BATTLE);
        Assert.Equal(SceneController.SCENE_GAME_BATTLE, Scene);
    }

    [Fact]
    public void FoesSeeTheFaceThatThePlayerHasChosenSince()
    {
        var face = new Sprite(Picture.Paint(1, 1, _ => { }));
        foreach (var name in new[] { "wick", "gloam" })
            Level.Catalogue.Main!.AddCharacterIcon(face, name, "", "", "", "", "");
        PlayerHas(0);
        var server = new ListeningServer();
        ApplicationMonoServer.Instance!.Server = server;
        LocalStoreHub.Instance.GetPlayerDataStorage().SetPlayerAvatarId("gloam");
        OpenLobby();
        // The match request carries the position among the icons, 1 for the second one added,
        // while the server is told the name. Both must follow the new choice.
        Assert.Equal(1, Battle.Player.CreateFreeMatchRequest().avatarId);
        Assert.Equal("gloam", server.Told?.avatarIdText);
    }

    [Fact]
    public void AChosenSongIsPlayedOnlyInItsOwnBattle()
    {
        Search(isCustom: true);
        Assert.Equal("e", Battle.Settings.songId);
        Assert.Equal(3, Request!.Week);
        Play(11 * FramesASecond);
        Assert.Equal("e", Level.Play.Song!.id);
        // The battle with the chosen song has had its turn. Beginning another one must clear the
        // choice, or it would come back in later battles.
        Battle.Begin("b", isSwapCharacter: false, GameDifficulty.normal);
        Assert.Equal(("b", ""), (Level.Play.Song!.id, Battle.Settings.songId));
    }

    [Fact]
    public void EveryQuickMatchStartsByItself()
    {
        OpenLobby();
        for (int i = 0; i < 2; i++)
        {
            // Without this the request of the first round would still be there, and the second
            // round would pass even if its search never started.
            ApplicationMonoServer.Instance!.Server!.MatchMaking.Reset();
            Lobby.OnQuickMatchButtonClicked();
            Assert.IsType<FreeMatchRequest>(Request);
            Play(2);
            Assert.Equal("", Setup.customBattleDifficultyController.txtDifficulty!.Text);
            Setup.Close();
        }
    }

    [Fact]
    public void ASearchIsRepeatedAsItWasMade()
    {
        OpenLobby();
        Lobby.OnQuickMatchButtonClicked();
        Setup.Close();
        ApplicationMonoServer.Instance!.Server!.MatchMaking.Reset();
        Setup.SearchAgain();
        Assert.IsType<FreeMatchRequest>(Request);
        Setup.Close();

        // A random week is searched for next. Repeating it must draw a week again and not fall
        // back to the quick match from before.
        Lobby.OnBtnFindBattleRandomWeekClicked();
        Setup.Close();
        Setup.SearchAgain();
        // The week is drawn first.
        Assert.IsType<FreeMatchRequest>(Request);
        // Until the draw is over, the request of the quick match is still the current one. Two
        // seconds later it must have been replaced.
        Play(2 * FramesASecond);
        Assert.IsNotType<FreeMatchRequest>(Request);
    }

    [Fact]
    public void ASearchThatFailedCanBeRepeated()
    {
        var server = new SilentServer();
        ApplicationMonoServer.Instance!.Server = server;
        Search(isCustom: false);
        Play(11 * FramesASecond);
        Assert.True(Setup.btnFindBattle.IsUsable);
        Assert.True(Setup.closeButton.IsActive);
        // The repeated search waits its full ten seconds again: after nine the server has still
        // been asked once, and after eleven twice.
        Setup.somethingWentWrong.Retry();
        Play(9 * FramesASecond);
        Assert.Equal(1, server.Asked);
        Play(2 * FramesASecond);
        Assert.Equal(2, server.Asked);
    }

    [Fact]
    public void ASearchCanBeStoppedUntilSomebodyIsFound()
    {
        Search(isCustom: false);
        Play(9 * FramesASecond);
        Setup.Close();
        // The stopped search had one second left. Nine more would bring the computer in if its
        // clock went on.
        Play(9 * FramesASecond);
        Assert.True(Setup.btnFindBattle.GameObject.IsActive);
        Assert.Null(Battle.Foe);

        Setup.OnFindBattle_RandomPlayer();
        Play(11 * FramesASecond);
        Assert.NotNull(Battle.Foe);
        // Somebody has been found and the battle is coming, so the search can no longer be closed.
        Assert.False(Setup.closeButton.IsActive);
    }

    [Fact]
    public void WhoeverWaitsForAFriendIsNotSentToTheComputer()
    {
        OpenLobby();
        Setup.Show(new Friend { friendId = "friend", name = "Marigold" });
        Setup.OnFindBattle_WithFriend();
        // Longer than the ten seconds of an open search. The foe must still be the friend and the
        // scene still the lobby, with only the cancel button leading out.
        Play(12 * FramesASecond);
        Assert.Equal(("friend", "Marigold"), (Battle.Foe!.Id, Battle.Foe.name));
        Assert.Equal(SceneController.SCENE_BATTLE, Scene);
        Assert.False(Setup.closeButton.IsActive);
        Setup.OnCancelInvitationMatch();
        Assert.True(Setup.closeButton.IsActive);
        Assert.True(Setup.btnInviteBattle.IsUsable);
    }

    /// <summary>A friend who was asked before does not stand in for him either.</summary>
    [Theory]
    [InlineData(99, null)]
    [InlineData(3, "rival")]
    public void OnlyWhoHasTheSameSongsIsMet(int week, string? foe)
    {
        var rival = new Rival();
        ApplicationMonoServer.Instance!.Server = new Referee(rival);
        OpenLobby();
        Setup.Show(new Friend { friendId = "friend" });
        Setup.OnFindBattle_WithFriend();
        Setup.OnCancelInvitationMatch();
        Setup.Show(isCustomMatch: false, isRandomWeek: false, isQuickMatch: false);
        Setup.OnFindBattle_RandomPlayer();
        Play();
        rival.Meet(week);
        Assert.Equal(foe, Battle.Foe?.Id);
    }

    [Fact]
    public void WhoeverComesAndGoesDoesNotKeepTheComputerAway()
    {
        var rival = new Rival();
        ApplicationMonoServer.Instance!.Server = new Referee(rival);
        Search(isCustom: false);
        // Somebody appears every six seconds, 24 in all. If each of them started the ten seconds
        // anew, the computer would never come.
        for (int i = 0; i < 4; i++)
        {
            Play(6 * FramesASecond);
            rival.Come(3);
        }
        Assert.Equal("Mock Player", Battle.Foe?.name);
    }

    [Fact]
    public void WeeksGoRoundAsFarAsThePlayerHasCome()
    {
        PlayerHas(40);
        OpenLobby();
        Lobby.OnBtnFindBattleClicked();
        var weeks = Setup.customBattleWeekController;
        // With 40 cups only weeks 1 and 2 are open, so going back from 1 leads to 2 and going on
        // from 2 leads to 1, past the closed ones.
        weeks.OnPreviousWeekButtonClicked();
        Assert.Equal(2, weeks.GetCurrentWeek());
        weeks.OnNextWeekButtonClicked();
        Assert.Equal(1, weeks.GetCurrentWeek());
    }

    private void Search(bool isCustom)
    {
        OpenLobby();
        // Both weeks exist in the catalogue, and they differ so that a custom search cannot be
        // mistaken for a plain one.
        int week = isCustom ? 3 : 2;
        Battle.Settings = MatchSettings.ForWeek(week, GameDifficulty.normal);
        Setup.Show(isCustom, isRandomWeek: false, isQuickMatch: false);
        Setup.OnFindBattle_RandomPlayer();
        Play();
    }

    private sealed class ListeningServer : MockApplicationServer
    {
        public PlayerCard? Told { get; private set; }

        /// <summary>
        /// Only notes what it is told and calls neither callback. Information of another kind sets
        /// Told to null.
        /// </summary>
        public override void SetPlayerInfo<T>(
            SetPlayerInfoRequest<T> request,
            Action<GeneralResponse>? onSuccess,
            Action? onFailed
        ) => Told = request.info as PlayerCard;
    }
}
