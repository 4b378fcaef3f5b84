/*
 * Checks the rules by which SettingController turns stored choices into what the game uses:
 * language, HUD, frame rate, tap line and note delay. The settings are static, so a test sets them
 * directly and reads back the value that results.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Tests.Settings;

public sealed class SettingControllerTests : GameTest
{
    [Theory]
    [InlineData("fr-CA", "fr")]
    [InlineData("zh-CN", "zh-CN")]
    [InlineData("zh-Hans-CN", "en")]
    [InlineData("nl-NL", "en")]
    public void StartsInTheSystemsLanguage(string system, string code)
    {
        // An exact code wins, then the part before the region, so fr-CA gives fr; anything else
        // gives English. The second call, under Vietnamese, must not replace the choice already
        // made.
        InCulture(system, SettingController.SettingDefaultLanguage);
        InCulture("vi-VN", SettingController.SettingDefaultLanguage);
        Assert.Equal(code, SettingController.CurrentLanguageCode);
    }

    [Theory]
    [InlineData(-1)]
    [InlineData(11)]
    public void ReadsALanguageOutsideTheListAsEnglish(int index)
    {
        SettingController.CurrentLanguage = index;
        Assert.Equal("English", SettingController.CurrentLanguageName);
        // The odd index itself stays stored; only the name read from it falls back.
        Assert.Equal(index, SettingController.CurrentLanguage);
    }

    [Fact]
    public void ShowsNothingOfTheHudWhileItIsHidden()
    {
        Assert.True(SettingController.IsShowComboStatus);
        SettingController.IsShowHUD = false;
        Assert.True(SettingController.IsShowCombo);
        // The combo's own switch is still on, but the hidden HUD overrules it.
        Assert.False(SettingController.IsShowComboStatus);
    }

    [Theory]
    [InlineData(60, 60, 60)]
    [InlineData(120, 60, 60)]
    [InlineData(50, 60, 50)]
    [InlineData(144, 200, 144)]
    public void WantsAsManyFramesAsTheScreenShows(float screen, int wanted, int frames)
    {
        World.Screen.RefreshRate = screen;
        GameConfig.DEFAULT_FPS = wanted;
        SettingController.ApplySetting();
        // The lower of the two rates wins: 144 on the screen and 200 wanted give 144.
        Assert.Equal(frames, World.Screen.FrameRate);
    }

    [Fact]
    public void PutsTheTapLineWhereThePlayerWantsIt()
    {
        World.Renderer.ScreenSize = new Vector2(720, 1280);
        new GameObject("camera") { Tag = "MainCamera" }
            .Add<Camera>()
            .size = 5;
        // Preset 3 is the low line, used as long as no position of the player's own is set.
        SettingController.TapAreaPositionSetting = 3;
        Assert.Equal(GameConfig.LINE_POS_Y_LOW, SettingController.TapAreaPosition);
        SettingController.CustomTapAreaPosition = 320;
        // A camera size of 5 shows 10 units over 1280 pixels, so 320 pixels are 2.5 units above
        // the bottom at -5.
        Assert.Equal(-2.5f, SettingController.TapAreaPosition, 0.011f);
        World.Renderer.ScreenSize = new Vector2(360, 640);
        // On half as many pixels 320 would be the middle, but the line must keep its place in the
        // world.
        Assert.Equal(-2.5f, SettingController.TapAreaPosition, 0.011f);
        GameConfig.CUSTOM_TAP_AREA_POSITION_ENABLE = 0;
        Assert.Equal(GameConfig.LINE_POS_Y_LOW, SettingController.TapAreaPosition);
    }

    [Fact]
    public void DelaysNotesByOutput()
    {
        SettingController.SetTimeNoteDelay(30, "");
        Assert.Equal(30, SettingController.GetTimeNoteDelay(""));
        // Bluetooth has no stored delay here and starts at 400; the 30 belongs to the default
        // output alone.
        Assert.Equal(400, SettingController.GetTimeNoteDelay("bluetooth"));
    }
}
