using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// On the button that most players want next: Enter and Space press it, whenever a finger could press it too. Where several
/// can be pressed, the largest is meant.
/// </summary>
public sealed class MainButton : Component
{
    internal override void OnJoined() => World.Presses.Keys.Join(this);

    internal override void OnLeft() => World.Presses.Keys.Leave(this);
}
