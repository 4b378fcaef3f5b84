using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Profile;

/// <summary>Watches items come back, once a second, for as long as somebody shows them.</summary>
public sealed partial class PlayerInfoController
{
    private readonly Dictionary<string, Routine> refillRoutines = [];
    private readonly Dictionary<string, List<Action<int, int>>> itemUpdateCallbacks = [];

    /// <summary>Unless the item is full, or watched already.</summary>
    public void StartItemRefillTimer(ItemMaster? item)
    {
        if (item == null || refillRoutines.GetValueOrDefault(item.id) is { IsDone: false })
            return;
        if (LocalProgressStore.GetPlayerItem(item.id) < GetMaxNum(item))
            refillRoutines[item.id] = StartRoutine(ItemRefillRoutine(item));
    }

    /// <param name="callback">Gets how many there are, and the seconds until the item is full.</param>
    public void RegisterItemUpdateCallback(string itemId, Action<int, int>? callback)
    {
        if (callback == null)
            return;
        if (!itemUpdateCallbacks.TryGetValue(itemId, out var known))
            itemUpdateCallbacks[itemId] = known = [];
        if (!known.Contains(callback))
            known.Add(callback);
    }

    /// <summary>With the last one, the watch ends. What comes back meanwhile is counted when it is needed.</summary>
    public void UnregisterItemUpdateCallback(string itemId, Action<int, int>? callback)
    {
        if (callback == null || !itemUpdateCallbacks.TryGetValue(itemId, out var known))
            return;
        known.Remove(callback);
        if (known.Count > 0)
            return;
        itemUpdateCallbacks.Remove(itemId);
        if (refillRoutines.Remove(itemId, out var routine))
            routine.Stop();
    }

    /// <summary>Reads the store at every tick: items are spent and won while it runs.</summary>
    private IEnumerator ItemRefillRoutine(ItemMaster item)
    {
        while (true)
        {
            CheckAndRefillItem(item);
            int count = LocalProgressStore.GetPlayerItem(item.id);
            int missing = GetMaxNum(item) - count;
            NotifyItemUpdate(item.id, count, missing > 0 ? SecondsUntilFull(item, missing) : 0);
            if (missing <= 0)
                break;
            yield return Wait.RealSeconds(1);
        }
        refillRoutines.Remove(item.id);
    }

    private static int SecondsUntilFull(ItemMaster item, int missing)
    {
        int period = GetTimeRefillEnergyItem();
        double elapsed = (GameTimeUtils.Now - ReadLastUse(item)).TotalSeconds;
        return (int)(missing * (double)period - elapsed % period);
    }

    private void NotifyItemUpdate(string itemId, int count, int seconds)
    {
        if (!itemUpdateCallbacks.TryGetValue(itemId, out var known))
            return;
        foreach (var callback in known.ToArray())
        {
            try
            {
                callback(count, seconds);
            }
            catch (Exception error)
            {
                Log.Error($"Error in item update callback for item {itemId}: {error.Message}");
            }
        }
    }
}
