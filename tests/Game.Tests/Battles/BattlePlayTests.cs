/*
 * Plays battles frame by frame and checks the notes, the counts of both sides and who stands
 * where. Begin brings a battle to where it is played, while Meet lets a test step in before that.
 * Game holds the player's numbers, Game.foeGamePlay those of the foe, and Notes is read again
 * whenever it is needed because the notes on the stage change. What is reported at the end lands
 * in Referee.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Battles;

public sealed class BattlePlayTests : BattleTest
{
    /// <summary>Long notes count for every part of them that is held, up to their ends.</summary>
    [Fact]
    public void CanBeSungWithoutASlipAgainstAFoeWhoMakesSome()
    {
        Begin(Recorded(accuracy: 0.6f), GameDifficulty.easy);
        var player = new KeyboardPlayer(Driver, Game);
        while (Game.isPlaying())
        {
            // The player looks before the frame is run, so that the keys he presses count in that
            // same frame.
            player.Look(Notes());
            Driver.Frame();
        }

        // Makes sure that the song put long notes to the test at all; without them the counts
        // below would prove less.
        Assert.True(player.LongNotes > 10);
        Assert.Equal((0, 100), (Game.Miss, Game.Accuracy));
        Assert.Equal(Game.TotalNotes, Game.Hit);
        Assert.True(Game.foeGamePlay is { Perfect: > 10, Miss: > 10 });
        var song = Assert.Single(Referee.Won);
        // The report gives accuracy as a share of 1, where Game.Accuracy counts to 100.
        Assert.Equal(("marrowbeat", 1), (song.songId, song.accuracy));
        Assert.True(song.health > 0.5f);
        Assert.Equal(Game.TotalPlayedNotesNotCombined, song.recordingNotes.Length);
        // One milestone for every ten notes, rounded down: 57 notes would give 5.
        Assert.Equal(Game.TotalNotes / 10, song.noteMilestones.Length);
    }

    /// <summary>Nell drums in this song.</summary>
    [Theory]
    [InlineData("nell", false)]
    [InlineData("jack", true)]
    public void TheComputerSingsAsNobodyWhoIsThereAlready(string singer, bool comes)
    {
        var foe = MadeUpFoe.Create(new FakeFoeRequest(), trophies: 0, Driver.World.Random);
        // Replaces whatever singer the made-up foe was given, and must do so before the battle
        // loads its stage.
        foe.favoriteCharacter = singer;
        Begin(foe);
        var stage = Game.mapData!;
        // Holds in both cases: if the wished singer already stands there as girlFriendPlayer, the
        // foe has to come as another.
        Assert.NotEqual(stage.girlFriendPlayer!.icon, stage.opPlayer!.icon);
        Assert.Equal(comes, stage.opPlayer.characterResource?.Resource.Id == singer);
    }

    /// <summary>What one player did is what others meet: note by note, in the singer's voice and in the numbers.</summary>
    [Fact]
    public void MeetsAFoeWhoSingsAsHeOnceDid()
    {
        var foe = Recorded();
        // Even ids are recorded as missed, with a point of -1, odd ones as good. So note 4 must
        // end as BAD and note 5 as GOOD.
        foe.recordingNotes =
        [
            .. Enumerable
                .Range(1, 400)
                .Select(id =>
                    (id % 2) == 0
                        ? new RecordingNote { id = id, point = -1 }
                        : new RecordingNote
                        {
                            id = id,
                            point = 1,
                            rewardScore = GameConfig.SCORE_TOUCHED_GOOD,
                        }
                ),
        ];
        Begin(foe);
        // Kept by boxID, since the same note is met in many frames: it is written again and not
        // counted twice.
        var sung = new Dictionary<int, JudgementState>();
        Driver.WaitFor(
            () =>
            {
                foreach (
                    var note in Notes().Where(note => note is { isOpponent: true, isTouched: true })
                )
                    sung[note.boxID] = note.GetBoxState();
                return sung.Count >= 8;
            },
            "notes of the foe",
            60
        );
        Assert.All(
            sung,
            note =>
                Assert.Equal(
                    note.Key % 2 == 0 ? JudgementState.BAD : JudgementState.GOOD,
                    note.Value
                )
        );
        // The recording holds good and missed notes and nothing else, so any perfect or cool one
        // would be the computer's own.
        Assert.Equal(0, Game.foeGamePlay.Perfect + Game.foeGamePlay.Cool);
        // The wait ended with at least 8 notes seen. Among 8 ids in a row 4 are odd and 4 even, so
        // 3 of each leaves some room.
        Assert.True(Game.foeGamePlay is { Good: >= 3, Miss: >= 3 });
        Assert.Equal(
            Game.foeGamePlay.Good * GameConfig.SCORE_TOUCHED_GOOD,
            Game.foeGamePlay.RewardScore
        );
    }

    [Fact]
    public void CountsAMissedNoteAndAnEmptyPressOnce()
    {
        Begin(Recorded());
        // No key is pressed, so the first note of the player's own passes untouched.
        Driver.WaitFor(() => Game.Miss > 0, "a missed note", 60);
        // Each note marked as missed must stand for one miss, not one for every frame since.
        var missed = Notes().Count(note => note is { isOpponent: false, isTriggerMissed: true });
        Assert.Equal(missed, Game.Miss);
        Assert.True(Game.Accuracy < 100);

        // Gives the empty press something to take away: 5 hits become 4, and the misses grow by
        // one.
        Game.BattleScore.Hit = 5;
        var (hits, misses) = (Game.Hit, Game.Miss);
        Game.MissPressButton(0, false);
        Assert.Equal((hits - 1, misses + 1), (Game.Hit, Game.Miss));
    }

    [Fact]
    public void LendsTheKeysToTheEmojisWhileThePlayerHasNothingToSing()
    {
        Begin(Recorded());
        Driver.Press(EmojiCollectionController.PanelKey, 0.1);
        // The foe's part has to be seen first. Without this wait, lanes that are still free at the
        // start would pass for the player's own part.
        Driver.WaitFor(() => Game.AreLanesCovered, "the foe's part", 30);
        Driver.WaitFor(() => !Game.AreLanesCovered, "the player's own part", 30);
        // Just as the lanes come free, there is still a rest of 0.5 but none of 1, so the keys go
        // back to the player before his first note.
        Assert.True(Game.IsResting(0.5f));
        Assert.False(Game.IsResting(1));
    }

    /// <summary>Whichever part he sings, a player stands at the right, with his choice of a singer or as Wick.</summary>
    [Theory]
    [InlineData(false, "gale", "jack")]
    [InlineData(true, "gale", "jack")]
    [InlineData(true, "wick", "baron")]
    public void BringsBothSingersToTheirSides(bool isSwapped, string own, string foes)
    {
        var foe = Recorded();
        // For "wick" nothing is chosen, neither by the player nor for the foe, and the stage's own
        // singers must appear.
        if (own == "gale")
        {
            Driver.Set("InUseCharacter", own);
            foe.favoriteCharacter = foes;
        }
        Battle.IsSwapCharacter = isSwapped ? 1 : 0;
        Begin(foe);
        var (left, right) = (Game.mapData!.opPlayer!, Game.mapData.myPlayer!);
        // X grows to the right, so the player is the one at the right, swapped or not.
        Assert.True(left.GetCenterPosition().X < right.GetCenterPosition().X);
        Assert.Equal((foes, own), (left.icon!.Picture.Name, right.icon!.Picture.Name));
    }

    /// <summary>Some songs have nothing for one side: then both sing the same, each sees his own notes and sings himself.</summary>
    [Fact]
    public void LetsBothSingWhereOnlyOneSideHasNotes()
    {
        // Meet and not Begin: the chart must be changed after it has loaded and before notes are
        // made from it.
        Meet(Recorded());
        Driver.WaitFor(() => Game.musicController?.levelData != null, "the chart", 10);
        // Leaves the player without a single note of his own.
        foreach (var note in Game.musicController!.levelData!.boxes)
            note.mustHitSection = false;
        Driver.WaitFor(() => Game.isPlaying() && Notes().Count > 3, "notes", 20);

        Assert.Equal(Game.TotalNotes, Game.foeGamePlay.TotalNotes);
        Assert.Contains(Notes(), note => note.isOpponent);
        var own = Notes().FindAll(note => !note.isOpponent);
        Assert.NotEmpty(own);
        Assert.All(own, note => Assert.True(note is { isShowNote: true, IsMustTouch: true }));
        // His notes say mustHitSection while the foe's do not, so the two sides cannot share the
        // data of a box: changing one would change the other.
        Assert.All(own, note => Assert.True(note.boxBaseData.mustHitSection));
        Assert.All(
            Notes().Where(note => note.isOpponent),
            note => Assert.False(note.boxBaseData.mustHitSection)
        );
    }

    /// <summary>Only who trains sees the stage open, and not longer than he wants to.</summary>
    [Fact]
    public void LetsWhoTrainsSkipTheOpening()
    {
        Meet(new TrainerFoe { name = "Trainer" });
        Driver.See("Skip", 10);
        // The scene still fades in.
        Driver.Wait(0.6);
        // "Skip" can be seen, but the song has not begun by itself, so the start below is owed to
        // the tap.
        Assert.False(Game.Flow.IsStarted);
        Driver.Tap("Skip");
        Driver.Wait(0.1);
        Assert.True(Game.Flow.IsStarted);
        Assert.False(Driver.CanSee("Skip"));
    }

    [Fact]
    public void AsksBeforeItIsLeftAndGoesOnMeanwhile()
    {
        Begin(new TrainerFoe { name = "Trainer" });
        float before = Music;
        Driver.Press(Key.Escape, 0.1);
        Driver.See("Exit Battle?", 1);
        // The question does not stop the song; a player who hesitates goes on missing notes.
        Driver.WaitFor(() => Music > before, "the song to go on", 5);
        Driver.Tap("CANCEL");
        Driver.Wait(0.2);
        Assert.False(Driver.CanSee("Exit Battle?"));

        // Set before the tap on "EXIT", which is when the loss is reported.
        Referee.Answer = new BattleResultResponse { totalTrophy = 2, changedTrophy = -10 };
        // "Exit" is the button that opens the question, "EXIT" the one inside it that confirms.
        Driver.Tap("Exit");
        Driver.See("EXIT", 1);
        Driver.Tap("EXIT");
        var loss = Assert.Single(Referee.Lost);
        // Who leaves is reported with no accuracy and no health, whatever he had sung until then.
        Assert.Equal(("marrowbeat", 0, 0), (loss.songId, loss.accuracy, loss.health));
        // The total of 2 is taken from the answer; the device does not subtract the 10 itself.
        Assert.Equal(2, Battle.Player.TotalTrophy);
        Driver.Scene(SceneController.SCENE_BATTLE, 5);
    }
}
