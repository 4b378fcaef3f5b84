using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Settings;

public delegate void RemoteConfigLoadedHandler();

/// <summary>
/// Retunes the game without a new build: fills <see cref="Frame.GameConfig"/> with the values that were last seen, and once
/// more when fresh ones are there. The first scene brings it and it stays.
/// </summary>
public sealed partial class RemoteConfig : Component
{
    private static RemoteConfig? instance;

    /// <summary>Fresh values have been loaded.</summary>
    public bool isLoad;

    static RemoteConfig() => ProcessState.OnReset(() => instance = null);

    /// <summary>Raised after every load.</summary>
    public event RemoteConfigLoadedHandler? onRemoteConfigLoad;

    /// <summary>None before the first scene that brings one.</summary>
    public static RemoteConfig? ins => instance.OrNone();

    public static bool IsRemoteConfigsReady => AnalyticsService.Instance.IsRemoteConfigsReady;

    protected override void OnWake()
    {
        if (ins != null)
        {
            GameObject.Destroy();
            return;
        }
        instance = this;
        GameObject.KeepAcrossScenes();
        Load();
    }

    protected override void OnFrame()
    {
        if (isLoad || !IsRemoteConfigsReady)
            return;
        isLoad = true;
        Load();
    }

    private void Load()
    {
        LoadNewConfig();
        onRemoteConfigLoad?.Invoke();
    }
}
