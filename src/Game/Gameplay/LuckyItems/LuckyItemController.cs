using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>Brings one kind of lucky item.</summary>
public class LuckyItemController : Component
{
    public LuckyItemInfo itemInfo = new();
    private readonly List<LuckyItem> items = [];
    private int generatedCount;

    public LuckyItemType ItemType => itemInfo.type;

    /// <summary>All that were made so far; they are used again and again.</summary>
    public IReadOnlyList<LuckyItem> AllLuckyItems => items;

    public IEnumerable<LuckyItem> GetLuckyItemActivating() =>
        items.Where(item => item.IsActivating());

    /// <summary>Leaves it to chance, until the song has had its share.</summary>
    public bool CanGenerateItem() =>
        (itemInfo.numberItemMax == -1 || generatedCount < itemInfo.numberItemMax)
        && World.Random.Next(100) < GetProbability();

    /// <summary>In percent.</summary>
    public virtual int GetProbability() => itemInfo.probabilityActive;

    public void GenerateItem()
    {
        var item = items.Find(item => !item.IsStarted && !item.IsActivating());
        if (item == null)
            items.Add(item = itemInfo.itemPrefab.Copy(GameObject).Get<LuckyItem>()!);
        item.GameObject.SetActive(true);
        item.Init(itemInfo);
        generatedCount++;
    }
}

/// <summary>The less health the player has, the more likely a star comes.</summary>
public sealed class LuckyStarItemController : LuckyItemController
{
    /// <summary>In percent: above it the player needs little help.</summary>
    public int percentHp1 = 60;

    /// <summary>In percent: not above it the player needs much help.</summary>
    public int percentHp2 = 30;
    public int probability_hp1 = 2;
    public int probability_hp2 = 5;
    public int probability_hp3 = 10;

    public override int GetProbability()
    {
        if (GameStatic.Game?.healthBar is not { } bar)
            return 0;
        float health = bar.currentHealth * 100 / bar.MAX_HEALTH;
        return health > percentHp1 ? probability_hp1
            : health > percentHp2 ? probability_hp2
            : probability_hp3;
    }
}
