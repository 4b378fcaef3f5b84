using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Which note a finger means.</summary>
public partial class GameController
{
    private const int MAX_FINGER_ID = 19;

    /// <summary>The notes that were under a finger in the last frame.</summary>
    internal List<GameObject> heldBoxObjects = [];

    /// <summary>The lane that each finger pressed last; -1 for none.</summary>
    internal readonly int[] fingerLanes = [.. Enumerable.Repeat(-1, MAX_FINGER_ID + 1)];

    /// <summary>A touch that begins in one of them is meant for something else.</summary>
    internal readonly List<BoxCollider> touchDownBlockers = [];

    /// <summary>The same for touches that end there.</summary>
    internal readonly List<BoxCollider> touchUpBlockers = [];

    /// <summary>All fingers, once a frame.</summary>
    public virtual void HandleTouch() { }

    /// <summary>A press that hit no note.</summary>
    /// <param name="touched">What other fingers hit in this frame.</param>
    public virtual void HandleTouch(Vector2 point, List<GameObject> touched, bool isSlide) { }

    /// <summary>The notes that a touch may mean, the best one first.</summary>
    /// <param name="isHolding">Only notes that can be held.</param>
    /// <param name="isStrict">Only notes right under the finger that were not touched yet.</param>
    public virtual List<BoxBase> GetBoxTouched(Vector2 point, bool isHolding, bool isStrict) => [];

    public virtual bool IsTouchOnBox(
        Vector2 point,
        BoxBase box,
        bool allowTouched,
        bool isStrict
    ) => false;

    public virtual bool IsTouchNearBox(
        Vector2 point,
        BoxBase box,
        bool allowTouched,
        bool isStrict
    ) => false;

    public virtual Vector2 SnapToPerfectLine(Vector2 point) => point;

    /// <summary>-1 for none.</summary>
    public virtual int GetLanePress(float x, int finger) => -1;

    public virtual bool IsPressLine(float x, float y) => y <= 0;

    public virtual bool IsPointInColliders(List<BoxCollider> colliders, Vector2 point) => false;

    /// <summary>Whether fingers may slide from lane to lane.</summary>
    public virtual bool IsMultiTouchEnabled() => true;

    public virtual bool HasPlayerBoxInTouchZone() => false;

    public void PushObjectPreventTouchDown(BoxCollider blocker) { }

    public void PushObjectPreventTouchUp(BoxCollider blocker) { }

    public void RemoveObjectPreventTouchDown(BoxCollider blocker) { }

    public void RemoveObjectPreventTouchUp(BoxCollider blocker) { }
}
