using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>
/// Keeps the one server that the online features talk to. Whoever asks for it must be ready to get none: online mode may
/// be off.
/// </summary>
public sealed class ApplicationMonoServer : Component
{
    /// <summary>In seconds.</summary>
    private const float BetweenPings = 30;
    private const int SilencesInARow = 3;

    private static ApplicationMonoServer? instance;

    private IApplicationServer? server;
    private bool broadcastDone;

    static ApplicationMonoServer() => ProcessState.OnReset(() => instance = null);

    /// <summary>None before the first scene that brings one.</summary>
    public static ApplicationMonoServer? Instance => instance.OrNone();

    public IApplicationServer? Server
    {
        get
        {
            server ??= ApplicationServerFactory.Instance.Create(this);
            if (server == null)
                DebugLog.LogWarning(
                    "ApplicationMonoServer: Server is null. Online features will be disabled."
                );
            return server;
        }
        internal set => server = value;
    }

    /// <summary>Somebody else plays here from now on: the server gets to know him, and the one before is gone.</summary>
    public void MeetAnew()
    {
        (server as IDisposable)?.Dispose();
        (server, broadcastDone) = (null, false);
    }

    protected override void OnWake()
    {
        if (Instance != null)
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        GameObject.KeepAcrossScenes();
        World.Scenes.ActiveChanged += OnSceneChanged;
        WatchConnection();
    }

    /// <summary>The others learn that the player is there as soon as there is a server.</summary>
    protected override void OnFrame()
    {
        if (broadcastDone || GameConfig.IS_ENABLE_ONLINE_MODE == 0 || Server is not { } present)
            return;
        broadcastDone = true;
        present.Statement.BroadcastOnline();
    }

    protected override void OnDestroyed()
    {
        World.Scenes.ActiveChanged -= OnSceneChanged;
        (server as IDisposable)?.Dispose();
    }

    private void WatchConnection()
    {
        if (
            GameConfig.IS_CALL_API_REQUEST > 0
            && LocalSettings.GetAddress("PING_URL", "/ping") is { Length: > 0 } address
        )
            GameObject.Add(
                new NetworkConnectionStatus
                {
                    checkNetworkURL = address,
                    checkNetworkTime = BetweenPings,
                    checkNetworkCount = SilencesInARow,
                    activeOnEnable = true,
                }
            );
    }

    /// <summary>Who listened in the old scene is not told any more.</summary>
    private void OnSceneChanged(Scene current)
    {
        Log.Info("OnSceneChanged changedScene = " + current.Name);
        Server?.ResetServer();
    }
}
