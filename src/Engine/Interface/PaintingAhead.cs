using System.Diagnostics;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Interface;

/// <summary>
/// Paints the artworks and soft letters of what is still switched off, so that nobody waits for them when it opens. Who is
/// quicker than that sees them painted at once, as ever.
/// </summary>
public static class PaintingAhead
{
    /// <summary>What may be taken from a frame.</summary>
    private static readonly TimeSpan MostAFrame = TimeSpan.FromMilliseconds(2);

    /// <summary>A routine that is done with everything on and below an object.</summary>
    public static IEnumerator Of(GameObject root)
    {
        if (!root.World.IsWatched)
            yield break;
        var unseen = root.AllInChildren<Graphic>(includeInactive: true);
        unseen.RemoveAll(one =>
            one.GameObject.IsActive
            || one.GameObject.InParents<Canvas>(includeInactive: true) is not { IsOnScreen: true }
        );
        yield return root.World.Prints.PaintAhead(unseen.OfType<Painting>());
        long start = Stopwatch.GetTimestamp();
        foreach (var label in unseen.OfType<Label>())
        {
            if (label.IsDestroyed)
                continue;
            label.PaintAhead();
            if (Stopwatch.GetElapsedTime(start) < MostAFrame)
                continue;
            yield return Wait.NextFrame;
            start = Stopwatch.GetTimestamp();
        }
        // What comes next may take its own share of a frame.
        if (unseen.Count > 0)
            yield return Wait.NextFrame;
    }
}
