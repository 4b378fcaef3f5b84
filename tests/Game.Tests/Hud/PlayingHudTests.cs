using Lanternfall.Engine.Input;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Tests.Gameplay;

namespace Lanternfall.Game.Tests.Hud;

public sealed class PlayingHudTests : SongTest
{
    [Fact]
    public void TheBackKeyPausesAndGoesOnWithACountdown()
    {
        Start();
        Driver.Wait(3);
        Driver.Press(Key.Escape, 0.05);
        Driver.See("Paused", 1);
        float stopped = Music;
        Driver.Wait(2);
        Assert.Equal(stopped, Music);
        Assert.Equal(0, Driver.World.Clock.TimeScale);

        Driver.Press(Key.Escape, 0.05);
        Driver.Wait(1);
        Assert.Equal(stopped, Music);
        Driver.WaitFor(() => Music > stopped, "the music to go on", 3);
    }

    [Fact]
    public void ASongWithoutATempoIsCountedInAllTheSame()
    {
        Start();
        Game.musicController!.bpm = 0;
        Game.gameUI!.StartGameCount();
        var countdown = Game.gameUI.gStartGameCountDown!;
        Driver.Wait(1.9);
        Assert.True(countdown.IsActive);
        Driver.Wait(0.2);
        Assert.False(countdown.IsActive);
    }

    [Theory]
    [InlineData(GameMode.FreePlay, "Baron Gloam | Marrowbeat | Speed:x0.8\nScore:0 | Misses:0")]
    [InlineData(
        GameMode.FreePlayLandscape,
        "Baron Gloam | Marrowbeat | Speed:x0.8 | Score:0 | Misses:0"
    )]
    [InlineData(GameMode.PracticeFreePlay, "PRACTICE MODE\nBaron Gloam | Marrowbeat | Speed:x0.8")]
    public void TheScoreLineTellsWhatCountsInTheMode(GameMode mode, string expected)
    {
        Start();
        LevelController.ins!.gameMode = mode;
        Game.gameUI!.UpdateScoreInfo();
        Assert.StartsWith(expected, Game.gameUI.textInfo!.Text);
    }

    [Theory]
    [InlineData(GameMode.FreePlay)]
    [InlineData(GameMode.FreePlayNoteUp)]
    public void TheTutorialHoldsTheMusicUntilTheNoteIsMet(GameMode mode)
    {
        Driver.Play("tutorial", GameDifficulty.normal, mode);
        Driver.See("sign", 20);
        Assert.Equal(GameState.PAUSE_TUTORIAL, Game.gameState);
        float stopped = Music;
        Driver.Wait(1);
        Assert.Equal(stopped, Music);
        foreach (var key in new[] { Key.LeftArrow, Key.DownArrow, Key.UpArrow, Key.RightArrow })
            if (Game.gameState == GameState.PAUSE_TUTORIAL)
                Driver.Press(key, 0.05);
        Assert.Null(Driver.World.Find("sign"));
        Driver.WaitFor(() => Music > stopped, "the music to go on", 1);
    }
}
