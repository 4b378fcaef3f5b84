using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

/// <summary>The root of the game's web clients. Requests run on it and so survive every change of scene.</summary>
public sealed class ApplicationClient : Singleton<ApplicationClient>
{
    private IServerTimeClient? serverTimeClient;

    public IServerTimeClient ServerTimeClient => serverTimeClient ??= new ServerTimeApiClient(this);
}
