namespace Lanternfall.Game.Backend;

using static OnlineDelegates;

/// <summary>Who listens removes itself again: the service outlives every scene.</summary>
public interface IAuthenticationService
{
    event AuthenticationFailedHandler? AuthenticationFailed;
    event AuthenticatedHandler? Authenticated;

    /// <summary>One of the events tells how it went, perhaps before this returns.</summary>
    void Authenticate();

    void Reset();
}
