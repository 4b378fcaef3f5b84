using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Something that happens while a value is in a range.</summary>
public sealed class GameValueChangeEventData
{
    public float min;

    /// <summary>Not in the range any more.</summary>
    public float max;
    public Signal trigger = new();

    public bool Holds(float value) => min <= value && value < max;
}

/// <summary>Lets a stage answer to how well the player does. Of ranges that overlap only the first counts.</summary>
public class GameValueChangeEventHandler : Component
{
    public List<GameValueChangeEventData> listEvents = [];
    protected float currentValue;

    public virtual void OnGameValueChange(float value)
    {
        currentValue = value;
        TriggerEvent();
    }

    /// <summary>Fires the range of the present value, even if it is the same as before.</summary>
    public virtual void TriggerEvent() => RangeOf(currentValue)?.trigger.Raise();

    /// <summary>Fires a range only when the value comes into it from outside.</summary>
    protected void Follow(float value)
    {
        var before = RangeOf(currentValue);
        currentValue = value;
        if (RangeOf(value) is { } now && now != before)
            now.trigger.Raise();
    }

    private GameValueChangeEventData? RangeOf(float value)
    {
        foreach (var range in listEvents)
            if (range.Holds(value))
                return range;
        return null;
    }
}
