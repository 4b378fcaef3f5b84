namespace Lanternfall.Game.Events;

/// <summary>An event as the server tells of it.</summary>
public sealed class RawEvent
{
    public string eventId = "";

    /// <summary>Only <see cref="GameEvent.ModeEvent"/> is known.</summary>
    public string type = "";
    public string backgroundUrl = "";
    public string title = "";
    public string primaryContent = "";
    public string secondaryContent = "";
    public string publishDate = "";
    public string expireDate = "";

    /// <summary>In the order in which they are shown.</summary>
    public SongEvent[] songs = [];
}
