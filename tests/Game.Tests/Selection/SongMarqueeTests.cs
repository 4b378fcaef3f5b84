/*
 * Runs the game through a Driver and watches the marquee above the free play list, which shows the
 * title and the dancing singer of the chosen song. It then widens the window, where the singer has
 * to leave and the list gets the room.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Selection;

public sealed class SongMarqueeTests
{
    [Fact]
    public void TheSingerOfTheChosenSongDancesAboveTheListUnlessAStageIsBesideIt()
    {
        using var driver = new Driver();
        driver.Wait(1);
        driver.Set("number_time_play_game", "3");
        driver.Open(SceneController.SCENE_MODE_SELECT);
        driver.Wait(1);
        var menu = ModeSelectController.ins!;
        menu.OpenSubScreen(nameof(ModeSelectSubScreen.FreePlay));
        driver.Wait(2);
        var list = driver.World.FindFirst<FreePlayController>()!.listSongController;
        var marquee = driver.World.FindFirst<SongMarquee>()!;
        Assert.Equal("First Light", marquee.title.Text);
        Assert.Equal("nell", Singer());
        // Kept from the first window, to be compared after the resize.
        float room = Height();

        PresentPlay.ins!.Begin(new(GameMode.FreePlay, "low-tide-lullaby"));
        driver.Wait(2);
        Assert.Equal("Low Tide Lullaby", marquee.title.Text);
        Assert.Equal("tallow", Singer());

        driver.Resize(1280, 720);
        driver.Wait(1);
        // Inactive dancers are counted too, so hiding the singer would not be enough.
        Assert.Empty(marquee.window.AllInChildren<Dancer>(includeInactive: true));
        Assert.True(Height() > room);

        string Singer() => marquee.window.InChildren<Dancer>()!.GameObject.Name;
        // Measured as a share of the canvas, since plain heights of two window sizes could not be
        // compared.
        float Height() =>
            list.scroller.Rectangle.Height / Canvas.Of(list.GameObject).Rectangle.Height;
    }
}
