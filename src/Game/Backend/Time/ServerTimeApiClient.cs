/*
 * Asks the time function for the server's time and hands the answer to callbacks. The time comes
 * both as text and as a number; GameTimeManager reads the text, and takes no time from one of
 * another form.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Backend;

public interface IServerTimeClient
{
    void GetServerTime(Action<GetServerTimeResponse>? onSuccess, Action? onFailed);
}

public sealed class ServerTimeApiClient(Component host) : ApiClientBase(host), IServerTimeClient
{
    private static readonly CloudFunction Time = new("TIME", "time");

    public void GetServerTime(Action<GetServerTimeResponse>? onSuccess, Action? onFailed) =>
        Send(HttpClient.Get(Time.Address + "/now", Time.Headers), onSuccess, onFailed);
}

public sealed class GetServerTimeResponse
{
    /// <summary>As "yyyy-MM-ddTHH:mm:ss.fffZ".</summary>
    public string utcTime = "";
    public long utcTimestamp;
}
