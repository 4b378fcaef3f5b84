namespace Lanternfall.Game.Online;

/// <summary>News from another player.</summary>
public interface INotification
{
    string Identifier { get; }

    NotificationType Type { get; }

    /// <summary>In one sentence.</summary>
    string Content { get; }
}
