using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Backend;

/// <summary>An event as the board of events shows it. Times are the device's own.</summary>
public interface IGameEvent
{
    string EventId { get; }
    string Title { get; }
    string PrimaryContent { get; }
    DateTime LocalPublishedDate { get; }
    DateTime LocalExpiredDate { get; }

    [Promised]
    bool Expired { get; }
}

/// <summary>Some shared songs that pay a reward for a while, each the first time it is won.</summary>
public abstract class GameEvent(RawEvent raw) : IGameEvent
{
    public const string ModeEvent = "Mode";

    [Promised]
    public const string LoginEvent = "Login";

    public string EventId { get; } = raw.eventId;
    public string BackgroundUrl { get; } = raw.backgroundUrl;
    public string Title { get; } = raw.title;
    public string PrimaryContent { get; } = raw.primaryContent;
    public string SecondaryContent { get; } = raw.secondaryContent;
    public DateTime LocalPublishedDate { get; } = DateTextParser.Parse(raw.publishDate);
    public DateTime LocalExpiredDate { get; } = DateTextParser.Parse(raw.expireDate);

    public IEnumerable<SongEvent> SongEvents { get; } = StampedWith(raw.eventId, raw.songs);

    /// <summary>One of the names above.</summary>
    [Promised]
    public abstract string Type { get; }

    /// <summary>Where the background picture is kept. Empty for an id that would lead to another place.</summary>
    public string LocalBackgroundUrl =>
        DataPaths.OfId("Event", EventId) is { Length: > 0 } folder ? folder + "/background" : "";

    public bool Published =>
        LocalPublishedDate <= World.Current.Device.Now
        && LocalExpiredDate >= World.Current.Device.Now;

    public bool Expired => LocalExpiredDate <= World.Current.Device.Now;

    public bool Finished => SongEvents.All(song => song.Finished);

    /// <summary>The first one that was not won yet.</summary>
    public SongEvent NextSongEvent =>
        SongEvents.FirstOrDefault(song => !song.Finished) ?? new EmptySongEvent();

    private static SongEvent[] StampedWith(string eventId, SongEvent[] songs)
    {
        SongEvent[] stamped = [.. songs.OfType<SongEvent>()];
        foreach (var song in stamped)
            song.EventId = eventId;
        return stamped;
    }
}

public sealed class ModeGameEvent(RawEvent raw) : GameEvent(raw)
{
    public override string Type => ModeEvent;

    /// <summary>Who invites to it: he who is at home there, if the picture is one of the game's own places.</summary>
    public string Host =>
        WeekPlaces.HostOf(Path.GetFileNameWithoutExtension(BackgroundUrl))
        ?? WeekPlaces.AnyHost(EventId);
}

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
