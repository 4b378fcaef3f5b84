using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Frame;

/// <summary>
/// Copies of one template that are used again and again instead of being made and destroyed during play. Giving one back
/// does not switch it off unless the call says so.
/// </summary>
public sealed class ObjectPool(Action<GameObject>? onCreated = null)
{
    /// <summary>What the last copy was made from.</summary>
    public GameObject? templateObject;
    public readonly List<GameObject> freeObjects = [];

    /// <summary>In the order in which they were handed out.</summary>
    public readonly List<GameObject> usedObjects = [];

    /// <summary>Called for every copy that the pool makes.</summary>
    public Action<GameObject>? onCreated = onCreated;

    /// <summary>Hands out a copy, switched on. Null when there is none, or none that could serve as a model for one more.</summary>
    public GameObject? Get(bool createWhenEmpty)
    {
        while (true)
        {
            if (TakeFree() is { } free)
            {
                usedObjects.Add(free);
                free.SetActive(true);
                return free;
            }
            var template = templateObject ?? FirstUsed;
            var parent = FirstUsed is { } used ? used.Parent : templateObject.OrNone()?.Parent;
            if (!createWhenEmpty || !template.Exists() || parent == null)
                return null;
            CreateFree(template, parent);
        }
    }

    public void AddInUse(GameObject used) => usedObjects.Add(used);

    public void Release(GameObject used)
    {
        usedObjects.Remove(used);
        if (!freeObjects.Contains(used))
            freeObjects.Add(used);
    }

    public void Release(GameObject used, bool active)
    {
        used.SetActive(active);
        Release(used);
    }

    /// <summary>In game time, whatever scenes load meanwhile. Without a time above 0 the object stays in use.</summary>
    public void ReleaseAfter(GameObject used, float seconds)
    {
        if (seconds > 0)
            CoroutineFunction.Instance.PlayAfterTime(seconds, () => Release(used));
    }

    public void CreateFree(GameObject template, GameObject? parent)
    {
        var copy = template.Copy(parent);
        copy.SetActive(false);
        freeObjects.Add(copy);
        if (copy.Get<PoolItemComponent>() is { } item)
            item.pool = this;
        onCreated?.Invoke(copy);
        templateObject = template;
    }

    /// <summary>
    /// A routine that makes this many copies, one a frame, unless that many are free already. Fewer free ones do not count
    /// towards them.
    /// </summary>
    public IEnumerator Prewarm(GameObject template, GameObject? parent, int count)
    {
        if (freeObjects.Count >= count)
            yield break;
        for (int i = 0; i < count; i++)
        {
            CreateFree(template, parent);
            yield return null;
        }
    }

    /// <summary>Takes all back, switched off. One that was free as well is then free twice.</summary>
    public void ReleaseAll()
    {
        foreach (var used in usedObjects)
            used.SetActive(false);
        freeObjects.AddRange(usedObjects);
        usedObjects.Clear();
    }

    public void DestroyAll()
    {
        foreach (var one in usedObjects.Concat(freeObjects))
            if (one.Exists())
                one.DestroyNow();
        usedObjects.Clear();
        freeObjects.Clear();
    }

    private GameObject? FirstUsed => usedObjects.Count > 0 ? usedObjects[0].OrNone() : null;

    private GameObject? TakeFree()
    {
        while (freeObjects.Count > 0)
        {
            var first = freeObjects[0];
            freeObjects.RemoveAt(0);
            if (first.Exists())
                return first;
        }
        return null;
    }
}

/// <summary>Lets a pooled object know where it belongs, so that it can give itself back.</summary>
public class PoolItemComponent : Component
{
    /// <summary>The pool that made the object.</summary>
    public ObjectPool? pool { get; internal set; }
}
