using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Backend;

/// <summary>Asks an address again and again, and so knows whether the device is connected.</summary>
public sealed class NetworkConnectionStatus : Component
{
    private const int FirstErrorStatus = 400;
    private static NetworkConnectionStatus? instance;

    /// <summary>It asks.</summary>
    public bool isActive;
    public string checkNetworkURL = "";

    /// <summary>In seconds, between two questions.</summary>
    public float checkNetworkTime;

    /// <summary>So many questions in a row without an answer mean that there is no connection. Then it asks no more.</summary>
    public int checkNetworkCount;
    public bool activeOnEnable;

    private float currentTime;
    private int numberError;

    static NetworkConnectionStatus() => ProcessState.OnReset(() => instance = null);

    /// <summary>The one that was started last.</summary>
    [Promised]
    public static NetworkConnectionStatus? ins => instance.OrNone();

    public bool isConnected { get; private set; } = true;

    [Promised]
    public void SetActive(bool isOn) => isActive = isOn;

    /// <summary>Asks once.</summary>
    [Promised]
    public void checkNetwork(Action<bool> callback) => StartRoutine(Ask(callback));

    protected override void OnEnabled() => isActive |= activeOnEnable;

    protected override void OnFirstFrame() => instance = this;

    protected override void OnFrame()
    {
        if (!isActive)
            return;
        currentTime += (float)Clock.FrameTime;
        if (currentTime <= checkNetworkTime)
            return;
        currentTime = 0;
        StartRoutine(Ask(Count));
    }

    private void Count(bool isAnswered)
    {
        // An answer to an earlier question comes too late.
        if (!isActive)
            return;
        numberError = isAnswered ? 0 : numberError + 1;
        isConnected = numberError < checkNetworkCount;
        if (isConnected)
            return;
        Log.Info("CHECKED NETWORK ERROR :: PING URL " + checkNetworkURL);
        isActive = false;
    }

    private IEnumerator Ask(Action<bool> callback)
    {
        var transfer = World.Web.Get(checkNetworkURL);
        yield return transfer;
        callback(transfer.Failure == null && transfer.Status < FirstErrorStatus);
    }
}
