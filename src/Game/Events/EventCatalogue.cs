using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Events;

/// <summary>The events that came with the game. They lie beside the songs, whose catalogue would wait for their pictures.</summary>
public sealed class EventCatalogue : Asset
{
    public const string Path = "events/eventDataMasters";

    public List<EventDataMaster> eventDataMasters = [];

    /// <summary>A newer song catalogue may bring others.</summary>
    public static List<EventDataMaster> Current =>
        LevelController.ins?.songData?.eventDataMasters is { Count: > 0 } newer
            ? newer
            : World.Current.Resources.Load<EventCatalogue>(Path)?.eventDataMasters ?? [];
}
