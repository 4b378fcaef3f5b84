/*
 * Brings battles to their end, by EndSong or by leaving, and checks what is paid, what is reported
 * and what stays noted in the preferences. Referee plays the server: Answer is what it will say,
 * null means no answer, and Won, Lost and Saved collect what it was told. Misses of the foe make a
 * victory, a missed note of the player a loss, and neither a draw. The note of an abandoned game
 * is written at the start, so that it outlives a game that is killed.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Battles;

/// <summary>What a battle is worth, and what it costs to leave one.</summary>
public sealed class BattleEndTests : BattleTest
{
    /// <summary>
    /// Present from the start of a battle against anybody but a friend. Its text begins with
    /// "fakefoe_" after leaving and with "lose_" after a loss that was not taken.
    /// </summary>
    private const string Abandoned = "AbandonedGameIdKey";
    private const string Penalty = "AbandonedGameCrownPenaltyKey";

    [Fact]
    public void PaysForAVictoryInTrophiesAndCoins()
    {
        LocalProgressStore.SetPlayerCoin(50);
        Begin(Recorded());
        // Ten misses on the foe's side decide the battle for the player. They must be there before
        // EndSong, which weighs both sides.
        Game.foeGamePlay.Miss = 10;
        Referee.Answer = new BattleResultResponse
        {
            totalTrophy = 72,
            changedTrophy = 12,
            level = 3,
        };
        Game.EndSong();
        Assert.Single(Referee.Won);
        // Trophies and level are taken over from the answer, while the coins are added on the
        // device to the 50 he had.
        Assert.Equal((72, 3), (Battle.Player.TotalTrophy, Battle.Player.level));
        Assert.Equal(50 + GameConfig.Online.WIN_SONG_COIN, LocalProgressStore.GetPlayerCoin());
        Driver.See("+12", 10);
    }

    /// <summary>Only the end of the count leads on.</summary>
    [Fact]
    public void NoAnswerMakesTheCountOfCupsEndless()
    {
        Begin(Recorded());
        Game.foeGamePlay.Miss = 10;
        // The count runs up to changedTrophy, here 2,147,483,647. At one cup per step it would not
        // end in the time allowed, and "Again" would not appear.
        Referee.Answer = new BattleResultResponse { changedTrophy = int.MaxValue, level = 3 };
        Game.EndSong();
        Driver.See("Again", 20);
    }

    /// <summary>A killed game tells nobody: what it would have told is noted beforehand.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void CountsAsLeftFromItsFirstNoteToItsEnd(bool isFriend)
    {
        Battle.IsInvitationMatch = isFriend;
        Begin(Recorded());
        // Against a friend nothing is noted, since leaving him costs nothing.
        Assert.Equal(!isFriend, Driver.World.Preferences.Has(Abandoned));
        Game.EndSong();
        Assert.False(Driver.World.Preferences.Has(Abandoned));
    }

    [Fact]
    public void KeepsAVictoryThatTheServerDoesNotCount()
    {
        Begin(Recorded());
        Game.foeGamePlay.Miss = 10;
        // Without an answer the victory goes to OpenVictories, and the player is led back to the
        // lobby instead of being held at the result.
        Referee.Answer = null;
        Game.EndSong();
        Driver.See("No answer from the server. Your victory will be counted later.", 1);
        Assert.Equal("marrowbeat", Assert.Single(OpenVictories.All).songId);
        Driver.Scene(SceneController.SCENE_BATTLE, 5);
    }

    [Fact]
    public void NobodyIsAskedWhetherToLeaveAfterTheEnd()
    {
        Begin(Recorded());
        // Opens the question whether to leave. If it outlived the end, its answer could still
        // punish a battle that is already decided.
        Driver.Press(Key.Escape, 0.1);
        Assert.True(CommonPopup.ins.IsOpen);
        Game.EndSong();
        Assert.False(CommonPopup.ins.IsOpen);
    }

    /// <summary>The song goes on beside the result, where the town hides it.</summary>
    [Fact]
    public void TheBackKeyLeadsFromTheResultOfAWideBattleToTheLobby()
    {
        Driver.Resize(1280, 720);
        Begin(Recorded());
        Game.foeGamePlay.Miss = 10;
        Referee.Answer = new BattleResultResponse { totalTrophy = 72, changedTrophy = 12 };
        Game.EndSong();
        Driver.See("Again", 20);
        // Before the end the same key would open the question; now it must lead straight to the
        // lobby.
        Driver.Press(Key.Escape, 0.1);
        Assert.False(CommonPopup.ins.IsOpen);
        Driver.Scene(SceneController.SCENE_BATTLE, 5);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void TheWinnerCheersBesideTheResultWhicheverPartHeSang(int isSwapped)
    {
        Driver.Resize(1280, 720);
        Battle.IsSwapCharacter = isSwapped;
        Begin(Recorded());
        Game.foeGamePlay.Miss = 10;
        Referee.Answer = new BattleResultResponse { changedTrophy = 12 };
        Game.EndSong();
        Driver.Wait(5);

        // myPlayer is the player's singer with either value of IsSwapCharacter, so the winner is
        // the same in both cases.
        var (winner, beaten) = (Game.mapData!.myPlayer!, Game.mapData.opPlayer!);
        Assert.NotNull(Beside(winner).Get<Cheering>());
        Assert.Null(Beside(beaten).Get<Cheering>());

        // Finds the singer that stands beside the result, in the scene Kept, by the icon it shares
        // with the one on the stage. Single throws unless exactly one fits, so the two singers
        // need different icons.
        GameObject Beside(Character singer) =>
            Driver
                .World.FindAll<Character>()
                .Single(one =>
                    one.GameObject.Scene == Driver.World.Scenes.Kept && one.icon == singer.icon
                )
                .GameObject;
    }

    /// <summary>The loss is not forgotten: the lobby settles it.</summary>
    [Fact]
    public void RemembersALossThatTheServerDoesNotTake()
    {
        Begin(Recorded());
        // One missed note against a foe without misses is enough for a loss.
        Game.MissNote(1, 0, 1, 1, "");
        Referee.Answer = null;
        Game.EndSong();
        // The note would be removed after an ordinary end. Here it stays, with the song and a
        // penalty of 10, until the loss can be settled.
        Assert.StartsWith("lose_", Driver.World.Preferences.GetText(Abandoned));
        Assert.Equal(
            ("marrowbeat", 10),
            (
                Driver.World.Preferences.GetText("AbandonedGameSongIdKey"),
                Driver.World.Preferences.GetInt(Penalty)
            )
        );
        Assert.Single(Referee.Lost);
        Driver.Scene(SceneController.SCENE_BATTLE, 5);
    }

    [Fact]
    public void LeavesTheLobbyInPeaceWhenTheServerAnswersTooLate()
    {
        Begin(Recorded());
        Game.MissNote(1, 0, 1, 1, "");
        (Referee.Answer, Referee.Late) = (null, new());
        // With Late set, Referee holds its reply back in that queue, so the player can reach the
        // lobby while the answer is still open.
        Game.EndSong();
        Game.GotoBattleScene();
        Driver.Scene(SceneController.SCENE_BATTLE, 5);
        var theme = TestClips.Silence(1);
        AudioManager2.Instance.PlayBGMusic(theme, fade: false);
        // Takes the held reply out and calls it, now that the battle is gone. It may not change
        // the lobby's music, and the loss must remain noted.
        Referee.Late.Dequeue()();
        Assert.Same(theme, AudioManager2.Instance.GetBgmClip());
        Assert.StartsWith("lose_", Driver.World.Preferences.GetText(Abandoned));
    }

    [Fact]
    public void SavesADrawAndPaysNothing()
    {
        Begin(Recorded());
        Game.EndSong();
        // Nobody has missed a note, so the health stands in the middle, at 0.5. A draw is reported
        // as saved and not as won.
        Assert.Equal(0.5f, Assert.Single(Referee.Saved).health);
        Assert.Empty(Referee.Won);
    }

    /// <summary>Who just closes the window leaves too.</summary>
    [Theory]
    [InlineData(false, true, 10, 10)]
    [InlineData(false, false, 0, 5)]
    [InlineData(true, true, 10, 0)]
    [InlineData(true, false, 10, 0)]
    public void CostsCrownsToLeaveUnlessAFriendIsTheFoe(
        bool isFriend,
        bool isAsked,
        int crowns,
        int cost
    )
    {
        // Against a stranger, 10 crowns cost 10 when he is asked, and a setting of 0 still costs 5
        // when he just goes. Against a friend the cost is 0 either way, even with 10 set.
        GameConfig.Online.QUIT_GAME_CROWN_PENALTY = crowns;
        Battle.IsInvitationMatch = isFriend;
        Begin(Recorded());
        // Who is not asked goes to another scene without the quit being called, and the battle has
        // to notice that by itself.
        if (isAsked)
            Game.QuitBattleWithPenalty();
        else
            Driver.Open(SceneController.SCENE_HOME);
        Driver.Wait(0.2);
        Assert.Equal(cost, Driver.World.Preferences.GetInt(Penalty));
        // A stranger's battle is reported as lost once, not again when the scene closes; a
        // friend's is not reported.
        Assert.Equal(isFriend ? 0 : 1, Referee.Lost.Count);
        Assert.Equal(!isFriend, Driver.World.Preferences.GetText(Abandoned).StartsWith("fakefoe_"));
    }

    [Theory]
    [InlineData("says so")]
    [InlineData("gives up")]
    [InlineData("is away")]
    public void AFriendIsLeftForNothing(string how)
    {
        Battle.IsInvitationMatch = true;
        Begin(Recorded());
        // Leaving by the penalty, giving up and a paused game take different ways through the
        // code, and none may report a loss or leave a note.
        if (how == "says so")
            Game.QuitBattleWithPenalty();
        else if (how == "gives up")
            Game.QuitLiveGame();
        else
            Driver.World.Pause();
        Assert.Empty(Referee.Lost);
        Assert.Equal("", Driver.World.Preferences.GetText(Abandoned));
    }

    [Fact]
    public void TrainsWithoutAServer()
    {
        // Takes the server away before the battle begins, so that anything which still relied on
        // it would fail here.
        ApplicationMonoServer.Instance!.Server = null;
        GameConfig.IS_ENABLE_ONLINE_MODE = 0;
        Begin(new TrainerFoe { name = "Trainer" });
        Game.foeGamePlay.Miss = 10;
        Game.EndSong();
        Driver.Wait(1);
        // Having no server must not be treated like a missing answer, which would send the player
        // to the lobby.
        Assert.Equal(SceneController.SCENE_GAME_BATTLE, Driver.World.Scenes.Active.Name);
    }
}
