using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>Decides which server the online features talk to.</summary>
public sealed class ApplicationServerFactory
{
    public static ApplicationServerFactory Instance { get; } = new();

    /// <summary>For the day when there is more than one to choose from.</summary>
    [Promised]
    public ApplicationServerType ServerType => ApplicationServerType.Firebase;

    /// <summary>None while online mode is off.</summary>
    /// <param name="host">Lives as long as the server.</param>
    public IApplicationServer? Create(Component host)
    {
        if (GameConfig.IS_ENABLE_ONLINE_MODE == 0)
            return null;
        var songs = LocalSettings.GetAddress("SONGS_URL", "/cloudSongs");
        if (LocalSettings.GetAddress("BATTLES_URL", "/battles") is { Length: > 0 } battles)
            return new BattleServer(host, battles, songs, OnlineIdentity.OfDevice);
        if (songs.Length > 0)
            return new CloudSongServer(host, songs);
        DebugLog.Log("ONLINE_OFF is defined - Using MockApplicationServer");
        return new SoloServer();
    }
}

public enum ApplicationServerType
{
    GameSpark = 0,
    Firebase = 1,
}
