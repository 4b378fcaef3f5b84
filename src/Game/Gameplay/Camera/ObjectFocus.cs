using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Keeps any object of the stage in the middle, wherever it goes. Meanwhile no character gets there.</summary>
internal sealed class ObjectFocus(GameController game)
{
    /// <summary>As a duration: until told otherwise.</summary>
    private const float Endless = -1;

    internal bool isFocusingObject;
    private bool isFollowingObject;
    private GameObject? focusedObject;

    /// <summary>In seconds; -1 until told otherwise.</summary>
    internal float focusObjectDuration = Endless;
    private float focusObjectElapsed;
    private Vector2 followBackgroundStart;
    private Vector2 followObjectStart;

    public void FocusObject(GameObject one)
    {
        if (!game.background.Exists())
            return;
        focusedObject = one;
        isFocusingObject = true;
        isFollowingObject = false;
        focusObjectElapsed = 0;
        game.World.Tweens.Kill(game.background);
        game.background.Transform.MoveTo(
                game.background.Transform.Position - one.Transform.Position,
                game.StageFocus.cameraMoveTime
            )
            .OnComplete(BeginToFollow);
    }

    /// <summary>One frame of following, after everything has moved.</summary>
    public void FollowFocusedObject(float frameTime)
    {
        if (!isFocusingObject || !isFollowingObject || !game.background.Exists())
            return;
        bool isOver = focusObjectDuration != Endless && focusObjectElapsed >= focusObjectDuration;
        if (isOver || !focusedObject.Exists())
        {
            isFocusingObject = isFollowingObject = false;
            focusObjectDuration = Endless;
            game.background.Transform.MoveTo(default, game.StageFocus.cameraMoveTime);
            return;
        }
        focusObjectElapsed += frameTime;
        var way = focusedObject.Transform.LocalPosition - followObjectStart;
        game.background.Transform.Position =
            followBackgroundStart - way * game.background.Transform.LocalScale.X;
    }

    private void BeginToFollow()
    {
        if (!focusedObject.Exists())
            return;
        isFollowingObject = true;
        followBackgroundStart = game.background!.Transform.Position;
        followObjectStart = focusedObject.Transform.LocalPosition;
    }
}
