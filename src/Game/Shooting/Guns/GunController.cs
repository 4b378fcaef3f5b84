using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Input;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Shooting;

/// <summary>
/// What the player lights notes with. The first finger drags the sight along the line, from wherever it is put down; the gun at
/// the foot of the lanes always points there.
/// </summary>
public sealed class GunController : Component
{
    /// <summary>A finger that goes across the lanes moves the sight so many times as far as it can go.</summary>
    private const float DragRatio = 2;
    private const float FlashSize = 1.35f;
    private const float FlashSeconds = 0.05f;
    private const float RestingLight = 0.4f;
    private const float LightSeconds = 0.08f;

    /// <summary>How far it is pressed together by a shot.</summary>
    private static readonly Vector2 Recoil = new(0.1f, -0.16f);

    /// <summary>Shows where the light falls.</summary>
    public Transform gunSightTrans = null!;

    /// <summary>Turns around its foot.</summary>
    public Transform gunTrans = null!;

    /// <summary>What comes out at a shot.</summary>
    public ParticleEmitter gunShotEff = null!;
    public AudioSource audioSource = null!;

    /// <summary>What it looks like, and its light.</summary>
    public Sprite? gunPicture;

    /// <inheritdoc cref="gunPicture"/>
    public Sprite? beamPicture;

    /// <summary>Carries the gun to the foot of the lanes.</summary>
    public Transform mount = null!;

    /// <summary>The light from the gun through the sight.</summary>
    public SpriteRenderer beam = null!;

    /// <summary>What the lanes have of the screen's width.</summary>
    public float lanesShare = 1;

    private float sightMinX = -3;
    private float sightMaxX = 3;
    private float dragStartX;
    private float sightStartX;

    /// <summary>A long note is held.</summary>
    public bool IsRepeating { get; private set; }

    /// <summary>Where the sight is, in the world.</summary>
    public Vector2 Aim => gunSightTrans.Position;

    public void SetGunPosXConfig(float min, float max) => (sightMinX, sightMaxX) = (min, max);

    /// <summary>Brings the sight to a place at once.</summary>
    public void AimAt(float x)
    {
        var place = gunSightTrans.LocalPosition;
        gunSightTrans.LocalPosition = place with { X = Math.Clamp(x, sightMinX, sightMaxX) };
    }

    /// <summary>Leads the sight to the height of the line.</summary>
    public void MoveLine(float height, float seconds)
    {
        Rest();
        gunSightTrans.MoveYTo(height, seconds).Tagged(gunSightTrans);
    }

    /// <param name="size">Of the gun, in a window that shows more or less than usual.</param>
    public void Stand(float height, float size)
    {
        mount.LocalPosition = new(0, height);
        mount.LocalScale = new(size);
    }

    /// <summary>To be called every frame: the light is full as long as the player shoots.</summary>
    public void Shine(bool isFull)
    {
        float step = Clock.FrameTime / LightSeconds;
        float light = beam.color.Alpha + (isFull ? step : -step);
        beam.color = beam.color.WithAlpha(Math.Clamp(light, RestingLight, 1));
    }

    public void PlayShotEff()
    {
        Shoot();
        Flash();
    }

    /// <summary>Shoots on and on until <see cref="StopShotEffLoop"/>.</summary>
    public void PlayShotEffLoop()
    {
        Shoot();
        IsRepeating = true;
        Flash().Call(Shoot).Loop();
    }

    public void StopShotEffLoop()
    {
        if (!IsRepeating)
            return;
        IsRepeating = false;
        Rest();
    }

    protected override void OnWake()
    {
        gunTrans.GameObject.Get<SpriteRenderer>()!.sprite = gunPicture;
        beam.sprite = beamPicture;
    }

    protected override void OnFrame()
    {
        if (World.Input.Touches is [var finger, ..] && !World.Presses.Holds(finger))
            Follow(finger);
        var way = Aim - gunTrans.Position;
        gunTrans.LocalRotation = MathF.Atan2(-way.X, way.Y) * 180 / MathF.PI;
    }

    private void Follow(Touch finger)
    {
        if (finger.Phase == TouchPhase.Began)
            (dragStartX, sightStartX) = (finger.Position.X, gunSightTrans.LocalPosition.X);
        else if (finger.IsDown)
            MoveSight(finger.Position.X - dragStartX);
    }

    /// <param name="way">Of the finger, in screen points.</param>
    private void MoveSight(float way)
    {
        float across = way / (lanesShare * World.Screen.Size.X);
        AimAt(sightStartX + across * (sightMaxX - sightMinX) * DragRatio);
    }

    private void Shoot()
    {
        gunShotEff.Play();
        if (!SettingController.IsGunSFXOn)
            return;
        audioSource.Stop();
        audioSource.Play();
    }

    private Sequence Flash()
    {
        Rest();
        return World
            .Tweens.Sequence()
            .Append(gunSightTrans.ScaleTo(FlashSize, FlashSeconds))
            .Join(gunTrans.PunchScale(Recoil, 2 * FlashSeconds, 2))
            .Append(gunSightTrans.ScaleTo(1, FlashSeconds))
            .Tagged(gunSightTrans);
    }

    private void Rest()
    {
        World.Tweens.Kill(gunSightTrans);
        gunSightTrans.LocalScale = gunTrans.LocalScale = Vector2.One;
    }
}
