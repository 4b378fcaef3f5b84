/*
 * Checks the bar that shows how much of a song is left, and the developers' bar that also jumps.
 * The song is cut to 10 to 70 seconds of its music, so the bar covers 60 seconds and its value is
 * (time - 10) / 60. Bars find the clock through the shared game object made in the constructor.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Sound;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class TimeBarTests : SongClockTest
{
    public TimeBarTests()
    {
        Game.musicController = Clock;
        Game.Flow.Begin();
        new GameObject("shared").Add(new GameStatic { gameController = Game });
        Start(TestClips.Silence(100));
        (Clock.currentSong.startTime, Clock.currentSong.endTime) = (10, 70);
    }

    [Fact]
    public void TheBarFollowsTheSong()
    {
        var bar = Add(new MusicTimeBar());
        World.RunFrame(40.2);
        // 70 - 40.2 leaves 29.8, shown as 30, and (40.2 - 10) / 60 is 0.503.
        Assert.Equal("30", bar.txtTimeLeft!.Text);
        Assert.Equal(0.5f, bar.sliderTime!.Value, 0.01f);

        Game.Flow.Pause();
        World.RunFrame(20);
        Assert.Equal("30", bar.txtTimeLeft.Text);
    }

    [Fact]
    public void DevelopersJumpWhereTheyLetGo()
    {
        AddNotes([20, 50]);
        var bar = Add(new DebugMusicTimebar());
        bar.sliderTime!.Value = 0.5f;
        // Half of 60 seconds is 30 played and 30 left. Dragging changes only the labels; the jump
        // to 10 + 30 = 40 waits for the release.
        Assert.Equal(("30", "30"), (bar.txtTime!.Text, bar.txtTimeLeft!.Text));

        bar.sliderTime.Released.Raise();
        Assert.Equal(40, Clock.GetCurrentTimePlay());
        // The jump also passes over the note at 20, so it does not come late.
        Assert.Same(Chart.boxes[1], Clock.GetNextNote(60));

        World.RunFrame(1);
        bar.sliderTime.Released.Raise();
        // The bar has followed the song to 41 meanwhile, so letting go without a drag must not
        // throw it back to 40.
        Assert.Equal(41, Clock.GetCurrentTimePlay());
    }

    private T Add<T>(T bar)
        where T : MusicTimeBar
    {
        var canvas = new GameObject("canvas").Add<Canvas>().GameObject;
        bar.sliderTime = new GameObject("slider", canvas).Add<Slider>();
        bar.txtTime = new GameObject("played", canvas).Add<Label>();
        bar.txtTimeLeft = new GameObject("left", canvas).Add<Label>();
        canvas.Add(bar);
        Play();
        return bar;
    }
}
