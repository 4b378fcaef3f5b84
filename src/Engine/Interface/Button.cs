using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>Does something when it is pressed and released.</summary>
public sealed class Button : Control
{
    [Setting]
    public Signal Clicked { get; private set; } = new();

    /// <summary>As if the player had pressed it. Nothing happens while it is not usable or switched off.</summary>
    public void Press()
    {
        if (IsUsable && IsRunning)
            Clicked.Raise();
    }
}
