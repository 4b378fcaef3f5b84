namespace Lanternfall.Game.Backend;

/// <summary>The open line tells by itself that the player is there, and that he is gone when the game is killed.</summary>
internal sealed class OnlineStatement(ServerLine line) : IStatementService
{
    public void BroadcastOnline() => line.Open();

    public void UpdateRoom(string roomId) => line.Say(new RoomEntered { gameId = roomId });

    public void LeaveRoom() => line.Say(new MatchLeft());

    public void OutOfMatch() => LeaveRoom();
}
