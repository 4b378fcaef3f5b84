using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Selection;

/// <summary>Lets the player choose one of the events, which are counted from 1.</summary>
internal sealed class EventDropdown : Component
{
    public required DropDown dropdown;

    public event Action<int>? OnValueChangedEvent;

    /// <param name="names">An empty one stands for all events.</param>
    public static EventDropdown Add(GameObject list, string[] names) =>
        list.AddCell(DropDowns.Height, row => Fill(row, names));

    /// <summary>Tells nobody.</summary>
    public void SetEvent(int number) => dropdown.SetSilently(number - 1);

    public int GetCurrentEvent() => dropdown.Value + 1;

    private static EventDropdown Fill(GameObject row, string[] names)
    {
        var options = names.Select(name => name == "" ? "All".Translated() : name);
        var control = row.AddDropDown(Space.Width, options).Across(Anchor.Middle, 0, 0);
        var choice = new EventDropdown { dropdown = control };
        control.Changed.Bind(_ => choice.OnValueChangedEvent?.Invoke(choice.GetCurrentEvent()));
        return row.Add(choice);
    }
}
