using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Chart;

/// <summary>Something that a stage does when something happens in the song.</summary>
public class EventItem
{
    public string name = "";
    public EventItemType eventType;
    public Signal onTrigger = new();

    /// <summary>Seconds to wait before acting.</summary>
    public float delayTime;
}
