using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>Fires once, when a time has passed: of the song, or since the scene was loaded.</summary>
public sealed class TimeMusicTrigger : Component
{
    /// <summary>In seconds.</summary>
    public float timeTrigger;
    public DoTrigger?[] listTrigger = [];

    /// <summary>So many of the list, by chance; all in order when it is below 1.</summary>
    public int numTriggerRandom;

    /// <summary>Lets it follow the time of the scene.</summary>
    public TimeLevelLoadTriggerManager? timeLevelLoadTriggerManager;

    private bool isTriggered;

    public float TimeTrigger => timeTrigger;

    public void CheckAndTrigger(float time)
    {
        if (isTriggered || time <= timeTrigger)
            return;
        isTriggered = true;
        if (numTriggerRandom < 1)
            FireAll();
        else
            FireSome();
    }

    /// <summary>Before its time, it becomes ready to fire again.</summary>
    public void DebugCheckAndTrigger(float time)
    {
        CheckAndTrigger(time);
        if (time < timeTrigger)
            isTriggered = false;
    }

    /// <summary>Lets its moment pass without firing.</summary>
    [Promised]
    public void SkipAll(float time) => isTriggered |= time > timeTrigger;

    protected override void OnEnabled()
    {
        TimeMusicTriggerManager.instance?.AddObject(this);
        timeLevelLoadTriggerManager.OrNone()?.AddObject(this);
    }

    protected override void OnDisabled()
    {
        TimeMusicTriggerManager.instance?.RemoveObject(this);
        timeLevelLoadTriggerManager.OrNone()?.RemoveObject(this);
    }

    private void FireAll()
    {
        var time = timeTrigger.ToString(CultureInfo.InvariantCulture);
        DebugLog.Log($"TimeMusicTrigger Trigger :  - time : {time} name : {GameObject.Name}");
        listTrigger.TriggerAll();
    }

    private void FireSome()
    {
        numTriggerRandom = Math.Min(numTriggerRandom, listTrigger.Length);
        foreach (var trigger in ListShuffleUtils.TakeRandom(listTrigger, numTriggerRandom))
            trigger?.Trigger();
    }
}
