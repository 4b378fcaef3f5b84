/*
 * Checks the life of pooled objects: made ahead, taken with Get, given back with Release and
 * copied from a template when none is free. The tests watch the pool's freeObjects and usedObjects
 * and play frames where the work is spread over time.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Tests.Frame;

public sealed class ObjectPoolTests : GameTest
{
    private readonly ObjectPool pool = new();
    private readonly GameObject parent;

    /// <summary>
    /// Made here and not in an initializer, because those run before the base constructor, which
    /// makes the World.
    /// </summary>
    public ObjectPoolTests() => parent = new GameObject("notes");

    [Fact]
    public void UsesObjectsAgainAndForgetsDestroyedOnes()
    {
        var template = new GameObject("note", parent);
        template.Add<PoolItemComponent>();
        pool.CreateFree(template, parent);
        pool.CreateFree(template, parent);
        // The destroyed object still stands first in the list, so Get has to pass over it and give
        // the second.
        var lost = pool.freeObjects[0];
        lost.Destroy();
        var note = pool.Get(false)!;
        Assert.True(note.IsActive);
        Assert.Same(pool, note.Get<PoolItemComponent>()!.pool);
        Assert.Null(pool.Get(false));
        var made = pool.Get(true)!;
        Assert.Same(parent, made.Parent);
        // Giving the same object back twice must list it once, or two later callers would get the
        // same note.
        pool.Release(note, false);
        pool.Release(note);
        Assert.Same(note, Assert.Single(pool.freeObjects));
        Assert.Same(made, Assert.Single(pool.usedObjects));
    }

    [Fact]
    public void HasNothingToCopyWithoutAParentedTemplate()
    {
        Assert.Null(pool.Get(true));
        // Get hands out this free object, but with a null parent it does not serve as a template:
        // after DestroyAll there is nothing to copy.
        pool.CreateFree(new GameObject("lonely"), null);
        Assert.NotNull(pool.Get(true));
        pool.DestroyAll();
        Assert.Null(pool.Get(true));
    }

    [Fact]
    public void MakesOneObjectAFrameAheadOfTime()
    {
        var template = new GameObject("note", parent);
        pool.CreateFree(template, parent);
        pool.CreateFree(template, parent);
        // The 5 come on top of the 2 already free. One is made at once, giving 3, and the rest in
        // later frames; nine frames are more than enough, so 7 also shows that it stops.
        CoroutineFunction.Instance.StartRoutine(pool.Prewarm(template, parent, 5));
        Assert.Equal(3, pool.freeObjects.Count);
        Play(9);
        Assert.Equal(7, pool.freeObjects.Count);
    }

    [Fact]
    public void TakesAnObjectBackAfterItsTime()
    {
        pool.CreateFree(new GameObject("note", parent), parent);
        var note = pool.Get(false)!;
        // A time of 0 does not give the object back, as the empty list after two frames shows. The
        // 0.05 seconds of the next call end in the third frame, at 0.06.
        pool.ReleaseAfter(note, 0);
        pool.ReleaseAfter(note, 0.05f);
        Play(2);
        Assert.Empty(pool.freeObjects);
        Play();
        Assert.Same(note, pool.freeObjects[0]);
    }
}
