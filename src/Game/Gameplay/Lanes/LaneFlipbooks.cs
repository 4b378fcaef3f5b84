using Lanternfall.Engine.Animation;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// How targets move that are mere flipbooks, one a lane, in tap areas without a controller. A lane without one stays still.
/// </summary>
internal static class LaneFlipbooks
{
    private const float Dip = 0.18f;
    private const float DipTime = 0.1f;

    /// <param name="way">-1 to dip downwards, 1 upwards.</param>
    public static void Tap(this ImageAnimate[] targets, int lane, int way)
    {
        if (Start(targets, lane, isLooping: false) is not { } target)
            return;
        target.Play();
        MoveTo(target, way * Dip).OnComplete(() => MoveTo(target, 0));
    }

    public static void PressInVain(this ImageAnimate[] targets, int lane) =>
        Start(targets, lane, isLooping: false)?.Play("press");

    /// <inheritdoc cref="Tap"/>
    public static void Hold(this ImageAnimate[] targets, int lane, int way)
    {
        if (Start(targets, lane, isLooping: true) is not { } target)
            return;
        target.Play();
        MoveTo(target, way * Dip);
    }

    public static void LetGo(this ImageAnimate[] targets, int lane)
    {
        if (targets.ElementAtOrDefault(lane) is not { } target)
            return;
        target.Stop();
        MoveTo(target, 0);
    }

    private static ImageAnimate? Start(ImageAnimate[] targets, int lane, bool isLooping)
    {
        var target = targets.ElementAtOrDefault(lane);
        target?.isLoop = isLooping;
        return target;
    }

    private static Tween MoveTo(ImageAnimate target, float y) =>
        target.Transform.LocalMoveYTo(y, DipTime);
}
