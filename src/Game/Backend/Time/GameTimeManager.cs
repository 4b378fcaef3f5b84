using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>
/// The game's clock: the last time that the server told, moved on by the real time since, also while the game is
/// minimised. Setting the device's clock changes nothing. Ask <see cref="GameTimeUtils.Now"/>.
/// </summary>
public sealed class GameTimeManager : Singleton<GameTimeManager>
{
    /// <summary>In seconds.</summary>
    private const float _syncInterval = 3600;
    private const float RequestInterval = 30;
    private const double LargestDrift = 5;

    private DateTime baseServerTime;
    private double baseRealtime;
    private double lastSyncRealtime;
    private double nextRequestRealtime;
    private bool isInitialized;

    /// <summary>Raised with every time that was taken from the server.</summary>
    public event Action<DateTime>? OnTimeSynchronized;

    /// <summary>Starts the clock, or sets it anew.</summary>
    public void Initialize(DateTime serverTime)
    {
        isInitialized = true;
        Take(serverTime);
        Log.Info($"[GameTimeManager] Initialized with server time: {serverTime}");
    }

    public void SynchronizeTime(DateTime serverTime)
    {
        if (!isInitialized)
        {
            Initialize(serverTime);
            return;
        }
        double drift = (serverTime - GetCurrentTime()).TotalSeconds;
        if (Math.Abs(drift) > LargestDrift)
        {
            Log.Info($"[GameTimeManager] Time drift detected: {drift} seconds. Reinitializing.");
            Initialize(serverTime);
            return;
        }
        Take(serverTime);
        Log.Info($"[GameTimeManager] Synchronized with server time: {serverTime}");
    }

    /// <summary>In UTC. The device's time until the clock was started, and always without a server.</summary>
    public DateTime GetCurrentTime()
    {
        if (isInitialized)
            return baseServerTime.AddSeconds(Clock.Uptime - baseRealtime);
        if (GameConfig.IS_CALL_API_REQUEST > 0)
            Log.Warning(
                "[GameTimeManager] GetCurrentTime called before initialization. Using system time as fallback."
            );
        return World.Current.Device.UtcNow;
    }

    [Promised]
    public bool IsInitialized() => isInitialized;

    /// <summary>Asks the server now.</summary>
    /// <param name="done">Whether there was an answer that can be a time.</param>
    public void RequestTimeSync(Action<bool>? done = null) =>
        ApplicationClient.Instance.ServerTimeClient.GetServerTime(
            answer =>
            {
                var time = GameTimeUtils.ReadServerTime(answer.utcTime);
                if (time != null)
                    SynchronizeTime(time.Value);
                done?.Invoke(time != null);
            },
            () =>
            {
                Log.Error("[GameTimeManager] Failed to get server time");
                done?.Invoke(false);
            }
        );

    protected override void OnFrame()
    {
        double now = Clock.Uptime;
        if (!isInitialized || now - lastSyncRealtime <= _syncInterval || now < nextRequestRealtime)
            return;
        nextRequestRealtime = now + RequestInterval;
        RequestTimeSync();
    }

    private void Take(DateTime serverTime)
    {
        baseServerTime = serverTime;
        baseRealtime = lastSyncRealtime = Clock.Uptime;
        GameTimeUtils.lastServerTime = serverTime;
        OnTimeSynchronized?.Invoke(serverTime);
    }
}
