/*
 * Writes the version and frame rate into one label, which OnFrame renews at most once in each
 * refresh interval. The first frame takes the visibility from the settings; after that it is
 * changed through ShowFPS, reached by the shared instance that OnWake sets.
 */
using System.Globalization;
using Lanternfall.Engine;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Hud;

/// <summary>Shows how many frames a second there are, and for developers how much memory is left.</summary>
public sealed class FpsCounter : Component
{
    private const int Megabyte = 1 << 20;

    private static FpsCounter? instance;

    public required Label _fpsText;

    /// <summary>In seconds.</summary>
    public float _hudRefreshRate = 1;

    private bool isShowing = true;
    /// <summary>
    /// Starts at 0, so a shown counter writes its text in the first frame with a real time above 0.
    /// </summary>
    private double nextRefreshTime;

    static FpsCounter() => ProcessState.OnReset(() => instance = null);

    /// <summary>None where no song is played.</summary>
    public static FpsCounter? ins => instance.OrNone();

    public void ShowFPS(bool show)
    {
        isShowing = show;
        _fpsText.GameObject.SetActive(show);
    }

    protected override void OnWake() => instance = this;

    protected override void OnFirstFrame() => ShowFPS(SettingController.IsShowFPSStatus);

    protected override void OnFrame()
    {
        if (!isShowing || Clock.RealTime <= nextRefreshTime)
            return;
        nextRefreshTime = Clock.RealTime + _hudRefreshRate;
        // Rests on the latest frame alone, not on an average, and drops the fraction: 0.03 s gives
        // 33.
        var rate = (int)(1 / Clock.UnscaledFrameTime);
        var line = PresentPlay.ins?.Traits.IsLandscape == true ? '\n' : ' ';
        _fpsText.Text = string.Create(
            CultureInfo.InvariantCulture,
            $"v{GameConfig.GAME_VERSION_STR}{line}FPS: {rate}{ReadMemory()}"
        );
    }

    private static string ReadMemory()
    {
        if (!DebugLog.IsOn)
            return "";
        var memory = GC.GetGCMemoryInfo();
        // Both divisions drop the fraction, so the free memory may be off by a little under one
        // megabyte.
        long total = memory.TotalAvailableMemoryBytes / Megabyte;
        long free = total - memory.MemoryLoadBytes / Megabyte;
        return $"\nAvaiableMem: {free}MB\nTotalMem: {total}MB";
    }
}
