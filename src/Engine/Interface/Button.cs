using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>Does something when it is tapped.</summary>
public sealed class Button : Control
{
    [Setting]
    public Signal Clicked { get; private set; } = new();

    /// <summary>As if the player had tapped it. Nothing happens while it does not answer.</summary>
    public void Press()
    {
        if (IsAnswering)
            Click();
    }

    protected override void OnReleased(Press press, bool isTap)
    {
        if (isTap && press.IsOn(Rectangle))
            Click();
    }

    private void Click()
    {
        World.Presses.Note(this);
        Clicked.Raise();
    }
}
