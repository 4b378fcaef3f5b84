using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Stage;

/// <summary>The entrance of a piece of the interface. It runs while the game is paused, too.</summary>
public sealed class ShowAnimation : Appearing, IClipTarget
{
    private static readonly ClipCalls<ShowAnimation> Calls = new ClipCalls<ShowAnimation>().On(
        nameof(HideAnimation),
        static one => one.HideAnimation()
    );

    /// <summary>Seconds before the entrance.</summary>
    public float delayTime;

    private Rectangle? rectTransform;

    ClipCalls IClipTarget.ClipCalls => Calls;

    /// <summary>Where it is once it is there.</summary>
    public Vector2 DefaultPosition
    {
        get => restPosition;
        set => restPosition = value;
    }

    protected override Vector2 Place
    {
        get => rectTransform!.AnchoredPosition;
        set => rectTransform!.AnchoredPosition = value;
    }

    public void HideAnimation()
    {
        if (rectTransform != null)
            Run(Leave().Unscaled());
    }

    protected override void OnWake()
    {
        rectTransform = Get<Rectangle>();
        if (rectTransform != null)
            base.OnWake();
    }

    protected override void OnEnabled()
    {
        if (rectTransform != null)
            Run(Enter().Delay(delayTime).Unscaled());
    }

    protected override void OnDisabled()
    {
        if (rectTransform != null)
            base.OnDisabled();
    }

    protected override Tween MoveTo(Vector2 place) => rectTransform!.MoveTo(place, timeAnim);

    protected override Tween Enter() =>
        showAnimType == ShowAnimType.FADE && Get<Image>() is { } picture
            ? picture.FadeTo(1, timeAnim)
            : base.Enter();

    protected override Tween Leave() =>
        showAnimType == ShowAnimType.FADE && Get<Image>() is { } picture
            ? picture.FadeTo(0, timeAnim)
            : base.Leave();

    /// <summary>A picture that fades in is never hidden by this: only what lowered its alpha lets it fade.</summary>
    protected override void TakeHiddenPose()
    {
        base.TakeHiddenPose();
        if (showAnimType == ShowAnimType.FADE && Get<Image>() is { } picture)
            picture.color = picture.color.WithAlpha(1);
    }
}

/// <summary>How something comes into sight.</summary>
public enum ShowAnimType
{
    ZOOM_IN,
    ZOOM_OUT,
    SHAKE,
    MOVE_FROM_BOTTOM,
    MOVE_FROM_TOP,
    MOVE_FROM_LEFT,
    MOVE_FROM_RIGHT,
    FADE,
}
