/*
 * Accepts the notices about being online, rooms and matches, logs each one and keeps no state.
 */
namespace Lanternfall.Game.Backend;

/// <summary>Nobody is there to be told.</summary>
public sealed class MockStatement : IStatementService
{
    public void BroadcastOnline() => OfflineCall.Log(this);

    public void UpdateRoom(string roomId) => OfflineCall.Log(this);

    public void LeaveRoom() => OfflineCall.Log(this);

    public void OutOfMatch() => OfflineCall.Log(this);
}
