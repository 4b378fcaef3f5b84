/*
 * Checks how players are matched and what each hears of the other during a battle, through lost
 * lines, killed games and strangers. Most tests call Meet, which pairs Ann and Bob in week 3 and
 * clears what they heard, then Listen, which lets Bob hear Ann. They then send and compare the
 * notes in Heard. Settle is the barrier between senders: it waits until the server has taken in
 * all that one player said. The server's patience is zero unless a test raises it, so a broken
 * line counts as gone at once.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Backend.Battles;

public sealed class MatchTests : TwoGamesTest
{
    [Fact]
    public void TwoWhoLookForTheSameMeetOnOppositeSides()
    {
        using var other = Join("cid");
        // Waits for another week, so this player must be left alone when Ann and Bob meet in week
        // 3.
        other.Look(week: 4);
        Meet();
        var (ofAnn, ofBob) = (Ann.Foe!, Bob.Foe!);
        Assert.Equal(("bob", "ann"), (ofAnn.userId, ofBob.userId));
        Assert.Equal(Ann.Game, Bob.Game);
        Assert.Equal((3, 2, ofAnn.songIndex), (ofBob.week, ofBob.difficulty, ofBob.songIndex));
        // One side is 0 and the other 1, so a sum of 1 means that they differ.
        Assert.Equal(1, ofAnn.character + ofBob.character);
        Assert.Empty(other.Heard);
    }

    [Fact]
    public void WhoWantsASongMeetsWhoWantsItToo()
    {
        using var cid = Join("cid");
        cid.Matches.Find(new CustomMatchFindingRequest { songIndex = 2 });
        // Each search must have reached the server before the next is sent, because the order of
        // arrival decides who keeps the side.
        Settle(cid);
        Ann.Matches.Find(new CustomMatchFindingRequest { songIndex = 1, character = 1 });
        Settle(Ann);
        Bob.Matches.Find(new CustomMatchFindingRequest { songIndex = 1, character = 1 });
        PlayUntil(() => Ann.Heard.Contains("start") && Bob.Heard.Contains("start"));
        // Ann came first, so she keeps her side.
        Assert.Equal((0, 1), (Ann.Foe!.character, Bob.Foe!.character));
        Assert.Equal((1, 1, null), (Ann.Foe.songIndex, Bob.Foe.songIndex, cid.Foe));
    }

    [Fact]
    public void AQuickMatchIsDrawnForBoth()
    {
        Ann.Matches.Find(new FreeMatchRequest());
        Bob.Matches.Find(new FreeMatchRequest());
        PlayUntil(() => Ann.Heard.Contains("start") && Bob.Heard.Contains("start"));
        var (one, other) = (Ann.Foe!, Bob.Foe!);
        // Neither asked for anything particular, so the draw must come out the same on both sides,
        // not just within its ranges.
        Assert.Equal(
            (one.week, one.songIndex, one.difficultyIndex),
            (other.week, other.songIndex, other.difficultyIndex)
        );
        Assert.InRange(one.week, 1, 5);
        Assert.InRange(one.difficultyIndex, 0, 3);
    }

    [Fact]
    public void WhoeverIsInABattleThatTheServerDoesNotKnowHearsThatTheLineWasLost()
    {
        // A game id that this server did not hand out, as after a restart. Listening, scoring and
        // finishing must each be answered with "lost", so each is awaited by its own count.
        Ann.Game = "from before";
        Ann.Matches.ListenInGame(Ann.Game, Bob.Id);
        PlayUntil(() => Ann.Heard.Count == 1);
        Ann.Score(3);
        PlayUntil(() => Ann.Heard.Count == 2);
        Ann.Matches.FinishGame(Ann.Game, Bob.Id, Ann.Id);
        PlayUntil(() => Ann.Heard.Count == 3);
        Assert.All(Ann.Heard, heard => Assert.Equal("lost", heard));
    }

    /// <summary>With a changed game, one could else end a battle in which he loses.</summary>
    [Fact]
    public void OnlyTheServerSaysThatTheLineWasLost()
    {
        var headers = new Dictionary<string, string>(Stranger("eve").Headers)
        {
            [OnlineIdentity.StartHeader] = "start",
        };
        // Eve speaks over a bare line instead of an OnlinePlayer, so that she can send a message
        // that the server alone may send.
        using var eve = World.Web.Listen(Server.Address + "/battles/live", headers);
        string game = "";
        // Enters the room as soon as she is matched, and keeps its id for the messages below.
        eve.Heard += text =>
        {
            if (LiveMessage.Read(text) is MatchFound found)
                Say(new RoomEntered { gameId = game = found.gameId });
        };
        Bob.Look(week: 3);
        Say(
            new FoeSearch
            {
                list = new MatchFindingRequest().Child,
                week = 3,
                difficulty = 2,
                clientVersion = ClientVersion.Text,
            }
        );
        PlayUntil(() => Bob.Heard.Contains("start"));
        Bob.Matches.ListenInGame(Bob.Game, "eve");
        // Bob must be listening before Eve speaks, or he would get a summary of the past instead
        // of her messages.
        Settle(Bob);
        Say(new ConnectionLost { gameId = game });
        // Sent after the forged message on the same line: once Bob hears "ready", a "lost" that
        // was handed on would have come before it.
        Say(new PlayerReady { gameId = game });
        PlayUntil(() => Bob.Heard.Contains("ready"));
        Assert.DoesNotContain("lost", Bob.Heard);

        void Say(LiveMessage message) => eve.Say(message.ToString());
    }

    [Fact]
    public void EachHearsWhatTheOtherDoes()
    {
        Meet();
        Listen();
        Ann.Matches.SendReadyToStartGame(Ann.Game, Ann.Id);
        Ann.Score(1);
        Ann.Score(2);
        Ann.Matches.SendEmoji("happy", Ann.Game, Ann.Id);
        Ann.Matches.PauseGame(Ann.Game, Ann.Id);
        Ann.Matches.ResumeGame(Ann.Game, Ann.Id);
        Ann.Matches.FinishGame(Ann.Game, Bob.Id, Ann.Id);
        // Bob finishes only after he has heard all that went before, so the expected order does
        // not depend on whose message is faster.
        PlayUntil(() => Bob.Heard.Contains("resume"));
        Bob.Matches.FinishGame(Bob.Game, Ann.Id, Bob.Id);
        PlayUntil(() => Bob.Heard.Contains("finish") && Ann.Heard.Count > 0);
        Assert.Equal(
            ["ready", "score 1", "score 2", "happy", "pause", "resume", "finish"],
            Bob.Heard
        );
        Assert.Equal(["finish"], Ann.Heard);
    }

    /// <summary>A song that runs goes on undisturbed.</summary>
    [Fact]
    public void OfTwoGamesThatPlayAsOneTheFirstIsToldAndLeaves()
    {
        var song = new GameObject("song");
        // A game controller in the scene stands for a running song, which holds the popup back
        // until it is destroyed.
        song.Add(new GameStatic { gameController = song.Add<GameController>() });
        using var other = Join("ann");
        Settle(other);
        // Calls the player's own Settle, which does not wait. The first Ann has been replaced and
        // gets no answer, so the waiting helper would not return.
        Ann.Settle();
        // Bob's answer gives the server and the games time to act, so that what is missing below
        // is missing for a reason.
        Settle(Bob);
        Assert.Equal((false, false), (Ann.IsSettled, CommonPopup.ins.IsOpen));
        song.Destroy();
        PlayUntil(() => CommonPopup.ins.IsOpen);
    }

    [Fact]
    public void WhoComesLaterHearsWhatWasBefore()
    {
        Meet();
        Ann.Matches.SendReadyToStartGame(Ann.Game, Ann.Id);
        Ann.Score(6);
        Ann.Score(7);
        Ann.Matches.PauseGame(Ann.Game, Ann.Id);
        // Everything must be with the server before Bob begins to listen, since this test is about
        // what it kept for him.
        Settle(Ann);
        Bob.Matches.ListenInGame(Bob.Game, Ann.Id);
        PlayUntil(() => Bob.Heard.Count == 3);
        // Of the scores just the latest is kept, 7 and not 6, and it comes first although "ready"
        // was sent before it.
        Assert.Equal(["score 7", "ready", "pause"], Bob.Heard);
    }

    [Fact]
    public void AKilledGameHasQuit()
    {
        Meet();
        Listen();
        Ann.Dispose();
        PlayUntil(() => Bob.Heard.Contains("quit"));
        // He was still loading, and could not take it in.
        Bob.Heard.Clear();
        // Whatever he says after the foe has gone brings "quit" again, so a game that missed it
        // while loading still learns of it.
        Bob.Matches.SendReadyToStartGame(Bob.Game, Bob.Id);
        PlayUntil(() => Bob.Heard.Contains("quit"));
        Bob.Heard.Clear();
        // Finishing against a foe who is gone still ends the battle properly.
        Bob.Matches.FinishGame(Bob.Game, Ann.Id, Bob.Id);
        PlayUntil(() => Bob.Heard.Contains("finish"));
    }

    /// <summary>However soon the killed game is there again.</summary>
    [Fact]
    public void AGameThatBeginsAnewHasLeftItsBattle()
    {
        // With a minute of patience, "quit" cannot come from the wait running out; it must come
        // from the new game with the same id.
        Server.Patience = TimeSpan.FromMinutes(1);
        Meet();
        Listen();
        Ann.Dispose();
        using var ann = Join(Ann.Id);
        PlayUntil(() => Bob.Heard.Contains("quit"));
        Settle(ann);
        ann.Look(week: 4);
        Bob.Look(week: 4);
        PlayUntil(() => ann.Heard.Contains("start"));
        // Both are in the same new room, so the abandoned battle holds neither of them back.
        Assert.Equal(Bob.Game, ann.Game);
    }

    /// <summary>Each is told what is true of the other.</summary>
    [Fact]
    public void WhoseLineWasBrokenForTooLongHearsThatAndTheOtherThatHeIsGone()
    {
        Meet();
        Listen();
        // With no patience, a silence that lasts until the games notice it is long enough for the
        // server to give up both players.
        Server.Troubles.Begin(Trouble.Silence);
        PlayUntil(() => Logged.Exists(line => line.Contains("The line to the server is down")));
        Server.Troubles.End();
        Settle(Ann);
        Settle(Bob);
        Ann.Score(1);
        Bob.Score(1);
        PlayUntil(() => Ann.Heard.Contains("lost") && Bob.Heard.Contains("lost"));
        // Neither of them quit, so neither may be told that the other did.
        Assert.DoesNotContain("quit", Ann.Heard.Concat(Bob.Heard));
    }

    [Fact]
    public void WhoseLineWasBrokenForAMomentIsFoundAgain()
    {
        Server.Patience = TimeSpan.FromMinutes(1);
        Server.Troubles.Begin(Trouble.Silence);
        PlayUntil(() => Logged.Exists(line => line.Contains("The line to the server is down")));
        Server.Troubles.End();
        Settle(Ann);
        Settle(Bob);
        // The meeting is itself the check: it would not come about if the server had not found
        // both lines again.
        Meet();
    }

    [Fact]
    public void WhoGivesUpIsNotFound()
    {
        Ann.Look(week: 3);
        // There are two ways to give up, stopping the search and resetting; each follows a search
        // of its own. Had the one for week 3 survived, Ann would have been first in line for the
        // players below.
        Ann.Matches.StopLiveFinding();
        Ann.Look(week: 5);
        Ann.Matches.Reset();
        Settle(Ann);
        using var cid = Join("cid");
        cid.Look(week: 3);
        Bob.Look(week: 3);
        PlayUntil(() => Bob.Heard.Contains("start"));
        Assert.Equal(("cid", null), (Bob.Foe!.userId, Ann.Foe));
    }

    [Theory]
    [InlineData(-1, "happy")]
    [InlineData(1, "../secret")]
    [InlineData(1, "")]
    public void WhatCannotBeIsNotHandedOn(int hits, string emoji)
    {
        Meet();
        Listen();
        Ann.Score(hits);
        Ann.Matches.SendEmoji(emoji, Ann.Game, Ann.Id);
        // Sent last as a marker: once it arrives, anything handed on before it has arrived too.
        Ann.Matches.SendEmoji("cool", Ann.Game, Ann.Id);
        PlayUntil(() => Bob.Heard.Contains("cool"));
        // One of the two earlier messages is valid in each row. With -1 hits Bob hears "happy" and
        // "cool"; with a bad emoji, "score 1" and "cool".
        Assert.Equal(2, Bob.Heard.Count);
        Assert.True(Bob.Heard[0] is "happy" or "score 1");
    }

    [Fact]
    public void NobodyElseIsHeardInARoom()
    {
        Meet();
        Listen();
        using var other = Join("cid");
        // Knowing the id of the room must not be enough. He scores, quits and listens there, is
        // told "lost", and Bob hears none of it.
        other.Game = Ann.Game;
        other.Score(99);
        other.Matches.QuitGame(Ann.Game, Ann.Id);
        other.Matches.ListenInGame(Ann.Game, Ann.Id);
        PlayUntil(() => other.Heard.Contains("lost"));
        Ann.Score(1);
        PlayUntil(() => Bob.Heard.Count > 0);
        Assert.Equal(["score 1"], Bob.Heard);
    }

    [Fact]
    public void ABattleOutlivesTheServersAbsence()
    {
        Server.Patience = TimeSpan.FromMinutes(1);
        Meet();
        Listen();
        Server.Troubles.Begin(Trouble.Silence);
        // Said into the silence, before the game has noticed that the line is down; the next score
        // is said after that. Bob must get the latest once the server is back.
        Ann.Score(1);
        PlayUntil(() => Logged.Exists(line => line.Contains("The line to the server is down")));
        Ann.Score(2);
        Server.Troubles.End();
        PlayUntil(() => Bob.Heard.Contains("score 2"));
        Assert.DoesNotContain("quit", Bob.Heard);
    }

    /// <summary>From now on, Bob hears all that Ann says.</summary>
    private void Listen()
    {
        Bob.Matches.ListenInGame(Bob.Game, Ann.Id);
        // Without this wait, Ann's first messages could reach the server before Bob listens. He
        // would then get them as a summary, with one score and in another order.
        Settle(Bob);
    }
}
