/*
 * Gets the server's time from /now under the configured address, with the token in a header, and
 * leaves the answer to Send of the base class.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Backend;

public sealed class ServerTimeApiClient(Component host) : ApiClientBase(host), IServerTimeClient
{
    public void GetServerTime(Action<GetServerTimeResponse>? onSuccess, Action? onFailed)
    {
        var headers = new Dictionary<string, string>
        {
            ["cloudToken"] = LocalSettings.Get("TIME_TOKEN"),
        };
        Send(HttpClient.Get(LocalSettings.Get("TIME_URL") + "/now", headers), onSuccess, onFailed);
    }
}
