/*
 * Handles the settings that are stepped through or slid. A button calls a public handler, which
 * passes a step or an index to a Choose or Change method; that one brings it into range, stores it
 * through a static property and redraws the control from what is stored. Lists wrap round at their
 * ends through Around, while volume, zooms and sensitivity stop at their limits. OnFirstFrame
 * fills the controls first, starting with StartFrameRates, which also finds the present place in
 * the list of rates.
 */
using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Settings;

/// <summary>What has more than two sides: volume, picture, language and zooms.</summary>
public sealed partial class SettingController
{
    private const float ZoomStep = 0.1f;
    private const float LeastSensitivity = 0.5f;
    private const float MostSensitivity = 10;

    private static readonly string[] Servers = ["S1", "S2"];

    /// <summary>One for each step of the volume.</summary>
    internal Painting[] volumeIcons = [];
    /// <summary>
    /// May be null; the volume is then shown by the lamps alone.
    /// </summary>
    internal Slider? volumeSlider;
    internal Selector qualitySetting;
    internal Selector fpsSetting;
    internal Selector serverSetting;
    /// <summary>
    /// These labels have to be set before the first frame, as ShowZooms and ShowRest write to them
    /// without a check.
    /// </summary>
    internal Label txtLanguageSetting = null!;
    internal Label txtCommonMapZoomSetting = null!;
    internal Label txtCurrentMapZoomSetting = null!;
    internal Label txtTilesHopPlayerSensitivity = null!;

    /// <summary>
    /// Kept in ascending order, since StartFrameRates takes the last entry for the highest.
    /// </summary>
    private int[] fpsOptions = [30, 60];

    /// <summary>-1 while the player has another rate than those that are offered.</summary>
    private int fpsOptionIndex;

    public void OnIncreaseVolume() => ChangeVolume(1);

    public void OnDecreaseVolume() => ChangeVolume(-1);

    /// <summary>
    /// From -1 this gives index 0, the lowest rate; OnDecreaseFPS gives -2, which Around turns into
    /// the last one.
    /// </summary>
    public void OnIncreaseFPS() => ChooseFPS(fpsOptionIndex + 1);

    public void OnDecreaseFPS() => ChooseFPS(fpsOptionIndex - 1);

    public void OnAddQuality() => ChooseQuality(Quality + 1);

    public void OnMinusQuality() => ChooseQuality(Quality - 1);

    [Promised]
    public void OnNextLanguageIndex() => ChooseLanguage(CurrentLanguage + 1);

    [Promised]
    public void OnPreviousLanguageIndex() => ChooseLanguage(CurrentLanguage - 1);

    public void OnNextServer()
    {
        IsUseMainServer = !IsUseMainServer;
        ShowRest();
    }

    /// <summary>
    /// With two servers a step either way is the same switch.
    /// </summary>
    public void OnPreviousServer() => OnNextServer();

    public void OnNextCommonMapZoom() => ChangeCommonZoom(ZoomStep);

    public void OnPreviousCommonMapZoom() => ChangeCommonZoom(-ZoomStep);

    public void OnNextCurrentMapZoom() => ChangeSongZoom(ZoomStep);

    public void OnPreviousCurrentMapZoom() => ChangeSongZoom(-ZoomStep);

    public void OnAddTilesHopePlayerSensitivity() =>
        ChangeSensitivity(Math.Min(PlayerSensitivity + ZoomStep, MostSensitivity));

    public void OnMinusTilesHopPlayerSensitivity() =>
        ChangeSensitivity(Math.Max(PlayerSensitivity - ZoomStep, LeastSensitivity));

    /// <summary>The language has changed; all other texts follow by themselves.</summary>
    public void OnUpdateLanguageText() => txtLanguageSetting.Text = CurrentLanguageName;

    private void ChangeVolume(int step) => SetVolume(VolumeLevel + step);

    /// <summary>
    /// The fraction is cut off before the level is held in range, so 3.7 becomes 3 and a step below
    /// 0 stays at 0.
    /// </summary>
    internal void SetVolume(float level)
    {
        VolumeLevel = Math.Clamp((int)level, 0, MaxVolumeLevel);
        ShowVolume();
        ApplyVolume();
        // Heard also where no music plays.
        AudioManager2.Instance.PlaySFX("clickText");
    }

    private void ShowVolume()
    {
        // Lamps below the level are lit: at level 3 those with index 0, 1 and 2.
        foreach (var (i, lamp) in volumeIcons.Index())
            lamp.Artwork = new VolumeLamp(i < VolumeLevel);
        volumeSlider?.SetSilently(VolumeLevel);
    }

    private void StartFrameRates()
    {
        // A 120 Hz screen gets 30, 60 and 120; one of 60 Hz or less keeps the two standard rates.
        if (maxFPS > fpsOptions[^1])
            fpsOptions = [.. fpsOptions, maxFPS];
        // IndexOf gives -1 when the stored rate is not in the list, for example 120 stored and a
        // screen of 90.
        fpsOptionIndex = Array.IndexOf(fpsOptions, FPS);
        ShowFPS();
    }

    private void ChooseFPS(int index)
    {
        fpsOptionIndex = Around(index, fpsOptions.Length);
        // Stored before SetFPS runs, because SetFPS reads the rate back from this property.
        FPS = fpsOptions[fpsOptionIndex];
        SetFPS();
        ShowFPS();
    }

    /// <summary>
    /// The rate is also passed as text, since an index of -1 points at none of the options.
    /// </summary>
    private void ShowFPS() =>
        fpsSetting.Show([.. fpsOptions.Select(Write)], fpsOptionIndex, Write(FPS));

    private void ChooseQuality(int level)
    {
        Quality = Around(level, QualityLevels.Names.Count);
        QualityLevels.Apply(Quality);
        ShowQuality();
    }

    private void ShowQuality() => qualitySetting.Show(QualityLevels.Names, Quality);

    private void ChooseLanguage(int index)
    {
        CurrentLanguage = Around(index, GameConfig.LANGUAGES_CODE.Length);
        OnUpdateLanguageText();
    }

    private void ChangeCommonZoom(float step)
    {
        // Held at 0 from below; there is no upper limit.
        CommonMapZoom = Math.Max(CommonMapZoom + step, 0);
        ShowZooms();
    }

    private void ChangeSongZoom(float step)
    {
        if (Game is not { } game)
            return;
        // A song without a zoom of its own starts from the common one: at 1.0 a step up stores 1.1
        // for this song. From then on it no longer follows the common zoom.
        SetMapZoomSetting(game.songID, Math.Max(GetMapZoomSetting(game.songID) + step, 0));
        ShowZooms();
    }

    private void ShowZooms()
    {
        txtCommonMapZoomSetting.Text = Write(CommonMapZoom, "0.0");
        // Redrawn after a common change too, as a song without its own zoom shows the common
        // value.
        if (Game is { } game)
            txtCurrentMapZoomSetting.Text = Write(GetMapZoomSetting(game.songID), "0.0");
    }

    private void ChangeSensitivity(float value)
    {
        // Rounding to tenths keeps errors of repeated float steps from adding up. Both limits are
        // whole tenths, so it cannot push a value past them.
        PlayerSensitivity = MathF.Round(value * 10) / 10;
        ShowRest();
    }

    private void ShowRest()
    {
        txtTilesHopPlayerSensitivity.Text = Write(PlayerSensitivity, "0.0");
        // Index 0 in Servers stands for the main server, 1 for the other.
        serverSetting.Show(Servers, IsUseMainServer ? 0 : 1);
        OnUpdateLanguageText();
    }

    /// <summary>Past the last comes the first, and the other way round.</summary>
    private static int Around(int index, int count) =>
        index < 0 ? count - 1
        : index >= count ? 0
        : index;

    /// <summary>
    /// Frame rates are written the same in every culture, while the decimals below follow the
    /// player's own, such as 1,5 for 1.5.
    /// </summary>
    private static string Write(int number) => number.ToString(CultureInfo.InvariantCulture);

    private static string Write(float number, string format) =>
        number.ToString(format, CultureInfo.CurrentCulture);
}
