using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Shooting;

/// <summary>Which notes the light hits.</summary>
public partial class ShottingGameController
{
    /// <summary>How much further than the sight a shot reaches at the usual speed. It grows with the speed, up to a point.</summary>
    private const float Tolerance = 0.3f;
    private const float WidestTolerance = 1;

    /// <summary>How early the light is where the next note will come, in seconds, when it finds its way itself.</summary>
    private const float Foresight = 0.12f;

    /// <summary>Notes that the light is on before they are due.</summary>
    private List<BoxBase> awaited = [];
    private List<BoxBase> awaitedBefore = [];
    private bool isShooting;

    /// <summary>The player points with the mouse.</summary>
    internal bool IsAimedByMouse { get; private set; }

    /// <summary>Where the mouse was in the last frame.</summary>
    private Vector2? pointer;

    /// <summary>A note was hit, whoever did it.</summary>
    public override void OnTouchedBox(BoxBase? box)
    {
        base.OnTouchedBox(box);
        if (box is not { isOpponent: false } || !currentGun.Exists())
            return;
        if (box.IsLongNote())
            currentGun.PlayShotEffLoop();
        else
            currentGun.PlayShotEff();
    }

    /// <summary>The light shines as long as anything is pressed.</summary>
    public override void HandleTouch()
    {
        if (IsSelfPlaying || !currentGun.Exists())
            return;
        bool wasShooting = isShooting;
        isShooting = false;
        double end = Clock.RealTime;
        int? heldLane = null;
        bool isLaneLeft = false;
        foreach (var press in Fingers.Look())
        {
            if (press.Phase == TouchPhase.Began)
                Begin(press);
            isShooting |= press.IsDown;
            if (press.IsDown)
                heldLane = press.Lane ?? heldLane;
            else
                (end, isLaneLeft) = (press.Time, isLaneLeft || press.Lane != null);
        }
        if (isLaneLeft && heldLane is { } other)
            AimAt(other);
        if (isShooting)
            UpdateShooting();
        else if (wasShooting)
            using (Moment.At(end))
                ReleaseShooting();
    }

    /// <summary>A finger can be put down anywhere.</summary>
    public override Vector2? FindTouchedPoint(Vector2 touch) => mainCamera.ScreenToWorld(touch);

    /// <summary>A press of a lane swings the light there. Of two that are pressed together, both hit.</summary>
    private void Begin(in LanePress press)
    {
        using var then = Moment.At(press.Time);
        if (press.Lane is { } lane)
        {
            ShootAwaited();
            AimAt(lane);
        }
        UpdateShooting();
    }

    /// <summary>
    /// Whatever the light is on is hit as soon as it is due, so that shots are heard in time with the music. It may pass over
    /// notes that come later.
    /// </summary>
    private void UpdateShooting()
    {
        LuckyItemManager.ins?.HandleTouch(currentGun!.Aim, isRising: false);
        (awaited, awaitedBefore) = (awaitedBefore, awaited);
        awaited.Clear();
        foreach (var box in notes)
            if (!IsSightOnBox(box) && !IsSightNearBox(box))
                HandleTouchEndOnNote(box, 0);
            else if (!box.isTouched && box.boxPosition.Y > TapAreas.Falling.Position.Y)
                awaited.Add(box);
            else if (awaitedBefore.Contains(box))
                using (Moment.AtLine(box))
                    Shoot(box);
            else
                Shoot(box);
    }

    /// <summary>Who lets go before a note is due has hit it early.</summary>
    private void ShootAwaited()
    {
        foreach (var box in awaited)
            Shoot(box);
        awaited.Clear();
    }

    /// <summary>A light that shines at the side of the stage answers for no lane.</summary>
    public override void PlayTouchAnim(int lane, bool isSecond) { }

    public override void StartLoopTouchAnim(int lane, bool isSecond) { }

    public override void StopLoopTouchAnime(int lane, bool isSecond) { }

    /// <summary>A mouse points before it is pressed: the sight waits there. Keys lead it until the mouse moves again.</summary>
    private void FollowMouse(GunController gun)
    {
        var place = World.Input.Mouse.Position;
        bool hasMoved = place != pointer;
        pointer = place;
        if (!hasMoved || place is not { } there || World.Input.Touches is not [])
            return;
        if (base.FindTouchedPoint(there) is not { } aim)
            return;
        IsAimedByMouse = true;
        gun.AimAt(aim.X);
    }

    private void AimAt(int lane) => currentGun!.AimAt(defaulBoxPos[lane].Position.X);

    private void ReleaseShooting()
    {
        ShootAwaited();
        foreach (var box in notes)
            HandleTouchEndOnNote(box, 0);
    }

    private void Shoot(BoxBase box)
    {
        if (!box.isTouched)
            HandleTouchOnNote(box, 0, default, default);
        else if (box.IsLongNote())
            HandleLongTouchedOnNote(box, 0, default);
    }

    private bool IsSightOnBox(BoxBase box) =>
        IsInReach(box, BoxFinder.HalfBoxWidth, BoxBase.HalfSize);

    private bool IsSightNearBox(BoxBase box)
    {
        float more = Math.Clamp(Travel.SpeedRate * Tolerance, 0, WidestTolerance);
        return IsInReach(box, BoxFinder.HalfBoxWidth + more, more);
    }

    /// <param name="below">Also above, for a note that is not longer.</param>
    private bool IsInReach(BoxBase box, float aside, float below)
    {
        var way = currentGun!.Aim - box.boxPosition;
        return Math.Abs(way.X) <= aside && -below <= way.Y && way.Y <= Math.Max(below, box.sizeY);
    }

    private void AimByItself(GunController gun)
    {
        var next = notes.Find(IsHeld) ?? notes.FindAll(IsToCome).MinBy(box => box.boxPosition.Y);
        if (next == null)
            return;
        float left = (next.boxPosition.Y - TapAreas.Falling.Position.Y) / Travel.Speed - Foresight;
        float share = Math.Clamp(Clock.FrameTime / Math.Max(left, Clock.FrameTime), 0, 1);
        gun.AimAt(float.Lerp(gun.Aim.X, next.boxPosition.X, share));
    }

    private static bool IsToCome(BoxBase box) => !box.isTouched && !box.isTriggerMissed;
}
