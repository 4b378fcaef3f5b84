/*
 * Shows an item's stock as a count, a fill bar and the time until it is full. SetItemInfo chooses
 * the item and writes the first state; after that PlayerInfoController calls OnItemUpdated. The
 * callback is registered only while the component is enabled and an item is set.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>How many the player has of an item that comes back with time, and when it is full again.</summary>
public sealed class PlayerEnergyItemInfoUI : PlayerItemInfoUI
{
    public Label? refillTimeText;
    public Image? fillImage;

    private ItemMaster? item;

    /// <summary>A player who never had any starts with a full stock.</summary>
    public void SetItemInfo(ItemMaster shown)
    {
        // Must come before item is replaced, because Unregister uses the id of the old one.
        if (item != null && item.id != shown.id)
            Unregister();
        item = shown;
        // If it is not running yet, OnEnabled registers later.
        if (IsRunning)
            Register();
        int most = PlayerInfoController.GetMaxNum(shown);
        // A stored -1 marks an item without a count; the full stock and its time are saved
        // together.
        if (LocalProgressStore.GetPlayerItem(shown.id) == -1)
            World.Preferences.SaveTogether(() =>
            {
                LocalProgressStore.SetPlayerItem(shown.id, most);
                LocalProgressStore.SetLastTimeUseItem(shown.id, GameTimeUtils.Now);
            });
        itemIcon?.Sprite = shown.icon;
        int count = LocalProgressStore.GetPlayerItem(shown.id);
        Write(count, most, "");
        if (count < most)
            PlayerInfoController.Instance.StartItemRefillTimer(shown);
    }

    protected override void OnEnabled() => Register();

    protected override void OnDisabled() => Unregister();

    private void Register()
    {
        if (item != null)
            PlayerInfoController.Instance.RegisterItemUpdateCallback(item.id, OnItemUpdated);
    }

    private void Unregister()
    {
        if (item != null)
            PlayerInfoController.Instance.UnregisterItemUpdateCallback(item.id, OnItemUpdated);
    }

    private void OnItemUpdated(int count, int secondsUntilFull)
    {
        int most = PlayerInfoController.GetMaxNum(item!);
        // Below one second the stock is written as full, whatever count was passed.
        if (secondsUntilFull < 1)
            Write(most, most, "");
        else
            Write(count, most, WriteTime(secondsUntilFull));
    }

    private void Write(int count, int most, string time)
    {
        itemCountText?.Text = $"{count}/{most}";
        refillTimeText?.Text = time;
        // The cast avoids whole-number division: 3 of 5 gives 0.6. A count above the maximum fills
        // the bar, as does a maximum of 0.
        fillImage?.fillAmount = most > 0 ? Math.Clamp((float)count / most, 0, 1) : 1;
    }

    private static string WriteTime(int seconds)
    {
        var time = TimeSpan.FromSeconds(seconds);
        // 3725 seconds give 01:02:05, and 125 give 02:05.
        return time.TotalHours >= 1
            ? $"{time.Hours:D2}:{time.Minutes:D2}:{time.Seconds:D2}"
            : $"{time.Minutes:D2}:{time.Seconds:D2}";
    }
}
