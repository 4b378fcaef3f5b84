using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>A key that presses the button on the same object, whenever a finger could press it too.</summary>
public sealed class ButtonKey : Component
{
    public Key key;

    /// <summary>Not for the second press of a double one, which meant to close what lay over it.</summary>
    public bool needsOwnPress;

    internal override void OnJoined() => World.Presses.Keys.Join(this);

    internal override void OnLeft() => World.Presses.Keys.Leave(this);
}
