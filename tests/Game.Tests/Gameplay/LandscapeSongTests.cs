/*
 * Starts songs in a wide window and checks what differs there: the height of the hit line, the
 * size of the main camera, and when the listener is seen. Tests set preferences and GameConfig
 * values before the song starts, then read the running game or ask the Driver what is visible.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Input;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class LandscapeSongTests()
    : SongTest(new DriverOptions { Width = 1280, Height = 720 })
{
    [Theory]
    [InlineData(GameMode.FreePlayLandscape, 0, 1.2f - 5.689f)]
    [InlineData(GameMode.FreePlayLandscape, 1, -3.3f)]
    [InlineData(GameMode.FreePlayNoteUpLandscape, 1, 2.8f)]
    public void ItsLineAndCameraAreTunedApart(GameMode mode, int preset, float line)
    {
        // Preset 0 is placed by the offset, 1.2 - 5.689 = -4.489, while preset 1 takes the
        // configured height as it is, with a separate one for rising notes.
        SettingController.TapAreaPositionSetting = preset;
        Driver.Frame();
        GameConfig.LANDSCAPE_LINE_POS_Y_OFFSET = 1.2f;
        GameConfig.LANDSCAPE_LINE_POS_Y = -3.3f;
        GameConfig.LANDSCAPE_NOTE_UP_LINE_POS_Y = 2.8f;
        // A factor of 1.3 stands for the plain size, so 1.3 * 1.1 shows a tenth more.
        GameConfig.LANDSCAPE_CAMERA_ZOOM_OUT = 1.3f * 1.1f;
        Start(mode);
        Driver.Wait(1);

        Assert.Equal(GameScene.Height / 2 * 1.1f, Game.mainCamera.size, 0.001f);
        // Dividing by the scale of the window fit brings the line back to the units of the
        // configuration.
        float seen = Game.GetPerfectArea(Game.isNoteDownToUp)!.Position.Y / Game.WindowFit.Scale;
        Assert.Equal(line, seen, 0.001f);
    }

    /// <summary>It never lies over a lane: only a listener is seen, and none where fingers play on the lanes themselves.</summary>
    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    [InlineData(3, true)]
    [InlineData(4, false)]
    public void ABannerStaysOnlyWhereThereIsRoomForIt(int mode, bool stays)
    {
        Driver.World.Preferences.SetInt("tap_area_control_mode", mode);
        Driver.Frame();
        GameConfig.AD_NETWORK_BANNER_ID = "strip";
        // The configuration allows a banner from level 0 on, so it is not the reason that none is
        // displayed.
        GameConfig.IS_SHOW_BANNER_IN_GAME = 1;
        GameConfig.NUM_LEVEL_SHOW_BANNER_IN_GAME = 0;
        Start(GameMode.FreePlayLandscape);
        Driver.Wait(1);

        Assert.Equal(stays, Driver.CanSee("listener"));
        Assert.False(AdsManager.ins!.IsBannerDisplayed());
    }

    [Fact]
    public void NobodyLooksOnForTheMomentOfAnOpeningOrAPause()
    {
        // In mode 2 the listener is seen during play, so only the opening or the pause can account
        // for its absence.
        Driver.World.Preferences.SetInt("tap_area_control_mode", 2);
        Driver.Frame();
        GameConfig.AD_NETWORK_BANNER_ID = "strip";
        Driver.Play("marrowbeat", GameDifficulty.normal, GameMode.FreePlayLandscape);
        Driver.WaitFor(Watch, "the song to begin", 10);
        Driver.Wait(1);
        Driver.Press(Key.Escape, 0.1);
        Driver.See("Paused", 1);
        Driver.Wait(1);
        Assert.False(Driver.CanSee("listener"));

        // Serves as the condition of the wait, so the listener is looked for at each check until
        // the song plays.
        bool Watch()
        {
            Assert.False(Driver.CanSee("listener"));
            return Game.isPlaying();
        }
    }
}
