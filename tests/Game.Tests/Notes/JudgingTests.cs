/*
 * Checks what hits, held notes, misses and wrong presses do to score, combo, health, tally and
 * voices, and which notes are within reach. Most tests place a note at a distance from the hit
 * line and call its touch methods directly, in the order touchedBox, longTouchedBox, touchEnd, so
 * no input or frame is involved. The expected sums depend on the state that LaneTest sets up: 15
 * health, a miss costing 1 and a wrong press costing 2.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Notes;

public sealed class JudgingTests : LaneTest
{
    /// <summary>
    /// The sign does not matter for a perfect hit, and 0.5 itself still belongs to it.
    /// </summary>
    [Theory]
    [InlineData(0.5f, JudgementState.PERFECT)]
    [InlineData(-0.5f, JudgementState.PERFECT)]
    [InlineData(0.6f, JudgementState.GOOD)]
    [InlineData(-0.85f, JudgementState.COOL)]
    [InlineData(1, JudgementState.BAD)]
    public void JudgesByTheDistanceFromTheHitLine(float distance, JudgementState expected) =>
        Assert.Equal(expected, Game.GetTouchState(Note(0, distance)));

    /// <summary>Ten hits and misses in a row, with what they are worth worked out by hand on normal difficulty.</summary>
    [Fact]
    public void CountsAMixOfHitsAndMisses()
    {
        // Choosing a difficulty is what brings the extra point per hit; without a level that part
        // is 0.
        new GameObject("level").Add<LevelController>().Play.ChooseDifficulty(GameDifficulty.normal);

        Hit(0, 0); // perfect: 1 + 3 - 1 and 1 for the difficulty
        Hit(1, 0.2f); // perfect: 2 + 2 + 1
        Hit(2, 0.7f); // good: 2 + 1
        Hit(3, -0.8f); // cool: 1 + 1
        Hit(0, 1.2f); // bad: 1
        Assert.Equal(4 + 5 + 3 + 2 + 1, Game.Score.Points);
        Assert.Equal(5, Game.Score.Combo);
        // Five hits heal 1 each, even the bad one: 15 + 5. The miss and the wrong press below then
        // take 1 + 2 and leave 17.
        Assert.Equal(20, Game.healthBar!.currentHealth);

        Game.MissNote(1, 0, 1, 1, "");
        Game.MissPressButton(1, false);
        Assert.Equal(0, Game.Score.Combo);
        Assert.Equal(17, Game.healthBar.currentHealth);

        // The combo starts over, so this perfect hit is worth 4 again, like the first one.
        Hit(0, 0);
        Assert.Equal(15 + 4, Game.Score.Points);
        Assert.Equal(
            (3, 1, 1, 1, 2),
            (
                Game.Score.Tally.Perfect,
                Game.Score.Tally.Good,
                Game.Score.Tally.Cool,
                Game.Score.Tally.Bad,
                Game.Score.Tally.Miss
            )
        );
        // (3 + 0.75 + 0.5 + 0.25) of 8
        Assert.Equal(56.25f, Game.GetAccuracy());
        Assert.Equal(("E", "SDCB"), (Game.GetAccuracyRating(), Game.GetRatingFC()));

        void Hit(int lane, float distance) => Note(lane, distance).touchedBox(0, 0);
    }

    [Fact]
    public void PaysASpeedBoostForSingleNotes()
    {
        ActiveBoosts.speed = true;

        Note(0).touchedBox(0, 0);

        // Twice 1 + 3 - 1, 1 for normal difficulty without a level being chosen 0, and 1 for the note.
        Assert.Equal(2 * (3 + 1), Game.Score.Points);
    }

    [Fact]
    public void CountsAHeldNoteOnceByWhatWasHeldOfIt()
    {
        var note = Note(0, length: 8);

        note.touchedBox(0, 0);
        note.longTouchedBox(4.9f);
        note.touchEnd();
        // A note can be ended twice, and the second call must pay neither points nor health.
        note.touchEnd();

        // Four begun notes of 1.6 units, and the perfect hit.
        Assert.Equal(4 + 3, Game.Score.Points);
        // One for the hit, and one for holding: 4.9 units count 2, less 1.
        Assert.Equal(15 + 1 + 1, Game.healthBar!.currentHealth);
    }

    /// <summary>Boxes are used again.</summary>
    [Fact]
    public void ForgetsWhatWasHeldOfTheNoteBefore()
    {
        var note = Note(0, length: 8);
        note.touchedBox(0, 0);
        note.longTouchedBox(4.9f);
        note.touchEnd();
        int score = Game.Score.Points;

        // Setting up the same box again has to wipe the 4.9 units held before. If they stayed,
        // ending this note unheld would pay for four pieces once more.
        note.initBox(2, 8, note.Transform.LocalPosition, 0, 0, false, true, "", 0, 0, 0);
        note.touchedBox(0, 0);
        note.touchEnd();

        // The perfect hit alone, second in a row.
        Assert.Equal(score + 4, Game.Score.Points);
    }

    /// <summary>The voices of both are one track.</summary>
    [Fact]
    public void AWrongPressSilencesNobodyButThePlayer()
    {
        var player = new GameObject("music").Add<MusicPlayer>();
        // The last audio source below the player is the voices track, whose volume tells whether
        // it is silenced.
        var voices = player.GameObject.AllInChildren<AudioSource>().Last();
        Game.musicController!.musicPlayer = player;

        // Whoever sang last matters for a wrong press: after the opponent the track stays at 1,
        // after the player it drops to 0.
        Game.TruePressButton(isOpponent: true);
        Game.MissPressButton(0, false);
        Assert.Equal(1, voices.volume);
        Game.TruePressButton(isOpponent: false);
        Game.MissPressButton(1, false);
        Assert.Equal(0, voices.volume);

        // A missed note is the player's own, so the track is silent afterwards even though the
        // opponent sang last.
        Game.TruePressButton(isOpponent: true);
        Game.MissNote(1, 0, 1, 1, "");
        Assert.Equal(0, voices.volume);
    }

    [Fact]
    public void LetsGhostTapsPass()
    {
        ActiveBoosts.ghostTap = true;

        Game.MissPressButton(0, false);

        Assert.Equal((0, 15), (Game.Score.Tally.Miss, Game.healthBar!.currentHealth));
    }

    /// <summary>Boxes are used again, for other lanes too.</summary>
    [Fact]
    public void DyesOnlyNotesOfLanesWithAColour()
    {
        var note = Note(0);
        var own = note.icon.material;
        note.customColors[0] = new(1, 0, 0);

        // Lane 0 has a colour and gets a material of its own; moving the box to lane 1, which has
        // none, must bring back the very material it started with.
        note.initBox(1, 0, default, 0, 0, false, true, "", 0, 0, 0);
        Assert.NotSame(own, note.icon.material);
        note.initBox(2, 0, default, 1, 1, false, true, "", 0, 1, 0);

        Assert.Same(own, note.icon.material);
    }

    /// <summary>Otherwise a touch that is still worth something counts as a wrong press.</summary>
    [Theory]
    [InlineData(0, 2.9f)]
    [InlineData(8, 2.9f)]
    [InlineData(0, -2.9f)]
    [InlineData(8, -2.9f)]
    public void FastNotesCanBeMetFromFurtherAway(float length, float distance)
    {
        foreach (bool isRising in new[] { false, true })
        {
            Game.isNoteDownToUp = isRising;
            Game.ChangeSpeed(2 * GameConfig.DEFAULT_BOX_SPEED);
            var note = Note(0, distance, length);
            Assert.Contains(
                note,
                Game.GetBoxTouched(note.boxPosition, isHolding: false, isStrict: false)
            );
            // Marks the note as played before the second round puts another into the same lane.
            note.isTouched = true;
        }
    }
}
