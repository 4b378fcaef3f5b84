using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Brings whoever sings to the middle of the screen.</summary>
public partial class GameController
{
    private const float DEFAULT_TIME_CAM_FOCUS_ANIMATION = 0.5f;

    /// <summary>Seconds that a move of the stage takes.</summary>
    internal float cameraMoveTime = DEFAULT_TIME_CAM_FOCUS_ANIMATION;
    internal Character? focusedCharacter;
    internal float timeSinceFocusChange;

    /// <summary>Seconds after which the other side gets its turn.</summary>
    internal float focusChangeInterval;
    internal bool isFocusLocked;
    internal bool isStartFocusLocked;

    /// <summary>On the clock of the scene.</summary>
    internal float lastNoteFocusTime;
    internal bool isFocusOnOpponent = true;
    internal bool isFocusingObject;
    internal bool isFollowingObject;
    internal GameObject? focusedObject;

    /// <summary>In seconds; -1 until told otherwise.</summary>
    internal float focusObjectDuration = -1;
    internal float focusObjectElapsed;
    internal Vector2 followBackgroundStart;
    internal Vector2 followObjectStart;

    /// <summary>None brings the stage back to the middle.</summary>
    public virtual void FocusCharacter(Character? character) { }

    public virtual void FocusObject(GameObject one) { }

    /// <summary>A note has reached the hit line: whoever sings it may get the focus.</summary>
    public virtual void CheckFocusCharacterChange(BoxBase box) { }

    public void LockFocusCharacter() { }

    public void UnlockFocusCharacter() { }
}
