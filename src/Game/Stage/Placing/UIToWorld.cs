/*
 * Works out where an interface element appears on the screen, through the canvas that it belongs
 * to, and puts a world object at the spot that the camera shows there, whenever a clip or other
 * code calls UpdatePosition.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Puts a part of the stage where the screen shows a part of the interface.</summary>
public sealed class UIToWorld : Component, IClipTarget
{
    private static readonly ClipCalls<UIToWorld> Calls = new ClipCalls<UIToWorld>().On(
        nameof(UpdatePosition),
        static one => one.UpdatePosition()
    );

    public Rectangle? uiElement;

    /// <summary>Shows the stage.</summary>
    public Camera? targetCamera;
    public GameObject? worldObject;

    ClipCalls IClipTarget.ClipCalls => Calls;

    public void UpdatePosition()
    {
        if (uiElement == null || targetCamera == null || worldObject == null)
            return;
        // Both corners are one point, so Center gives the element's position on the screen,
        // whatever its size.
        var place = new Bounds(uiElement.Transform.Position, uiElement.Transform.Position);
        var screen = Canvas.Of(uiElement.GameObject).WorldToScreen(place).Center;
        // Set once a call: if the camera or the element moves later, the object stays until the
        // next call.
        worldObject.Transform.Position = targetCamera.ScreenToWorld(screen);
    }
}
