/*
 * Plays songs by the arrow keys and follows single loose notes to the line, to see what touching
 * them or leaving them does to tally, combo, health and the end of the game. WaitForOneAtLine
 * finds a note of a kind in its pool, and Touch presses the key of its lane for one frame.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

/// <summary>Notes that nobody has to hit: soot, which hurts, and sparks.</summary>
public sealed class LooseNoteTests : SongTest
{
    /// <summary>
    /// In the order of the lanes, as note.lane is the index.
    /// </summary>
    private static readonly Key[] Keys =
    [
        Key.LeftArrow,
        Key.DownArrow,
        Key.UpArrow,
        Key.RightArrow,
    ];

    [Theory]
    [InlineData(GameMode.FreePlay)]
    [InlineData(GameMode.FreePlayNoteUp)]
    public void SootHurtsOnlyWhoeverTouchesItAndCanBeTheEnd(GameMode mode)
    {
        Start(mode, "soot-stomp", GameDifficulty.hard);
        var passed = WaitForOneAtLine("Hurt Note");
        Driver.WaitFor(() => !passed.GameObject.IsActive, "it to leave", 5);
        Assert.Equal(0, Game.Score.Tally.Miss);

        float health = Game.healthBar!.currentHealth;
        Touch(WaitForOneAtLine("Hurt Note"));
        Assert.Equal(
            (1, 0, 0),
            (Game.Score.Tally.Miss, Game.Score.Tally.Perfect, Game.Score.Combo)
        );
        float miss = Game.Health.LostByMiss;
        // Soot costs twice the health of a miss, though the tally counts one.
        Assert.Equal(health - 2 * miss, Game.healthBar.currentHealth);

        // The game plays by itself until the next soot is near, then hands back so that the press
        // is the test's own.
        Driver.Auto(true);
        var last = WaitForOneAtLine("Hurt Note");
        Driver.Auto(false);
        // With 1 left, the double loss ends the game, and the controller keeps the reason and the
        // note.
        Game.healthBar.SetPlayerHealth(1);
        Touch(last);
        var end = PreGameOverController.Instance!;
        Assert.Equal((GameOverReason.HURT_NOTE, last), (end.gameOverReason, end.touchNoteTarget));
        Assert.False(Game.isPlaying());
    }

    [Fact]
    public void SparksMayBeMissedAndNobodyWaitsForThem()
    {
        Start(song: "comet-for-two");
        int due = Game.Score.Passed;
        var spark = WaitForOneAtLine("Spark Note");
        int misses = Game.Score.Tally.Miss;
        Touch(spark);
        Assert.Equal(1, Game.Score.Combo);
        var other = WaitForOneAtLine("Spark Note");
        Driver.WaitFor(() => !other.GameObject.IsActive, "it to leave", 5);
        // One spark was hit and one let go, yet neither adds to the passed notes and the second is
        // no miss.
        Assert.Equal((misses, due), (Game.Score.Tally.Miss, Game.Score.Passed));
    }

    private static IEnumerable<BoxBase> Loose(string kind) =>
        Game.NotePools.Of(kind, isLong: false).usedObjects.Select(used => used.Get<BoxBase>()!);

    private BoxBase WaitForOneAtLine(string kind)
    {
        BoxBase? found = null;
        // The condition keeps the note it found, so found is set once the wait has succeeded.
        Driver.WaitFor(() => (found = Loose(kind).FirstOrDefault(IsAtLine)) != null, kind, 60);
        return found!;
    }

    private static bool IsAtLine(BoxBase note) =>
        !note.isTouched
        && MathF.Abs(note.boxPosition.Y - Game.GetPerfectAreaPosition(note.isNoteDownToUp).Y)
            < 0.2f;

    private void Touch(BoxBase note)
    {
        var keys = Driver.World.Input.Keys;
        keys.Report(Keys[note.lane], true);
        Driver.Frame();
        Assert.True(note.isTouched);
        // Let go only after the check; otherwise the key would stay down for the next touch.
        keys.Report(Keys[note.lane], false);
    }
}
