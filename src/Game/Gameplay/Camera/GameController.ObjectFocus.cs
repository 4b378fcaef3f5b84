/*
 * Centres an object by moving the background against it, in two stages. FocusObject slides the
 * background over cameraMoveTime; when that ends, BeginToFollow records where both stand, and
 * FollowFocusedObject then places the background from those two starts on each call. Once the
 * duration is over or the object is gone, the background returns to the origin.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Keeps any object of the stage in the middle, wherever it goes. Meanwhile no character gets there.</summary>
public partial class GameController
{
    /// <summary>As a duration: until told otherwise.</summary>
    private const float Endless = -1;

    internal bool isFocusingObject;
    internal bool isFollowingObject;
    internal GameObject? focusedObject;

    /// <summary>In seconds; -1 until told otherwise.</summary>
    internal float focusObjectDuration = Endless;
    /// <summary>
    /// Counts only the time of following, not the slide before it.
    /// </summary>
    internal float focusObjectElapsed;
    internal Vector2 followBackgroundStart;
    internal Vector2 followObjectStart;

    public virtual void FocusObject(GameObject one)
    {
        if (!background.Exists())
            return;
        focusedObject = one;
        isFocusingObject = true;
        isFollowingObject = false;
        focusObjectElapsed = 0;
        World.Tweens.Kill(background);
        background
            .Transform.MoveTo(
                background.Transform.Position - one.Transform.Position,
                cameraMoveTime
            )
            .OnComplete(BeginToFollow);
    }

    public void SetTimeCameraFocusObject(float seconds) => focusObjectDuration = seconds;

    /// <summary>One frame of following, after everything has moved.</summary>
    internal void FollowFocusedObject(float frameTime)
    {
        if (!isFocusingObject || !isFollowingObject || !background.Exists())
            return;
        bool isOver = focusObjectDuration != Endless && focusObjectElapsed >= focusObjectDuration;
        if (isOver || !focusedObject.Exists())
        {
            isFocusingObject = isFollowingObject = false;
            // A duration holds for one focus: the next is endless unless it is set again.
            focusObjectDuration = Endless;
            background.Transform.MoveTo(default, cameraMoveTime);
            return;
        }
        focusObjectElapsed += frameTime;
        // The way is local to the background, so its scale must be applied: at scale 2, an object
        // that has gone 3 to the right takes the background 6 to the left.
        var way = focusedObject.Transform.LocalPosition - followObjectStart;
        background.Transform.Position =
            followBackgroundStart - way * background.Transform.LocalScale.X;
    }

    private void BeginToFollow()
    {
        if (!focusedObject.Exists())
            return;
        isFollowingObject = true;
        followBackgroundStart = background!.Transform.Position;
        followObjectStart = focusedObject.Transform.LocalPosition;
    }
}
