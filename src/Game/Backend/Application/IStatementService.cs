namespace Lanternfall.Game.Backend;

/// <summary>Tells the others whether the player is there, and in which room.</summary>
public interface IStatementService
{
    void BroadcastOnline();

    void UpdateRoom(string roomId);

    void LeaveRoom();

    void OutOfMatch();
}
