namespace Lanternfall.Engine.Drawing;

/// <summary>
/// On a component: the object and all below it are no part of the world but lie on the screen, over what the cameras see.
/// Their world points are screen points: pixels from the lower left corner.
/// </summary>
public interface IScreenSpace
{
    bool IsOnScreen { get; }
}
