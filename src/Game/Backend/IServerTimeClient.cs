/*
 * Lets a caller ask for the server's time through optional actions.
 */
namespace Lanternfall.Game.Backend;

public interface IServerTimeClient
{
    void GetServerTime(Action<GetServerTimeResponse>? onSuccess, Action? onFailed);
}
