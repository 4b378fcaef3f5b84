using Lanternfall.Engine.Animation;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>How targets move that are mere flipbooks, in tap areas without a controller.</summary>
internal static class LaneFlipbooks
{
    private const float Dip = 0.18f;
    private const float DipTime = 0.1f;

    /// <param name="way">-1 to dip downwards, 1 upwards.</param>
    public static void Tap(this ImageAnimate target, int way)
    {
        target.isLoop = false;
        target.Play();
        target.MoveTo(way * Dip).OnComplete(() => target.MoveTo(0));
    }

    public static void PressInVain(this ImageAnimate target)
    {
        target.isLoop = false;
        target.Play("press");
    }

    /// <inheritdoc cref="Tap"/>
    public static void Hold(this ImageAnimate target, int way)
    {
        target.isLoop = true;
        target.Play();
        target.MoveTo(way * Dip);
    }

    public static void LetGo(this ImageAnimate target)
    {
        target.Stop();
        target.MoveTo(0);
    }

    private static Tween MoveTo(this ImageAnimate target, float y) =>
        target.Transform.LocalMoveYTo(y, DipTime);
}
