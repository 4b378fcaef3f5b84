/*
 * Plays through leaving a song by tapping the listener: a popup must then offer the way back and
 * name the lucky star, and only after its OK does the interrupted song have to go on.
 */
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class NeighbourTests : SongTest
{
    /// <summary>With the values that ship.</summary>
    [Fact]
    public void WhoFollowsANeighbourOutOfASongComesBackWithAStar()
    {
        Driver.Set("number_time_play_song", "20");
        Driver.Set("number_time_play_game", "20");
        Driver.Open(SceneController.SCENE_HOME);
        Driver.Wait(3);
        Start();
        Driver.See("listener", 10);
        Driver.Tap("listener");
        Driver.WaitFor(() => CommonPopup.ins.container!.IsActive, "the way back", 30);
        Assert.Contains("lucky star", CommonPopup.ins.messageText!.Text);
        Driver.See("OK", 3);
        Driver.Tap("OK");
        Driver.WaitFor(() => Game.isPlaying(), "the song to go on", 10);
    }
}
