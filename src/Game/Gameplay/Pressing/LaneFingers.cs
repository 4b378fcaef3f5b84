using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Who is on the lanes: the fingers on the screen, the mouse, and for the keys and buttons of each lane one more finger.
/// </summary>
internal sealed class LaneFingers(GameController game)
{
    private const int FirstKey = Touches.Most;

    /// <summary>Two players have keys of their own.</summary>
    private const int Keys = 2 * GameInputManager.Lanes;
    public const int Most = FirstKey + Keys;

    /// <summary>A touch that begins in one of them is meant for something else.</summary>
    internal readonly List<BoxCollider> touchDownBlockers = [];

    /// <summary>The same for touches that end there.</summary>
    internal readonly List<BoxCollider> touchUpBlockers = [];

    private readonly List<LanePress> presses = [];

    /// <summary>What keys did in the frame that is named behind it.</summary>
    private readonly List<LanePress> keyed = [];
    private long keyedIn;

    /// <summary>How many keys and buttons hold a lane. That goes on through a pause.</summary>
    private readonly int[] held = new int[Keys];
    private readonly double[] pressedAt = new double[Keys];

    /// <summary>Everybody who is on the lanes in this frame or has just left them, the first one first.</summary>
    public List<LanePress> Look()
    {
        presses.Clear();
        AddTouches();
        if (!game.AreLanesCovered)
            AddKeys();
        presses.Sort(
            static (one, other) => (one.Time, one.Finger).CompareTo((other.Time, other.Finger))
        );
        return presses;
    }

    /// <summary>A key or a button of a lane went down. The same press may be told twice.</summary>
    /// <param name="isUpper">It belongs to the lanes of the upper one of two players.</param>
    public void PressKey(int lane, bool isUpper, double time)
    {
        int key = KeyOf(lane, isUpper);
        held[key]++;
        if (time != pressedAt[key])
            Note(key, TouchPhase.Began, time);
        pressedAt[key] = time;
    }

    /// <inheritdoc cref="PressKey"/>
    public void ReleaseKey(int lane, bool isUpper, double time)
    {
        int key = KeyOf(lane, isUpper);
        if (held[key] > 0 && --held[key] == 0)
            Note(key, TouchPhase.Ended, time);
    }

    public static void Add(List<BoxCollider> blockers, BoxCollider blocker)
    {
        if (!blockers.Contains(blocker))
            blockers.Add(blocker);
    }

    /// <summary>Whether one of them is at this point.</summary>
    public static bool IsIn(List<BoxCollider> colliders, Vector2 point)
    {
        foreach (var collider in colliders)
        {
            var distance = Vector2.Abs(point - collider.Bounds.Center) * 2;
            if (distance.X < collider.Bounds.Width && distance.Y < collider.Bounds.Height)
                return true;
        }
        return false;
    }

    private static int KeyOf(int lane, bool isUpper) =>
        isUpper ? GameInputManager.Lanes + lane : lane;

    private void Note(int key, TouchPhase phase, double time)
    {
        if (keyedIn != game.Clock.FrameCount)
            keyed.Clear();
        keyedIn = game.Clock.FrameCount;
        keyed.Add(PressOf(key, phase, time));
    }

    private LanePress PressOf(int key, TouchPhase phase, double time)
    {
        var (half, lane) = Math.DivRem(key, GameInputManager.Lanes);
        bool isRising = half > 0 || game.isNoteDownToUp;
        float line = game.GetPerfectAreaPosition(isRising).Y;
        var point = game.GetDefaultBoxPos(isRising, isOpponent: false)[lane].Position with
        {
            Y = line,
        };
        return new(FirstKey + key, phase, lane, point, time);
    }

    private void AddKeys()
    {
        if (keyedIn == game.Clock.FrameCount)
            presses.AddRange(keyed);
        for (int key = 0; key < Keys; key++)
            if (held[key] > 0 && !IsNoted(FirstKey + key))
                presses.Add(PressOf(key, TouchPhase.Stationary, pressedAt[key]));
    }

    private bool IsNoted(int finger)
    {
        foreach (var press in presses)
            if (press.Finger == finger)
                return true;
        return false;
    }

    private void AddTouches()
    {
        var touches = game.World.Input.Touches;
        bool isAnyDown = false;
        for (int i = 0; i < touches.Count; i++)
        {
            var touch = touches[i];
            isAnyDown |= touch.IsDown;
            if (!game.World.Presses.Holds(touch) && FindPoint(touch) is { } point)
                presses.Add(new(touch.FingerId, touch.Phase, null, point, touch.Time));
        }
        if (isAnyDown)
            return;
        touchDownBlockers.Clear();
        touchUpBlockers.Clear();
    }

    private Vector2? FindPoint(Touch touch)
    {
        var seen = game.mainCamera.ScreenToWorld(touch.Position);
        var blockers = touch.IsDown ? touchDownBlockers : touchUpBlockers;
        return IsIn(blockers, seen) ? null : game.FindTouchedPoint(touch.Position);
    }
}
