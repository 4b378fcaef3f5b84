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
        if (heldLanes[LeftLane] == heldLanes[RightLane])
            return;
        float way = (heldLanes[RightLane] ? Push : -Push) * Clock.FrameTime;
        sideOffset = Math.Clamp(sideOffset + way, -Reach, Reach);
        isDragging = false;
        HasSteered = true;
    }

    private void Press(int lane) => heldLanes[lane] = true;

    private void Release(int lane) => heldLanes[lane] = false;
}
