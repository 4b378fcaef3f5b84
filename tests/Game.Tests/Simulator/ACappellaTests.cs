/*
 * Checks a mode in which the song stands still, in the state PAUSE_TUTORIAL, when a note of the
 * player reaches its line unsung. Begin skips the lesson and starts a hard song; WaitForTheLine
 * then plays on until the song waits. From there the tests press, touch, pause or jump, and
 * compare the music's time, the touched notes and the volume of the tracks.
 */
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Simulator;

public sealed class ACappellaTests : SongTest
{
    /// <summary>
    /// Null when no note of the player is left or has come yet, in spite of the mark, so some tests
    /// wait for it.
    /// </summary>
    private static BoxBase Next =>
        Notes()
            .FindAll(note => note is { isOpponent: false, isTouched: false })
            .MinBy(note => note.noteStartTime)!;

    private static float Band => Volume("instruments");

    private static float Voices => Volume("voices");

    [Fact]
    public void TheVoicesAreHeardOnlyWhileThePlayerSings()
    {
        Driver.Auto(true);
        Begin();
        // Both tracks start silent. The voices come and go with the player's turn, while the band
        // stays at 0 throughout.
        Assert.Equal((0, 0), (Band, Voices));
        Driver.WaitFor(() => Voices > 0, "the player to sing", 30);
        Assert.True(Game.Score.Tally.Perfect > 0);
        Driver.WaitFor(() => Voices == 0, "the other's turn", 30);
        Assert.Equal(0, Band);
    }

    [Fact]
    public void AFingerBesideTheLanesKeepsTheNoteThatItCannotHit()
    {
        Begin();
        WaitForTheLine();
        var next = Next;
        // This finger stays down and holds on to the note without hitting it, so the second finger
        // has to be given a later one.
        Touch(1, 0, 2);
        Driver.Frame();
        Assert.False(next.isTouched);

        // Another one gets the note after it.
        Touch(2, 0, -2);
        Driver.Frame();
        Assert.False(next.isTouched);
        Assert.Contains(Notes(), note => note is { isOpponent: false, isTouched: true });
    }

    [Theory]
    [InlineData(0.3f, false)]
    [InlineData(0.6f, true)]
    public void OnlyAPressThatIsMuchTooEarlyMovesTheSong(float early, bool isMoved)
    {
        Begin();
        Driver.WaitFor(
            () => Next is { } note && note.noteStartTime - Music < early,
            "a note on its way",
            20
        );
        // Both times are read before the press, because afterwards Next may be another note.
        // Pressed 0.3 early, the music stays near time; at 0.6 it jumps to due.
        float time = Music;
        float due = Next.noteStartTime;
        Driver.Press(Key.LeftArrow, 0.02);
        Assert.Equal(isMoved ? due : time, Music, 0.1f);
    }

    [Fact]
    public void ASongThatWaitsGoesOnWaitingAfterAPause()
    {
        Begin();
        WaitForTheLine();
        Game.PauseGame();
        Game.ResumeGame();
        float time = Music;
        Driver.Wait(3);
        Assert.Equal((time, GameState.PAUSE_TUTORIAL), (Music, Game.gameState));
        Driver.Press(Key.DownArrow, 0.05);
        Assert.True(Game.isPlaying());
    }

    [Fact]
    public void WhoeverJumpsFindsThePlayerAlone()
    {
        Begin();
        // Taken before the jump, which switches the stage off but leaves its player active.
        var stage = Game.mapData!;
        Game.DebugSkipTime(20);
        Assert.False(stage.GameObject.IsActive);
        Assert.True(stage.myPlayer!.GameObject.IsActive);
        Driver.WaitFor(() => Next != null, "a note", 20);
    }

    private void Begin()
    {
        SkipLesson();
        Start(GameMode.CharacterTestV2, difficulty: GameDifficulty.hard);
    }

    private void WaitForTheLine() =>
        Driver.WaitFor(() => Game.gameState == GameState.PAUSE_TUTORIAL, "a note at its line", 20);

    private static float Volume(string track) =>
        Game.musicController!.musicPlayer!.GameObject.Find(track)!.Get<AudioSource>()!.volume;
}
