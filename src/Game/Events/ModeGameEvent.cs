/*
 * An event with a fixed type, whose host is looked up by its id.
 */
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Events;

public sealed class ModeGameEvent(RawEvent raw) : GameEvent(raw)
{
    public override string Type => ModeEvent;

    /// <summary>Who invites to it.</summary>
    public string Host => WeekArt.AnyHost(EventId);
}
