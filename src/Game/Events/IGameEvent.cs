namespace Lanternfall.Game.Events;

/// <summary>An event as the board of events shows it. Times are the device's own.</summary>
public interface IGameEvent
{
    string EventId { get; }
    string Title { get; }
    string PrimaryContent { get; }
    DateTime LocalPublishedDate { get; }
    DateTime LocalExpiredDate { get; }
    bool Expired { get; }
}
