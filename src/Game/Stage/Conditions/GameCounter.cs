using System.Globalization;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>What a count sets off while it lies in a range, both ends included.</summary>
public sealed class GameCounterEvent
{
    public float countMin;
    public float countMax;
    public DoTrigger? trigger;

    public bool Matches(float count) => countMin <= count && count <= countMax;
}

/// <summary>Counts something by name, from one run to the next if that is wanted.</summary>
public sealed class GameCounter : Component, IClipTarget
{
    private static readonly ClipCalls<GameCounter> Calls = new ClipCalls<GameCounter>()
        .OnNumber(nameof(SetCount), static (one, value) => one.SetCount(value))
        .OnNumber(nameof(Count), static (one, amount) => one.Count(amount));

    /// <summary>Counters of the same name share what they store.</summary>
    public string counterID = "";
    public Label? counterText;
    public Image? progressBar;
    public float minCount;
    public float maxCount;
    public float currentCount;
    public string prefixCounterText = "";
    public string afterFixCounterText = "";

    /// <summary>Added to what is shown.</summary>
    public float offsetCountDisplay;

    /// <summary>The first one that matches is set off.</summary>
    public List<GameCounterEvent> listEvents = [];
    public bool isSaveCount;
    public bool isCallEventOnStart;

    ClipCalls IClipTarget.ClipCalls => Calls;

    private string Key => RememberedName.Of(nameof(GameCounter), counterID);

    /// <summary>Sets nothing off.</summary>
    public void SetCount(float value)
    {
        currentCount =
            value < minCount ? minCount
            : value > maxCount ? maxCount
            : value;
        if (isSaveCount)
            World.Preferences.SetFloat(Key, currentCount);
        counterText?.Text =
            prefixCounterText
            + (currentCount + offsetCountDisplay).ToString(CultureInfo.InvariantCulture)
            + afterFixCounterText;
        progressBar?.GameObject.SetActive(maxCount > minCount);
        if (maxCount > minCount)
            progressBar?.fillAmount = (currentCount - minCount) / (maxCount - minCount);
    }

    /// <summary>What lies beyond the range sets off events there, though it is not counted.</summary>
    public void Count(float amount)
    {
        float sum = currentCount + amount;
        SetCount(sum);
        SetOff(sum);
    }

    protected override void OnFirstFrame()
    {
        progressBar?.fillAmount = 0;
        if (isSaveCount)
            SetCount(World.Preferences.GetFloat(Key, currentCount));
        if (isCallEventOnStart)
            SetOff(currentCount);
    }

    private void SetOff(float count) =>
        listEvents.Find(one => one.Matches(count))?.trigger?.Trigger();
}
