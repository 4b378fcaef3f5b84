using Lanternfall.Game.Notes;

namespace Lanternfall.Game.TilesHop;

/// <summary>The keys and buttons of the outer lanes push the ball to their side.</summary>
public sealed partial class Player
{
    private const int LeftLane = 0;
    private const int RightLane = GameInputManager.Lanes - 1;

    /// <summary>Units a second.</summary>
    private const float Push = 14;

    private readonly bool[] heldLanes = new bool[GameInputManager.Lanes];

    /// <summary>When each lane was pressed or let go last, exactly, on the clock's real time.</summary>
    private readonly double[] changedAt = new double[GameInputManager.Lanes];

    protected override void OnEnabled()
    {
        GameInputManager.Instance.OnLanePressed += Press;
        GameInputManager.Instance.OnLaneReleased += Release;
    }

    protected override void OnDisabled()
    {
        GameInputManager.Instance.OnLanePressed -= Press;
        GameInputManager.Instance.OnLaneReleased -= Release;
    }

    private void FollowKeys()
    {
        float way = Push * (HeldShare(RightLane) - HeldShare(LeftLane)) * Clock.FrameTime;
        if (way == 0)
            return;
        sideOffset = Math.Clamp(sideOffset + way, -Reach, Reach);
        isDragging = false;
        HasSteered = true;
    }

    /// <summary>The part of the time since the last frame for which a lane was held.</summary>
    private float HeldShare(int lane)
    {
        double sinceChange = (Clock.RealTime - changedAt[lane]) / Clock.UnscaledFrameTime;
        float share = (float)Math.Clamp(sinceChange, 0, 1);
        return heldLanes[lane] ? share : 1 - share;
    }

    private void Press(int lane) => Change(lane, isHeld: true);

    private void Release(int lane) => Change(lane, isHeld: false);

    private void Change(int lane, bool isHeld)
    {
        heldLanes[lane] = isHeld;
        changedAt[lane] = GameInputManager.Instance.ToldTime;
    }
}
