using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.TilesHop;

/// <summary>Copies of one thing that come again and again: the one that was away longest first.</summary>
public sealed class Pool : Component
{
    /// <summary>How many there are from the start.</summary>
    public int startAmount = 1;
    public GameObject itemPrefab = null!;

    private readonly Queue<GameObject> free = [];

    /// <summary>Makes one when all are taken.</summary>
    public GameObject GetItem()
    {
        if (free.Count == 0)
            Fill(1);
        var item = free.Dequeue();
        item.SetActive(true);
        return item;
    }

    public void ReturnItem(GameObject item)
    {
        item.Name = itemPrefab.Name;
        item.SetActive(false);
        free.Enqueue(item);
    }

    public void Fill(int count)
    {
        for (int i = 0; i < count; i++)
        {
            var item = itemPrefab.Copy(GameObject);
            item.SetActive(false);
            free.Enqueue(item);
        }
    }

    protected override void OnWake() => Fill(startAmount);
}
