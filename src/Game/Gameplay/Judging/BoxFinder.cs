using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>Finds the notes that a touch in a lane may mean, among all that are on their way.</summary>
internal sealed class BoxFinder(GameController game)
{
    /// <summary>In the key of a pool of special notes that can be held.</summary>
    private const string Long = "long";
    private readonly List<BoxBase> found = [];

    /// <summary>
    /// The best one first: by priority, then the one that came first. One that was hit already stands behind all others.
    /// Notes a little beside the finger count only when none is right under it. The list is used again by the next search.
    /// </summary>
    /// <param name="isHolding">Only notes that can be held.</param>
    /// <param name="isStrict">Only notes right under the finger.</param>
    public List<BoxBase> Find(Vector2 point, bool isHolding, bool isStrict)
    {
        found.Clear();
        Collect(point, isHolding, isStrict, isNear: false);
        if (found.Count == 0 && !isStrict)
            Collect(point, isHolding, isStrict, isNear: true);
        found.Sort(FirstFirst);
        return found;
    }

    /// <summary>All notes on their way: single ones, then special ones, then long ones.</summary>
    public IEnumerable<BoxBase> All()
    {
        var pools = game.specialBoxPoolHash.Values.Prepend(game.boxSquarePool);
        return pools
            .Append(game.boxSquareLongPool)
            .SelectMany(pool => pool?.usedObjects ?? [])
            .Select(used => used.Get<BoxBase>()!);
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
        if (!isHolding)
            Collect(game.boxSquarePool, isLong: false);
        foreach (var (key, pool) in game.specialBoxPoolHash)
            if (key.Contains(Long) || !isHolding)
                Collect(pool, key.Contains(Long));
        Collect(game.boxSquareLongPool, isLong: true);

        void Collect(ObjectPool? pool, bool isLong)
        {
            if (pool == null)
                return;
            foreach (var used in pool.usedObjects)
                if (used.Get<BoxBase>() is { } box && IsMeant(box, isLong))
                    found.Add(box);
        }

        bool IsMeant(BoxBase box, bool isLong) =>
            isNear
                ? !box.isMustTouchExactly
                    && game.IsTouchNearBox(point, box, isLong, isStrict: false)
                : game.IsTouchOnBox(point, box, isLong, isStrict);
    }
}
