using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Stage;

/// <summary>Something that makes an entrance whenever it is switched on.</summary>
public abstract class Appearing : Component
{
    private const float ShakeDegrees = 10;
    private const float ShakeRandomness = 45;

    public ShowAnimType showAnimType = ShowAnimType.ZOOM_OUT;

    /// <summary>In seconds.</summary>
    public float timeAnim = 0.5f;

    /// <summary>Times its size, before it zooms in.</summary>
    public float maxZoom = 5;

    /// <summary>Times its size, before it zooms out.</summary>
    public float minZoom;

    /// <summary>How far to the side, and how far above or below, it waits before it moves in.</summary>
    public float maxWidth = 3000;

    /// <inheritdoc cref="maxWidth"/>
    public float maxHeight = 3000;

    /// <summary>Where it is once it is there.</summary>
    protected Vector2 restPosition;
    private Vector2 restScale;
    private Tween running;

    /// <summary>Where it is now.</summary>
    protected abstract Vector2 Place { get; set; }

    protected override void OnWake()
    {
        restScale = Transform.LocalScale;
        restPosition = Place;
        TakeHiddenPose();
    }

    protected override void OnDisabled()
    {
        running.Kill();
        TakeHiddenPose();
    }

    /// <summary>Ends the way that it is on, if any.</summary>
    protected void Run(Tween way)
    {
        running.Kill();
        running = way;
    }

    protected abstract Tween MoveTo(Vector2 place);

    /// <summary>The way there; none for one that does not move.</summary>
    protected virtual Tween Enter() =>
        showAnimType switch
        {
            ShowAnimType.ZOOM_IN or ShowAnimType.ZOOM_OUT => Transform.ScaleTo(restScale, timeAnim),
            ShowAnimType.SHAKE => Transform.ShakeRotation(
                timeAnim,
                ShakeDegrees,
                randomness: ShakeRandomness
            ),
            ShowAnimType.FADE => default,
            _ => MoveTo(Beside(default)),
        };

    /// <summary>The way out; none for one that does not move.</summary>
    protected virtual Tween Leave() =>
        showAnimType switch
        {
            ShowAnimType.ZOOM_IN or ShowAnimType.ZOOM_OUT => Transform.ScaleTo(
                HiddenScale,
                timeAnim
            ),
            ShowAnimType.SHAKE or ShowAnimType.FADE => default,
            _ => MoveTo(Beside(HiddenWay)),
        };

    protected virtual void TakeHiddenPose()
    {
        if (showAnimType is ShowAnimType.ZOOM_IN or ShowAnimType.ZOOM_OUT)
            Transform.LocalScale = HiddenScale;
        else if (HiddenWay != default)
            Place = Beside(HiddenWay);
    }

    private Vector2 HiddenScale =>
        restScale * (showAnimType == ShowAnimType.ZOOM_IN ? maxZoom : minZoom);

    private Vector2 HiddenWay =>
        showAnimType switch
        {
            ShowAnimType.MOVE_FROM_BOTTOM => new Vector2(0, -maxHeight),
            ShowAnimType.MOVE_FROM_TOP => new Vector2(0, maxHeight),
            ShowAnimType.MOVE_FROM_LEFT => new Vector2(-maxWidth, 0),
            ShowAnimType.MOVE_FROM_RIGHT => new Vector2(maxWidth, 0),
            _ => default,
        };

    /// <summary>So far from rest on the way that it takes; on the other axis it stays where it is.</summary>
    private Vector2 Beside(Vector2 way) =>
        HiddenWay.X == 0
            ? Place with
            {
                Y = restPosition.Y + way.Y,
            }
            : Place with
            {
                X = restPosition.X + way.X,
            };
}

/// <summary>The entrance of an object of the stage, in game time.</summary>
public sealed class ShowAnimationTranform : Appearing
{
    protected override Vector2 Place
    {
        get => Transform.LocalPosition;
        set => Transform.LocalPosition = value;
    }

    protected override void OnEnabled() => Run(Enter());

    protected override Tween MoveTo(Vector2 place) => Transform.LocalMoveTo(place, timeAnim);
}
