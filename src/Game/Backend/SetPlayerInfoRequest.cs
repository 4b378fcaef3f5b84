namespace Lanternfall.Game.Backend;

/// <summary>Stores something about the player for others to see.</summary>
public sealed class SetPlayerInfoRequest<T> : ExtendedRequest
    where T : class
{
    public string playerId;
    public T? info;

    public SetPlayerInfoRequest() => playerId = deviceId;
}
