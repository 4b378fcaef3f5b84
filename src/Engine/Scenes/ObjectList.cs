namespace Lanternfall.Engine.Scenes;

/// <summary>Objects in order, with a snapshot that is made only when somebody asks after a change.</summary>
internal sealed class ObjectList
{
    private readonly List<GameObject> objects = [];
    private GameObject[]? snapshot = [];

    public GameObject[] Snapshot => snapshot ??= [.. objects];

    public void Add(GameObject one)
    {
        objects.Add(one);
        snapshot = null;
    }

    public void Remove(GameObject one)
    {
        // The newest go first more often than the oldest.
        int place = objects.LastIndexOf(one);
        if (place < 0)
            return;
        objects.RemoveAt(place);
        snapshot = null;
    }

    public void Clear()
    {
        objects.Clear();
        snapshot = [];
    }

    public int IndexOf(GameObject one) => objects.IndexOf(one);

    public void MoveTo(GameObject one, int place)
    {
        Remove(one);
        objects.Insert(Math.Clamp(place, 0, objects.Count), one);
        snapshot = null;
    }

    public List<GameObject>.Enumerator GetEnumerator() => objects.GetEnumerator();
}
