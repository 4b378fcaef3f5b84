using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Finds the notes that a press may mean, among all that are on their way.</summary>
internal class BoxFinder(GameController game)
{
    public const float HalfBoxWidth = 0.79f;
    protected const float NearBoxWidth = HalfBoxWidth + 0.3f;

    private readonly List<BoxBase> found = [];

    /// <summary>
    /// The best one first: by priority, then the one that came first. One that was hit already stands behind all others.
    /// Notes a little beside the finger count only when none is right under it. The list is used again by the next search.
    /// </summary>
    /// <param name="isHolding">Only notes that can be held.</param>
    /// <param name="isStrict">Only notes right under the finger that were not touched yet.</param>
    public List<BoxBase> Find(Vector2 point, bool isHolding, bool isStrict)
    {
        found.Clear();
        Collect(point, isHolding, isStrict, isNear: false);
        if (found.Count == 0 && !isStrict)
            Collect(point, isHolding, isStrict, isNear: true);
        found.Sort(FirstFirst);
        return found;
    }

    /// <summary>Notes of the player are in the lanes.</summary>
    public bool IsAnyInLanes()
    {
        float first = MathF.Min(game.topTransform.Position.Y, game.bottom1Transform.Position.Y);
        float last = MathF.Max(game.topTransform.Position.Y, game.bottom1Transform.Position.Y);
        return game
            .NotePools.OnTheirWay()
            .Any(box =>
                !box.isOpponent
                && box.isMustTouch
                && first <= box.boxPosition.Y
                && box.boxPosition.Y <= last
            );
    }

    /// <summary>A note is about to count as missed, so that a late press is not punished as well.</summary>
    public bool HasPassed(Vector2 point)
    {
        var passed = game
            .NotePools.OnTheirWay()
            .FirstOrDefault(box =>
                IsTouchable(point, box, allowTouched: false)
                && box.isMustTouch
                && game.IsBoxPassTouchArea(box)
            );
        if (passed != null)
            DebugLog.Log("have box miss press " + passed.GameObject.Name);
        return passed != null;
    }

    /// <param name="allowTouched">Notes that are held already count too.</param>
    public bool IsOn(Vector2 point, BoxBase box, bool allowTouched) =>
        IsTouchable(point, box, allowTouched)
        && IsInReach(point, box, HalfBoxWidth, BoxBase.HalfSize, box.Reach);

    /// <inheritdoc cref="IsOn"/>
    public bool IsNear(Vector2 point, BoxBase box, bool allowTouched) =>
        IsTouchable(point, box, allowTouched)
        && IsInReach(point, box, NearBoxWidth, game.TouchReach, LatestReach(box));

    /// <summary>How far past the line a note may be.</summary>
    protected virtual float LatestReach(BoxBase box) => MathF.Max(game.TouchReach, box.Reach);

    /// <param name="allowTouched">Also when it was hit already.</param>
    protected virtual bool IsTouchable(Vector2 point, BoxBase box, bool allowTouched) =>
        !box.isOpponent && (allowTouched || !box.isTouched);

    /// <summary>Whether a note is that near to a touch. A finger on a long note stays on it until the note ends.</summary>
    /// <param name="early">How far it may still be from the line.</param>
    /// <param name="late">How far it may be past it.</param>
    private static bool IsInReach(Vector2 point, BoxBase box, float width, float early, float late)
    {
        float past = box.Past(point.Y);
        return MathF.Abs(point.X - box.boxPosition.X) <= width
            && -early <= past
            && (past <= late || box.IsHeld);
    }

    /// <summary>Of notes that fall the lowest one came first, of notes that rise the highest.</summary>
    private static int FirstFirst(BoxBase one, BoxBase other)
    {
        if (one.isTouched != other.isTouched)
            return one.isTouched ? 1 : -1;
        int way = one.isNoteDownToUp ? -1 : 1;
        int byPriority = one.priorityCheckTouch.CompareTo(other.priorityCheckTouch);
        return byPriority != 0
            ? byPriority
            : way * one.Transform.LocalPosition.Y.CompareTo(other.Transform.LocalPosition.Y);
    }

    private void Collect(Vector2 point, bool isHolding, bool isStrict, bool isNear)
    {
        foreach (var (pool, isLong) in game.NotePools.All)
            if (isLong || !isHolding)
                foreach (var used in pool.usedObjects)
                    if (used.Get<BoxBase>() is { } box && IsMeant(box, isLong && !isStrict))
                        found.Add(box);

        bool IsMeant(BoxBase box, bool allowTouched) =>
            isNear
                ? !box.isMustTouchExactly && IsNear(point, box, allowTouched)
                : IsOn(point, box, allowTouched);
    }
}
