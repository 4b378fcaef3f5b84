using Lanternfall.Engine.Input;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.TilesHop;

/// <summary>The ball follows a finger to the sides, wherever on the water it was put down.</summary>
public sealed partial class Player
{
    /// <summary>The part of the way to the finger that is left after a frame of 1/60 s.</summary>
    private const float Left = 0.6f;
    private const float FramesASecond = 60;

    /// <summary>From the eye, along the way to where a finger points.</summary>
    private const float FarthestWater = 100;

    private bool isDragging;

    /// <summary>Where on the water the finger would have the ball in the middle.</summary>
    private float dragStart;

    /// <summary>The player has found out how.</summary>
    internal bool HasSteered { get; private set; }

    private void Steer()
    {
        if (GameController.IsSelfPlaying)
        {
            FollowPlatforms();
            return;
        }
        if (World.Input.Touches is [var touch, ..] && FindWaterUnder(touch) is { } finger)
            Follow(touch, finger);
        FollowKeys();
    }

    private void Follow(Touch touch, float finger)
    {
        if (touch.Phase == TouchPhase.Began && !World.Presses.Holds(touch))
            (isDragging, dragStart) = (true, finger - sideOffset / sensitivity);
        isDragging &= touch.IsDown;
        if (!isDragging)
            return;
        HasSteered |= touch.Phase == TouchPhase.Moved;
        float left = MathF.Pow(Left, Clock.FrameTime * FramesASecond);
        float wanted = sensitivity * (finger - dragStart);
        sideOffset = Math.Clamp(wanted + (sideOffset - wanted) * left, -Reach, Reach);
    }

    private float? FindWaterUnder(Touch touch)
    {
        var ray = HopView.Of(World.Renderer.ScreenSize, Along).RayThrough(touch.Position);
        return gameController.room.Cast(ray, FarthestWater, groundLayer)?.X;
    }

    private void FollowPlatforms()
    {
        if (previous == null || target == null)
            return;
        float eased = Progress * Progress * (3 - 2 * Progress);
        float from = previous.Transform.Position.X;
        sideOffset = from + (target.Transform.Position.X - from) * eased;
    }
}
