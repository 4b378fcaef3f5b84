using Lanternfall.Game.Backend.Application.Offline;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend.Application;

/// <summary>Decides which server the online features talk to.</summary>
public sealed class ApplicationServerFactory
{
    public static ApplicationServerFactory Instance { get; } = new();

    /// <summary>For the day when there is more than one to choose from.</summary>
    public ApplicationServerType ServerType => ApplicationServerType.Firebase;

    /// <summary>None while online mode is off.</summary>
    public IApplicationServer? Create()
    {
        if (GameConfig.IS_ENABLE_ONLINE_MODE == 0)
            return null;
        DebugLog.Log("ONLINE_OFF is defined - Using MockApplicationServer");
        return new MockApplicationServer();
    }
}
