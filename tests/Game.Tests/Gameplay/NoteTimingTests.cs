using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class NoteTimingTests : SongTest
{
    private const float Frame = 1 / 60f;

    [Theory]
    [InlineData(GameMode.FreePlay, 1)]
    [InlineData(GameMode.FreePlayNoteUp, -1)]
    public void EveryNoteKeepsItsTimeWhateverChanges(GameMode mode, int up)
    {
        Start(mode);
        Watch(7, up);
        Game.ChangeSpeed(Game.boxSpeed * 1.7f);
        Watch(1, up);
        Game.ChangeScrollSpeed(0.6f, 1);
        Watch(2, up);
        Game.tapAreaPositionY -= 1;
        Game.perfectLinePositionY -= 1;
        Game.UpdateTapAreaPosition(0.5f);
        Watch(2, up);
        Driver.World.Renderer.ScreenSize = new(500, 1000);
        Watch(2, up);
        Game.PauseGame();
        Game.ResumeGame();
        Watch(4, up);
        Game.SeekToTime(5);
        Watch(4, up);
    }

    /// <param name="up">1 where notes come from above.</param>
    private void Watch(double seconds, int up)
    {
        int seen = 0;
        for (double end = Now + seconds; Now < end; )
        {
            Driver.Frame();
            float line = Game.GetPerfectArea(Game.isNoteDownToUp)!.Position.Y;
            foreach (var note in Notes())
            {
                float due =
                    note.noteStartTime + Delay - Music + Math.Max(0, Game.pauseCountdownLeft);
                Assert.Equal(due, up * (note.Transform.Position.Y - line) / Game.boxSpeed, Frame);
                seen++;
            }
        }
        Assert.NotEqual(0, seen);
    }

    private double Now => Driver.World.Clock.RealTime;

    private static float Delay =>
        GameConfig.DELAY_TIME_PLAY_MUSIC
        + GameConfig.DELAY_TIME_CUSTOM_DEFAULT
        + Game.noteTimeDelay / 1000;
}
