using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Settings;

/// <summary>
/// The screen opens over whatever is there, a paused song too. Every control stores at once what it changes; what a running
/// song has to be told, it hears when the screen closes at the latest.
/// </summary>
public sealed partial class SettingController
{
    private static SettingController? instance;

    /// <summary>Made ahead, and not opened yet.</summary>
    private static SettingController? asleep;
    private readonly bool hasVibration = CanVibrate;

    /// <summary>What has to be done before it can open, a part in each step.</summary>
    internal IEnumerator building = null!;
    private float deviceDelayOnOpen;
    private float bluetoothDelayOnOpen;

    /// <summary>None where the settings were not opened since the scene began.</summary>
    public static SettingController? ins => instance.OrNone();

    /// <summary>Only a pad can.</summary>
    internal static bool CanVibrate => World.Current.Input.Pads.Names.Count > 0;

    private static GameController? Game => GameStatic.Game;

    public static SettingController Open()
    {
        var screen = ins ?? Begin();
        while (screen.building.MoveNext()) { }
        screen.GameObject.SetActive(true);
        return screen;
    }

    /// <summary>A routine that builds the screen before anybody opens it, one part in a frame.</summary>
    public static IEnumerator MakeAhead()
    {
        if (ins != null)
            yield break;
        var screen = Begin();
        while (!screen.IsDestroyed && screen.building.MoveNext())
            yield return Wait.NextFrame;
        if (!screen.IsDestroyed)
            screen.MakeControllerSettings();
    }

    /// <summary>The one that was begun before, unless a pad came or went since.</summary>
    private static SettingController Begin()
    {
        if (asleep.OrNone() is { } begun && begun.hasVibration == CanVibrate)
            return begun;
        asleep.OrNone()?.GameObject.Destroy();
        return asleep = SettingsScreen.Begin();
    }

    public void OpenPlayerStatisticsScreen() => PlayerStatisticsCanvasManager.Instance.OpenOwn();

    public void Close() => GameObject.SetActive(false);

    protected override void OnWake() => instance = this;

    protected override void OnEnabled()
    {
        deviceDelayOnOpen = GetTimeNoteDelay("");
        bluetoothDelayOnOpen = GetTimeNoteDelay(Bluetooth);
        CurrentAudioOutputDeviceSelected = ConnectedOutput;
        UpdateAudioOutputDeviceSelected();
        foreach (var list in GameObject.AllInChildren<ScrollArea>())
            list.Position = default;
    }

    protected override void OnFirstFrame()
    {
        StartFrameRates();
        StartTapLine();
        ShowVolume();
        ShowQuality();
        ShowZooms();
        ShowRest();
    }

    /// <summary>There is a key for it too.</summary>
    protected override void OnFrame() => fullScreenSetting.SetSilently(World.Screen.IsFullScreen);

    protected override void OnDisabled()
    {
        if (Game is { Loading.IsDone: true } game)
        {
            game.NoteClock.ReadPlayersDelay();
            game.Travel.FollowLine();
            game.gameUI?.ApplySetting();
            game.StageSize.Update();
        }
        ReportDelay();
    }

    /// <summary>Tells which delays players need, of one output a visit.</summary>
    private void ReportDelay()
    {
        float device = GetTimeNoteDelay("");
        float bluetooth = GetTimeNoteDelay(Bluetooth);
        if (device != deviceDelayOnOpen)
            Report("device", device);
        else if (bluetooth != bluetoothDelayOnOpen)
            Report(Bluetooth, bluetooth);

        static void Report(string output, float delay) =>
            AnalyticsService.Instance.SendDesignEvent(
                $"AdjustLatency:{ApplicationInfo.DeviceModel}:{output}",
                MathF.Round(delay)
            );
    }
}
