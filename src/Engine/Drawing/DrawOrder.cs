/*
 * Keeps the drawables in one list and brings it up to date when Sorted is called. Join appends and
 * Leave only blanks a place, so both may happen while the list is walked by index. Sorted first
 * closes the gaps, then numbers the tree if its version changed, and sorts last, since comparing
 * needs those numbers.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Drawing;

/// <summary>Everything that can be seen, from the back to the front. It is sorted again only when something changed.</summary>
internal sealed class DrawOrder(World world)
{
    private readonly List<Drawable?> drawables = [];
    private bool hasGaps;
    private int treeVersion;
    private int count;

    public void Join(Drawable drawable)
    {
        drawable.PlaceInList = drawables.Count;
        drawables.Add(drawable);
    }

    public void Leave(Drawable drawable)
    {
        int place = drawable.PlaceInList;
        // A second Leave finds null or another drawable at the old place and changes nothing.
        if (place >= drawables.Count || drawables[place] != drawable)
            return;
        drawables[place] = null;
        hasGaps = true;
    }

    /// <summary>The list as it stands; a place becomes null when its drawable leaves while the list is walked.</summary>
    public List<Drawable?> Sorted()
    {
        if (hasGaps)
            drawables.RemoveAll(static drawable => drawable == null);
        hasGaps = false;
        if (treeVersion != world.TreeVersion)
            Number();
        if (!IsSorted())
            drawables.Sort(static (one, other) => Compare(one!, other!));
        // Leave finds a drawable by this number, so it must match the list after each removal or
        // sort.
        for (int i = 0; i < drawables.Count; i++)
            drawables[i]!.PlaceInList = i;
        return drawables;
    }

    private static int Compare(Drawable one, Drawable other)
    {
        int bySorting = one.SortedBy.CompareTo(other.SortedBy);
        // The place in the tree decides between equals, which List.Sort alone may put in any
        // order.
        return bySorting != 0 ? bySorting : one.PlaceInTree.CompareTo(other.PlaceInTree);
    }

    private bool IsSorted()
    {
        bool isSorted = true;
        for (int i = 0; i < drawables.Count; i++)
        {
            // Goes on after the first wrong pair, because the sort afterwards reads SortedBy of
            // them all.
            drawables[i]!.SortedBy = drawables[i]!.Sorting;
            isSorted = isSorted && (i == 0 || Compare(drawables[i - 1]!, drawables[i]!) <= 0);
        }
        return isSorted;
    }

    /// <summary>Numbers the whole tree, sleeping objects too: waking them later needs no new numbers.</summary>
    private void Number()
    {
        treeVersion = world.TreeVersion;
        count = 0;
        // Kept scenes are numbered after the active one and so lie above it where the sorting is
        // equal.
        Number(world.Scenes.Active.RootList, null);
        Number(world.Scenes.Kept.RootList, null);
    }

    private void Number(ObjectList objects, IScreenSpace? space)
    {
        foreach (var one in objects)
        {
            var components = one.Components;
            // The space is found before any drawable is numbered, so the order of components on an
            // object does not matter. Without one of its own it takes that of its parent.
            var own = space;
            for (int i = 0; i < components.Count; i++)
                if (components[i].Handlers.IsScreenSpace)
                    own = (IScreenSpace)components[i];
            for (int i = 0; i < components.Count; i++)
                if (components[i].Handlers.IsDrawable)
                {
                    var drawable = (Drawable)components[i];
                    // A parent gets 1, its child 2 and the parent's next sibling 3: children lie
                    // above their parent.
                    drawable.PlaceInTree = ++count;
                    drawable.Space = own;
                }
            Number(one.ChildList, own);
        }
    }
}
