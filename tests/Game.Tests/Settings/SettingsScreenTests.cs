/*
 * Drives the settings screen the way its buttons would and checks mostly what gets stored, not
 * what is drawn. The settings are static members of SettingController, while the screen is an
 * instance reached through ins, so a test can store a value before there is a screen. The usual
 * path is to store a value, call Open, call a handler on Screen and read the static value back.
 * Open has to come before Screen is used, because ins is taken there as not null.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Tests.Settings;

public sealed class SettingsScreenTests : GameTest
{
    private static SettingController Screen => SettingController.ins!;

    [Fact]
    public void EverySwitchTurnsOverItsOwnPreference()
    {
        // Connected before the screen opens, so that the pad is already there when the toggles are
        // gathered.
        World.Input.Pads.Connect("Pad");
        Open();
        var lamps = World.FindAll<Toggle>();
        // The window is no preference.
        lamps.Remove(Screen.fullScreenSetting);
        Assert.NotEmpty(lamps);
        // Add gives false for a name seen before, so two switches on one preference fail here, and
        // Single fails for a switch that changes none or several.
        var changed = new HashSet<string>();
        foreach (var lamp in lamps)
        {
            var before = StateOfAll();
            lamp.Value = !lamp.Value;
            var after = StateOfAll();
            Assert.True(changed.Add(Assert.Single(before.Keys, key => before[key] != after[key])));
        }
        // Copied now, because the toggles they are read from go with the screen that is destroyed
        // next.
        var turned = lamps.Select(lamp => lamp.Value).ToArray();
        Screen.GameObject.Destroy();
        Play();
        Open();
        lamps = World.FindAll<Toggle>();
        lamps.Remove(Screen.fullScreenSetting);
        Assert.Equal(turned, lamps.Select(lamp => lamp.Value));
        Screen.fullScreenSetting.Value = true;
        Assert.True(World.Screen.IsFullScreen);
    }

    /// <summary>
    /// A level counts tenths: 4 and a step up give 5, which CurrentVolume reads as 0.5. At 10 and
    /// at 0 a further step outwards changes nothing.
    /// </summary>
    [Theory]
    [InlineData(10, 1, 10)]
    [InlineData(0, -1, 0)]
    [InlineData(4, 1, 5)]
    public void TheVolumeStaysBetweenItsEnds(int before, int step, int after)
    {
        SettingController.VolumeLevel = before;
        Open();
        if (step > 0)
            Screen.OnIncreaseVolume();
        else
            Screen.OnDecreaseVolume();
        Assert.Equal(after, SettingController.VolumeLevel);
        Assert.Equal(after / 10f, SettingController.CurrentVolume);
    }

    [Fact]
    public void FrameRatesGoRoundAndAStrangeOneLeadsToTheFirst()
    {
        World.Screen.RefreshRate = 144;
        // The round is 30, 60 and the refresh rate of 144. As 90 is not in it, the first step
        // lands on 30, the fourth wraps to 30 again, and one step back from there gives 144.
        SettingController.FPS = 90;
        Open();
        var seen = new List<int>();
        for (int i = 0; i < 4; i++)
        {
            Screen.OnIncreaseFPS();
            seen.Add((int)World.Screen.FrameRate);
        }
        Assert.Equal([30, 60, 144, 30], seen);
        Screen.OnDecreaseFPS();
        Assert.Equal(144, SettingController.FPS);
    }

    [Fact]
    public void WhoeverStoredNoLanguageThatThereIsCanChooseOne()
    {
        SettingController.CurrentLanguage = 99;
        Open();
        World.FindFirst<LanguageSettingPopup>(includeInactive: true)!.Show();
        Assert.Equal("en", SettingController.CurrentLanguageCode);
    }

    [Fact]
    public void LanguagesAndQualitiesGoRound()
    {
        SettingController.CurrentLanguage = 0;
        SettingController.Quality = 0;
        Open();
        Screen.OnPreviousLanguageIndex();
        Screen.OnMinusQuality();
        Assert.Equal(GameConfig.LANGUAGES_CODE[^1], SettingController.CurrentLanguageCode);
        Assert.Equal((int)QualityLevel.High, SettingController.Quality);
    }

    [Fact]
    public void TheLineStaysWhereItWasPulled()
    {
        World.Renderer.ScreenSize = new(1350, 2400);
        // Position 3 stands for the player's own line. While none is stored, opening the screen
        // falls back to the configured position; once 700 is applied, stepping down from 0 reaches
        // 3 again.
        SettingController.TapAreaPositionSetting = 3;
        Open();
        Assert.Equal(GameConfig.TAP_AREA_POS_SETTING, SettingController.TapAreaPositionSetting);
        Screen.OnShowCustomTapAreaPositionScreen();
        var line = World.FindFirst<AdjustTapAreaPositionController>()!;
        Play(2);
        Touch(500);
        line.Cancel();
        Assert.False(SettingController.HasCustomTapAreaPosition);
        Screen.OnShowCustomTapAreaPositionScreen();
        Touch(1051);
        Touch(700);
        // Too low to be taken: the line stays at 700 although this touch is the last one before
        // applying.
        Touch(124);
        line.OnClickApply();
        Assert.Equal(
            (3, 700),
            (SettingController.TapAreaPositionSetting, SettingController.CustomTapAreaPosition)
        );
        Screen.OnAddTapAreaPosition();
        Assert.Equal(0, SettingController.TapAreaPositionSetting);
        Screen.OnMinusTapAreaPosition();
        Assert.Equal(3, SettingController.TapAreaPositionSetting);
    }

    [Fact]
    public void OneChangedDelayIsReportedForEachVisit()
    {
        // Each kind of output keeps its own delay. Both end at this limit, the first by two steps
        // up, the bluetooth one by a single step down.
        GameConfig.MAX_LATENCY_AUDIO_TIME = 15;
        Open();
        Screen.OnAddDelayTime();
        Screen.OnAddDelayTime();
        Screen.OnSelectBluetoothDeviceSpeakerSetting();
        Screen.OnMinusDelayTime();
        Screen.Close();
        Assert.Equal(15, SettingController.GetTimeNoteDelay(""));
        Assert.Equal(15, SettingController.GetTimeNoteDelay("bluetooth"));
    }

    [Fact]
    public void FiveTapsOnTheHeadingOpenTheDebugModeWhereItIsAllowed()
    {
        GameConfig.DEBUG_MODE_ENABLE = 0;
        Open();
        // These five taps must not count later: after four more with the mode allowed it is still
        // off, and the fifth turns it on.
        Tap(5);
        Assert.False(LocalProgressStore.isDebugMode);
        GameConfig.DEBUG_MODE_ENABLE = 1;
        Tap(4);
        Assert.False(LocalProgressStore.isDebugMode);
        Tap(1);
        Assert.True(LocalProgressStore.isDebugMode);

        static void Tap(int times)
        {
            for (int i = 0; i < times; i++)
                Screen.OnClickEnableDebugMode();
        }
    }

    private void Open()
    {
        SettingController.Open();
        Play();
    }

    private void Touch(float y)
    {
        World.Input.Touches.Begin(1, new(600, y));
        Play();
        World.Input.Touches.End(1, new(600, y));
        Play();
    }

    /// <summary>
    /// Finds the preferences by reflection, as public static bool properties with a setter, so a
    /// new one is covered without a change here.
    /// </summary>
    private static Dictionary<string, bool> StateOfAll() =>
        typeof(SettingController)
            .GetProperties()
            .Where(one =>
                one.PropertyType == typeof(bool) && one.CanWrite && one.GetMethod!.IsStatic
            )
            .ToDictionary(one => one.Name, one => (bool)one.GetValue(null)!);
}
