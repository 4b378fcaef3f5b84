/*
 * Runs one song at several frame rates, with nobody playing, and measures how far the music is
 * past each note when it is first marked as perfect. Each note is measured once, by its start
 * time.
 */
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class FrameRateTests : SongTest
{
    private const double Length = 88;

    /// <summary>Through a change of tempo, a pause and a stall.</summary>
    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void NotesMeetTheLineOnTimeAtAnyFrameRate(int rate)
    {
        Driver.Play("candle-thief", GameDifficulty.normal, GameMode.FreePlay);
        Driver.WaitFor(() => Game.isPlaying(), "the song to begin", 10);
        GameController.notDie = true;
        var seen = new HashSet<float>();
        for (int frame = 0; frame < Length * rate; frame++)
        {
            Driver.World.RunFrame(frame == 15 * rate ? 0.4 : 1.0 / rate);
            // The note is added to the seen ones before the stalled frame is ruled out, so it is
            // not measured a frame late. The limit is 25 ms at 60 frames.
            foreach (var note in Notes())
                if (note.isTriggerPerfect && seen.Add(note.noteStartTime) && frame != 15 * rate)
                    Assert.InRange(Music - note.noteStartTime - Delay, -0.002f, 1.5f / rate);
            if (frame == 20 * rate)
                Game.PauseGame();
            if (frame == 21 * rate)
                Game.ResumeGame();
        }
        Assert.InRange(seen.Max(), 78, 84);
    }

    private static float Delay =>
        GameConfig.DELAY_TIME_PLAY_MUSIC
        + GameConfig.DELAY_TIME_CUSTOM_DEFAULT
        + Game.NoteClock.PlayersDelay / 1000;
}
