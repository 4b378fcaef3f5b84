using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>All lucky items of a game scene.</summary>
public sealed class LuckyItemManager : Component
{
    private static LuckyItemManager? instance;
    public List<LuckyItemController> luckyItemsController = [];

    static LuckyItemManager() => ProcessState.OnReset(() => instance = null);

    /// <summary>None in scenes without such items.</summary>
    public static LuckyItemManager? ins => instance.OrNone();

    private IEnumerable<LuckyItem> Activating =>
        luckyItemsController.SelectMany(controller => controller.GetLuckyItemActivating());

    public LuckyItemController? GetListLuckyItemsByType(LuckyItemType type) =>
        luckyItemsController.Find(controller => controller.ItemType == type);

    /// <summary>An item may come.</summary>
    public void GenerateLuckyItem(LuckyItemType type)
    {
        if (GetListLuckyItemsByType(type) is { } controller && controller.CanGenerateItem())
            controller.GenerateItem();
    }

    /// <summary>One has come, and nobody has taken it yet.</summary>
    public bool IsWaiting(LuckyItemType type) =>
        GetListLuckyItemsByType(type)?.AllLuckyItems.Any(item => item.IsStarted) == true;

    /// <summary>A factor on all points.</summary>
    public float GetScoreBoost() => 1 + Activating.Sum(item => item.ScoreBoostRate);

    public bool IsNotLoseHpWhenTouchWrong() =>
        Activating.Any(item => item.IsNotLoseHpWhenTouchWrong);

    public bool IsNotLoseHpWhenMissNote() => Activating.Any(item => item.IsNoteLoseHpWhenMissNote);

    /// <summary>Takes the item at this point that would leave first. False when there is none.</summary>
    public bool HandleTouch(Vector2 point, bool isRising)
    {
        var item = FindAt(point, isRising);
        item?.OnActivate();
        return item != null;
    }

    protected override void OnWake() => instance = this;

    private LuckyItem? FindAt(Vector2 point, bool isRising) =>
        luckyItemsController
            .SelectMany(controller => controller.AllLuckyItems)
            .Where(item => item.IsStarted && !item.IsActivating() && item.IsTouched(point))
            .MinBy(item => item.Transform.Position.Y * (isRising ? -1 : 1));
}
