using System.Diagnostics;
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>
/// Has what is new behind a closed curtain drawn bit by bit. The first time takes many times as long as all others: letters are
/// painted, pictures go to the card, and software that stands in for one compiles how it draws them.
/// </summary>
internal sealed class Rehearsal
{
    /// <summary>What all newcomers together may take from a frame. One always has its turn.</summary>
    private static readonly TimeSpan MostAFrame = TimeSpan.FromMilliseconds(8);

    private Drawable? curtain;
    private TimeSpan spent;
    private long begun;
    private bool isHolding;
    private bool wasHolding;

    /// <summary>Some still wait for their turn. Where a camera's picture is only copied for a frame, it can't tell.</summary>
    public bool GoesOn => isHolding || wasHolding;

    /// <param name="closed">Hides all that comes before it. None where everything is seen.</param>
    public void Begin(Drawable? closed)
    {
        curtain = closed;
        spent = default;
        (wasHolding, isHolding) = (isHolding, false);
    }

    public void End() => curtain = null;

    /// <summary>To be asked before something is drawn.</summary>
    public bool HoldsBack(Drawable drawable)
    {
        if (!IsNew(drawable))
            return false;
        begun = Stopwatch.GetTimestamp();
        bool isHeld = spent >= MostAFrame;
        isHolding |= isHeld;
        return isHeld;
    }

    /// <summary>To be told when it was drawn.</summary>
    public void Note(Drawable drawable, Painter painter, SKCanvas canvas)
    {
        if (IsNew(drawable))
        {
            painter.Flush();
            (canvas.Context as GRContext)?.Flush();
            spent += Stopwatch.GetElapsedTime(begun);
        }
        drawable.WasDrawn = true;
    }

    private bool IsNew(Drawable drawable) =>
        curtain != null && !drawable.WasDrawn && drawable.PlaceInList < curtain.PlaceInList;
}
