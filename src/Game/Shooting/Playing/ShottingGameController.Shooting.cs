using Lanternfall.Engine.Scenes;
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
    private readonly List<BoxBase> awaited = [];
    private SightKeys? keys;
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

    public override void HandleTouch()
    {
        if (IsSelfPlaying || !currentGun.Exists())
            return;
        bool wasShooting = isShooting;
        isShooting = IsFingerDown || keys?.AreHeld == true;
        if (isShooting)
            UpdateShooting();
        else if (wasShooting)
            ReleaseShooting();
    }

    /// <summary>
    /// Whatever the light is on is hit as soon as it is due, so that shots are heard in time with the music. It may pass over
    /// notes that come later.
    /// </summary>
    internal void UpdateShooting()
    {
        LuckyItemManager.ins?.HandleTouch(currentGun!.Aim, isRising: false);
        awaited.Clear();
        foreach (var box in notes)
            if (!IsSightOnBox(box) && !IsSightNearBox(box))
                HandleTouchEndOnNote(box, 0);
            else if (!box.isTouched && box.boxPosition.Y > TapAreas.Falling.Position.Y)
                awaited.Add(box);
            else
                Shoot(box);
    }

    /// <summary>Who lets go before a note is due has hit it early.</summary>
    internal void ShootAwaited()
    {
        foreach (var box in awaited)
            Shoot(box);
        awaited.Clear();
    }

    /// <summary>A light that shines at the side of the stage answers for no lane.</summary>
    public override void PlayTouchAnim(int lane, bool isSecond) { }

    public override void StartLoopTouchAnim(int lane, bool isSecond) { }

    public override void StopLoopTouchAnime(int lane, bool isSecond) { }

    protected override void ListenToKeys() => keys = GameObject.Add(new SightKeys(this));

    private bool IsFingerDown =>
        World.Input.Touches is [{ IsDown: true } finger, ..] && !World.Presses.Holds(finger);

    /// <summary>A mouse points before it is pressed: the sight waits there. Keys lead it until the mouse moves again.</summary>
    private void FollowMouse(GunController gun)
    {
        var place = World.Input.Mouse.Position;
        bool hasMoved = place != pointer;
        pointer = place;
        if (!hasMoved || place is not { } there || World.Input.Touches is not [])
            return;
        if (FindTouchedPoint(there) is not { } aim)
            return;
        IsAimedByMouse = true;
        gun.AimAt(aim.X);
    }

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

    private bool IsSightOnBox(BoxBase box) => IsInReach(box, HalfBoxWidth, HalfBox);

    private bool IsSightNearBox(BoxBase box)
    {
        float more = Math.Clamp(boxSpeed * Tolerance / defaultBoxSpeed, 0, WidestTolerance);
        return IsInReach(box, HalfBoxWidth + more, more);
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
        float left = (next.boxPosition.Y - TapAreas.Falling.Position.Y) / boxSpeed - Foresight;
        float share = Math.Clamp(Clock.FrameTime / Math.Max(left, Clock.FrameTime), 0, 1);
        gun.AimAt(float.Lerp(gun.Aim.X, next.boxPosition.X, share));
    }

    private static bool IsToCome(BoxBase box) => !box.isTouched && !box.isTriggerMissed;
}
