using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Lets the player pick a week of the story by its name. The first week is not offered.</summary>
public sealed class WeekDropdown : Component
{
    public delegate void WeekChangedHandler(int week);

    public DropDown? dropdown;

    /// <summary>Writes the options, in place of the weeks' names alone.</summary>
    public Func<int, string>? describe;

    /// <summary>In the order of the control.</summary>
    private List<int> weekOptions = [];
    private int currentWeek;
    private int currentWeekIndex;

    /// <summary>Another week was picked.</summary>
    public event WeekChangedHandler? OnValueChangedEvent;

    /// <param name="week">Picked to begin with; the first one when it is not offered.</param>
    public void Show(int week)
    {
        var level = LevelController.ins!;
        int last = level.Songs.LastWeek;
        weekOptions = [.. level.Songs.WeekNumbers.Where(number => number <= last).Skip(1)];
        if (weekOptions.Count == 0)
        {
            DebugLog.LogWarning("No weeks available to show in dropdown");
            weekOptions = [week];
        }
        currentWeekIndex = Math.Max(0, weekOptions.IndexOf(week));
        currentWeek = weekOptions[currentWeekIndex];
        if (dropdown == null)
            return;
        dropdown.Changed.Remove(OnValueChanged);
        dropdown.SetOptions(weekOptions.Select(describe ?? level.Songs.GetSinger));
        dropdown.SetSilently(currentWeekIndex);
        dropdown.Changed.Add(OnValueChanged);
    }

    /// <summary>Notes the week; what the control shows is moved by the steps and by the player alone.</summary>
    public void SetWeek(int week)
    {
        DebugLog.Log($"SET WEEK: {week}, {currentWeekIndex}, {dropdown?.Value}");
        if (dropdown == null)
        {
            DebugLog.LogWarning("Cannot set week: dropdown is null");
            return;
        }
        currentWeek = week;
        dropdown.Value = currentWeekIndex;
    }

    /// <summary>The week that the control shows; 0 before there are any.</summary>
    public int GetCurrentWeek()
    {
        if (weekOptions.Count == 0)
            DebugLog.LogWarning("Cannot get current week: options list is empty");
        else if (dropdown == null)
            DebugLog.LogWarning("Cannot get current week: dropdown is null");
        else if (dropdown.Value >= 0 && dropdown.Value < weekOptions.Count)
            return weekOptions[dropdown.Value];
        else
            DebugLog.LogWarning("Cannot get current week: dropdown value is out of range");
        return weekOptions.FirstOrDefault();
    }

    [Promised]
    public int GetCurrentWeekIndex() => currentWeekIndex;

    /// <summary>Stays at the ends.</summary>
    public void PreviousWeek() => StepBy(-1, "previous");

    /// <inheritdoc cref="PreviousWeek"/>
    public void NextWeek() => StepBy(1, "next");

    public void OnValueChanged(int place)
    {
        if (place < 0 || place >= weekOptions.Count)
        {
            DebugLog.LogWarning(
                "Cannot change value: options list is empty or index is out of range"
            );
            return;
        }
        DebugLog.Log($"ON VALUE CHANGED: {place}, {weekOptions[place]}");
        (currentWeek, currentWeekIndex) = (weekOptions[place], place);
        OnValueChangedEvent?.Invoke(currentWeek);
    }

    private void StepBy(int step, string direction)
    {
        if (weekOptions.Count == 0)
        {
            DebugLog.LogWarning($"Cannot navigate to {direction} week: options list is empty");
            return;
        }
        currentWeekIndex = Math.Clamp(currentWeekIndex + step, 0, weekOptions.Count - 1);
        DebugLog.Log(
            $"{direction.ToUpperInvariant()} WEEK: {currentWeekIndex}, {weekOptions.Count}"
        );
        SetWeek(weekOptions[currentWeekIndex]);
    }
}
