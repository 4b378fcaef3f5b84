/*
 * Compares the bounds of all joined colliders in each step and tells both sides of a pair that
 * overlaps now but did not in the step before. Step sorts the boxes by their left edge, so that
 * each meets only those that start before it ends. Components are called after the whole sweep.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Drawing;

/// <summary>Finds the boxes that come to overlap, once in every fixed step.</summary>
internal sealed class ColliderPairs
{
    private readonly List<BoxCollider> colliders = [];
    private readonly List<(Bounds Bounds, BoxCollider Collider)> boxes = [];
    private readonly List<(BoxCollider, BoxCollider)> entered = [];
    private HashSet<(BoxCollider, BoxCollider)> touching = [];
    private HashSet<(BoxCollider, BoxCollider)> touchedBefore = [];

    public void Join(BoxCollider collider) => colliders.Add(collider);

    public void Leave(BoxCollider collider) => colliders.Remove(collider);

    public void Step()
    {
        (touching, touchedBefore) = (touchedBefore, touching);
        touching.Clear();
        boxes.Clear();
        foreach (var collider in colliders)
            boxes.Add((collider.Bounds, collider));
        boxes.Sort(static (one, other) => one.Bounds.Min.X.CompareTo(other.Bounds.Min.X));
        for (int i = 0; i < boxes.Count; i++)
            CompareWithThoseToTheRight(i);
        // A component may make colliders join or leave here, as that list is no longer walked.
        foreach (var (one, other) in entered)
        {
            Tell(one, other);
            Tell(other, one);
        }
        entered.Clear();
    }

    private static void Tell(BoxCollider collider, BoxCollider other)
    {
        foreach (var component in collider.GameObject.GetAll<Component>())
            if (component.IsRunning && collider.IsRunning && other.IsRunning)
                Guard.Run(() => component.OnColliderEntered(other));
    }

    private void CompareWithThoseToTheRight(int place)
    {
        var (bounds, collider) = boxes[place];
        // For a box from 0 to 2, one that starts at 1 is compared; one that starts at 2 ends the
        // loop, as those behind it start no earlier.
        for (int i = place + 1; i < boxes.Count && boxes[i].Bounds.Min.X < bounds.Max.X; i++)
            if (boxes[i].Bounds.Overlaps(bounds))
                Touch(collider, boxes[i].Collider);
    }

    private void Touch(BoxCollider one, BoxCollider other)
    {
        if (one.GameObject == other.GameObject)
            return;
        touching.Add((one, other));
        // Sorting can turn a pair round between two steps, so both orders are looked up.
        if (!touchedBefore.Contains((one, other)) && !touchedBefore.Contains((other, one)))
            entered.Add((one, other));
    }
}
