/*
 * Reports the id it was created with as logged in, without any check.
 */
namespace Lanternfall.Game.Backend;

using static OnlineDelegates;

/// <summary>Lets everybody in.</summary>
public sealed class MockAuthentication(string playerId = MockApplicationServer.PlayerId)
    : IAuthenticationService
{
#pragma warning disable CS0067 // Nobody is ever turned away.
    public event AuthenticationFailedHandler? AuthenticationFailed;
#pragma warning restore CS0067
    public event AuthenticatedHandler? Authenticated;

    public void Authenticate()
    {
        OfflineCall.Log(this);
        // Raised before Authenticate returns, so a handler that is added afterwards misses it.
        Authenticated?.Invoke(playerId);
    }

    public void Reset() => OfflineCall.Log(this);
}
