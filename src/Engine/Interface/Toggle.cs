using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>A check box or a switch. While it is on it shows itself selected.</summary>
public sealed class Toggle() : ValueControl<bool>(false)
{
    /// <summary>Seen only while it is on.</summary>
    public GameObject? mark;

    protected override void OnReleased(Press press, bool isTap)
    {
        if (isTap && press.IsOn(Rectangle))
            Value = !Value;
    }

    private protected override void Show()
    {
        IsSelected = Value;
        mark?.SetActive(Value);
    }
}
