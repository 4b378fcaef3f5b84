/*
 * Plays live battles against a scripted rival and checks what the player sees, what the rival is
 * told and whether a win or loss is counted. Meet leads only to the wait before the song, where
 * the rival must still become ready, while Begin serves the tests that need a song under way. From
 * there Driver lets time pass and Rival sends scores, pauses or a farewell. The outcome is read
 * from Rival.Told, Referee.Won and Referee.Lost, and from the stored mark of a battle that was
 * left. Rival.Told keeps the order of the messages, so its last entry shows how the battle stood.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Online;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Battles;

/// <summary>Somebody plays on another device, and may do anything at any time.</summary>
public sealed class LiveBattleTests : BattleTest
{
    /// <summary>
    /// The stored mark of a battle under way. It holds the room's id while the player is away, and
    /// it must be absent wherever leaving costs nothing.
    /// </summary>
    private const string Abandoned = "AbandonedGameIdKey";

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void BeginsWhenBothAreReady(bool isRivalFirst)
    {
        Meet(Live());
        if (isRivalFirst)
            Rival.BeReady();
        else
        {
            // Here the player is ready alone. After the notice has shown, five more seconds must
            // leave the game in PREPARING, since one ready side does not begin a song.
            Driver.See("Waiting for opponent...", 5);
            Driver.Wait(5);
            Assert.Equal(GameState.PREPARING, Game.gameState);
            Rival.BeReady();
        }
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 10);
        Assert.False(Driver.CanSee("Waiting for opponent..."));
        // The whole list is compared, so listening must come before being ready and nothing else
        // may be told. Otherwise an answer of the rival could come before anybody listens.
        Assert.Equal(["listen room rival", "ready room"], Rival.Told);
    }

    [Fact]
    public void WaitsAMinuteForARivalWhoNeverComes()
    {
        Meet(Live());
        // After 55 seconds the wait must still be on, and within the next 15 or so it must end,
        // which brackets the minute from both sides.
        Driver.Wait(55);
        Driver.See("Waiting for opponent...", 1);
        Driver.See("Your opponent has left", 15);
        Driver.Tap("Back to the lobby");
        Driver.Scene(SceneController.SCENE_BATTLE, 5);
        // No song has begun, so going back to the lobby is not a defeat.
        Assert.Empty(Referee.Lost);
    }

    [Fact]
    public void TellsWhatThePlayerDoesAndBelievesTheRivalWithinReason()
    {
        Begin(Live());
        // Nobody presses a key, so the misses come by themselves. The last score told must then
        // match the game, with accuracy as whole hundredths of a percent: 66.67 would travel as
        // 6667.
        Driver.WaitFor(() => Game.Miss > 2, "misses", 60);
        Assert.Equal(
            (Game.Hit, Game.Miss, (int)(Game.Accuracy * 100), "default-bf"),
            (
                Rival.LastScore!.totalHit,
                Rival.LastScore.totalMiss,
                Rival.LastScore.accuracy,
                Rival.LastScore.characterId
            )
        );

        Rival.Score(
            new UpdatingFoeScoreResponse
            {
                totalHit = 20,
                totalMiss = 10,
                accuracy = 6666,
                totalPerfect = 20,
                characterId = "bobbin",
            }
        );
        // The label reads 66.67 although 6666 was told, so it is not the told number divided by
        // 100. It agrees with 20 hits out of 30 notes.
        Driver.See("Marigold Accuracy:66.67%", 1);
        Assert.Equal("bobbin", Battle.Foe!.favoriteCharacter);

        // Each of these breaks one limit after 20 hits and 10 misses: far too many misses, far too
        // many hits, full accuracy where 40 of 50 allows 80 percent at most, 51 perfect notes
        // among 40 hits, and misses that fall from 10 to 0.
        foreach (
            var (hits, misses, accuracy, perfect) in new[]
            {
                (40, 900_000, 10_000, 20),
                (900_000, 10, 10_000, 20),
                (40, 10, 10_000, 20),
                (40, 10, 8000, 51),
                (40, 0, 10_000, 20),
            }
        )
            Rival.Score(
                new UpdatingFoeScoreResponse
                {
                    totalHit = hits,
                    totalMiss = misses,
                    accuracy = accuracy,
                    totalPerfect = perfect,
                }
            );
        // Time for a wrong score to reach the label if it were believed. The old accuracy has to
        // stand.
        Driver.Wait(0.5);
        Driver.See("Marigold Accuracy:66.67%", 1);
        // Nothing is asserted here: the test holds as long as neither an unknown emoji nor a known
        // one throws.
        Rival.Call("no such emoji");
        Rival.Call("angry");
    }

    /// <summary>Until he tells of a note, he has missed none.</summary>
    [Fact]
    public void WhoeverTellsNothingOfHisSongHasNotSungIt()
    {
        Begin(Live());
        Driver.Auto(true);
        Driver.Wait(30);
        Driver.Auto(false);
        Driver.Wait(8);
        Game.EndSong();
        Rival.Finish();
        Assert.Equal(1, Assert.Single(Referee.Won).health);
    }

    /// <summary>What this game tells of the player, another one has to believe.</summary>
    [Fact]
    public void TellsNothingThatAnotherGameWouldNotBelieve()
    {
        Begin(Live());
        // Stands for the game on the other device. It needs the same number of notes, because it
        // judges by CanHaveSung whether a told score is possible.
        var other = new LiveFoeGamePlay(new FoundMatchInfo()) { TotalNotes = Game.TotalNotes };
        Driver.Press(Key.D, 0.1);
        for (int i = 0; i < 12; i++)
        {
            // Autoplay rests in rounds 0, 3, 6 and 9, so hits and misses are mixed and scores are
            // told in the midst of both.
            Driver.Auto(i % 3 != 0);
            Driver.Wait(3);
        }
        Driver.Auto(true);
        Driver.Wait(60);
        // Guards the loop below, which would prove little if hardly a note had been hit or missed.
        Assert.True(Game.Hit > 50 && Game.Miss > 5);
        foreach (var told in Rival.Scores)
        {
            Assert.True(other.CanHaveSung(told.ToFoe()), JsonRecords.Write(told));
            // Carries the misses over as the receiving game would, so that the next score is
            // judged against this one and not against a fresh start.
            other.Miss = told.totalMiss;
        }
    }

    /// <summary>The pauses of a rival add up.</summary>
    [Fact]
    public void WaitsForARivalWhoPausesButNotForEver()
    {
        Begin(Live());
        Rival.Pause();
        Driver.See("Your opponent has paused", 1);
        // The music must stand still for these four seconds, or the two players would no longer be
        // at the same place in the song.
        float music = Music;
        Driver.Wait(4);
        Assert.Equal(music, Music);
        Rival.Resume();
        Driver.WaitFor(() => Game.isPlaying(), "the song to go on", 5);
        Assert.False(Driver.CanSee("Your opponent has paused"));

        // The first pause has used up more than four seconds of what a rival is allowed, so the
        // second one runs out within three. Resuming after that must not bring the battle back.
        Rival.Pause();
        Driver.See("Your opponent has left", 3);
        Rival.Resume();
        Driver.Wait(3);
        Driver.See("Your opponent has left", 1);
        // He hears of it, and neither wins.
        Assert.Equal("quit room", Rival.Told[^1]);
    }

    /// <summary>He sings on after two seconds, whatever has to be loaded here.</summary>
    [Fact]
    public void IsInTimeWithTheRivalWhenTheWindowWasTurned()
    {
        Begin(Live());
        Driver.WaitFor(() => Game.Miss > 2, "misses", 60);
        Driver.Resize(1280, 720);
        Rival.Pause();
        Rival.Resume();
        // Turning the window replaces the Game object, so the old one is kept to recognise the new
        // one and to compare the misses. The clock is read now because the two seconds count from
        // the rival's return, loading included.
        var (before, time) = (Game, Driver.World.Clock.RealTime);
        Driver.WaitFor(() => Game != before && Game.isPlaying(), "the song to go on", 5);
        Assert.True(Game.IsWide);
        Assert.Equal(2, Driver.World.Clock.RealTime - time, 0.1);
        Assert.Equal(before.Miss, Game.Miss);
        Assert.Empty(Referee.Lost);

        // He may still leave, and that costs nothing.
        Rival.Pause();
        Driver.See("Your opponent has left", 10);
        Assert.False(Driver.World.Preferences.Has(Abandoned));
    }

    /// <summary>Each time the song has to be counted in again.</summary>
    [Fact]
    public void ARivalCannotHoldABattleWithShortPauses()
    {
        Begin(Live());
        // The pauses alone add up to half a second, but each round takes two seconds with the
        // counting in, which makes ten in all. A limit on the bare pauses would never be reached.
        for (int i = 0; i < 5; i++)
        {
            Rival.Pause();
            Driver.Wait(0.1);
            Rival.Resume();
            Driver.Wait(1.9);
        }
        Driver.See("Your opponent has left", 1);
        Assert.False(Driver.World.Preferences.Has(Abandoned));
    }

    /// <summary>A server that began anew in the meantime does not know the battle any more.</summary>
    [Fact]
    public void NobodyWinsWhenTheServerHasForgottenTheBattle()
    {
        Begin(Live());
        Driver.Auto(true);
        Driver.Wait(10);
        Game.EndSong();
        Rival.Vanish();
        Driver.See("The connection was lost", 1);
        // Four seconds are enough for a win to be counted when a rival is merely silent after the
        // song, so an empty list shows that the lost connection prevented it.
        Driver.Wait(4);
        Assert.Empty(Referee.Won);
    }

    /// <summary>Such a server tells it only to who speaks to it.</summary>
    [Fact]
    public void SpeaksToTheServerWithNothingToSing()
    {
        Meet(Live());
        Driver.See("Waiting for opponent...", 5);
        // Drops what was told so far. With no song begun, a score that arrives now was sent only
        // to keep speaking to the server.
        Rival.Scores.Clear();
        Driver.Wait(4);
        Assert.NotEmpty(Rival.Scores);

        // Once the rival has left there is nobody to speak for, and the sending must stop.
        Rival.Quit();
        Rival.Scores.Clear();
        Driver.Wait(4);
        Assert.Empty(Rival.Scores);
    }

    /// <summary>Who stays may also close the game: he has lost nothing.</summary>
    [Theory]
    [InlineData(true, "Your opponent has left")]
    [InlineData(false, "The connection was lost")]
    public void CostsNothingWhenTheRivalOrTheServerLeaves(bool isRival, string news)
    {
        Begin(Live());
        if (isRival)
            Rival.Quit();
        else
            Rival.Vanish();
        Driver.See(news, 1);
        // Leaves by changing the scene instead of tapping the button, which must cost nothing
        // either and must end the listening.
        Driver.Open(SceneController.SCENE_HOME);
        Driver.Wait(0.2);
        Assert.Empty(Referee.Lost);
        Assert.False(Driver.World.Preferences.Has(Abandoned));
        Assert.False(Rival.IsHeard);
    }

    [Theory]
    [InlineData(4, true)]
    [InlineData(6, false)]
    public void LetsThePlayerGoAwayForAMoment(double seconds, bool isInTime)
    {
        // The allowed absence lies between four and six seconds. In time, the rival is told of the
        // return; too late, the pause stays the last thing he has heard.
        Begin(Live());
        Driver.World.Pause();
        Assert.Equal("room", Driver.World.Preferences.GetText(Abandoned));
        // The whole absence passes in a single frame, as nothing runs while the game is in the
        // background.
        Driver.World.RunFrame(seconds);
        Driver.World.Resume();
        Assert.Equal(isInTime ? "resume room" : "pause room", Rival.Told[^1]);
        if (isInTime)
        {
            Driver.WaitFor(() => Game.isPlaying(), "the song to go on", 5);
            return;
        }
        // News from the rival and a lost server arrive after the verdict and must not replace it:
        // the player was away too long, and he pays.
        Rival.Pause();
        Rival.Resume();
        Rival.Vanish();
        Referee.Answer = new BattleResultResponse { totalTrophy = 30, changedTrophy = -12 };
        Driver.See("You were away for too long", 1);
        Driver.Tap("Back to the lobby");
        Driver.See("You left a battle. 12 cups have been deducted.", 2);
        Assert.Single(Referee.Lost);
        Assert.Equal("quit room", Rival.Told[^1]);
        Assert.False(Driver.World.Preferences.Has(Abandoned));
        Driver.Scene(SceneController.SCENE_BATTLE, 5);
        // The lobby looks for abandoned battles when it opens. This one is settled already, so
        // there must still be a single defeat.
        Assert.Single(Referee.Lost);
    }

    /// <summary>The server may have taken the crowns, and only its answer did not come.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NobodyPaysTwiceForOneBattle(bool isSettledMeanwhile)
    {
        var storage = LocalStoreHub.Instance.GetPlayerDataStorage();
        Battle.Player.playerTrophy = new PlayerTrophy { totalTrophy = 40 };
        Begin(Live());
        Driver.World.Pause();
        Driver.World.RunFrame(6);
        Driver.World.Resume();
        (Referee.Answer, Referee.Late) = (null, new());
        Driver.See("Back to the lobby", 1);
        Driver.Tap("Back to the lobby");
        if (isSettledMeanwhile)
            storage.ClearAbandonedGame();
        // Runs the held-back reply only now. If the battle was settled meanwhile, the reply must
        // not store it again; otherwise the 40 crowns from before the battle stay for a later
        // attempt.
        Referee.Late.Dequeue()();
        Assert.Equal(isSettledMeanwhile ? 0 : 40, storage.GetAbandonedGameCrowns());
        Assert.Equal(!isSettledMeanwhile, storage.HasAbandonedGame());
    }

    /// <summary>Else one could go at no cost right after having been away.</summary>
    [Fact]
    public void KnowsThatASongIsUnderWayWhileItIsCountedInAgain()
    {
        Begin(Live());
        // The second absence begins half a second after the first return, while the song is still
        // being counted in. The mark has to be written then too.
        for (int i = 0; i < 2; i++)
        {
            Driver.Wait(0.5);
            Driver.World.Pause();
            Assert.Equal("room", Driver.World.Preferences.GetText(Abandoned));
            Driver.World.Resume();
        }
        Driver.Wait(0.5);
        // The state is the same as before a first beginning, so it cannot tell alone whether
        // leaving costs something. The defeat below shows that the begun song is remembered.
        Assert.Equal(GameState.PREPARING, Game.gameState);
        Driver.Open(SceneController.SCENE_HOME);
        Driver.Wait(0.2);
        Assert.Single(Referee.Lost);
    }

    /// <summary>The window was minimised before the song began, and nobody has counted that.</summary>
    [Fact]
    public void IgnoresAReturnFromBeforeTheSong()
    {
        Meet(Live());
        Driver.World.Pause();
        // Ten seconds would lose a battle under way. Before the song they must neither count at
        // once nor be remembered when it begins.
        Driver.World.RunFrame(10);
        Driver.World.Resume();
        Rival.BeReady();
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 10);
        Assert.False(Driver.CanSee("You were away for too long"));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void GivesTheRivalAMomentToFinishAndCountsOnce(bool answers)
    {
        Begin(Live());
        Game.SkipTime(20);
        Driver.Auto(true);
        Driver.Wait(3);
        Rival.Score(
            new UpdatingFoeScoreResponse
            {
                totalHit = 9,
                totalMiss = 1,
                accuracy = 9000,
            }
        );
        Game.EndSong();
        // Two seconds after the end the rival may still be singing, so nothing is decided. It is
        // decided by four seconds at the latest, whether he finishes or not.
        Driver.Wait(2);
        Assert.Empty(Referee.Won);
        Assert.Equal("finish room", Rival.Told[^1]);
        if (answers)
            Rival.Finish();
        Driver.Wait(2);
        Assert.Single(Referee.Won);

        // Both sides report the end once more, and then the player quits with a penalty. A result
        // that was counted must be neither doubled nor turned into a defeat.
        Rival.Finish();
        Game.EndSong();
        Driver.Wait(4);
        Assert.Single(Referee.Won);
        Game.QuitBattleWithPenalty();
        Driver.Scene(SceneController.SCENE_BATTLE, 5);
        Assert.Empty(Referee.Lost);
    }
}
