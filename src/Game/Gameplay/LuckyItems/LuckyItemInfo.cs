using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

public enum LuckyItemType
{
    /// <summary>Falls through the lanes.</summary>
    LuckyStar = 0,

    /// <summary>Waits beside the health bar.</summary>
    LuckyStarItemBoost = 1,
}

/// <summary>How often a lucky item comes, and what it does once the player has it.</summary>
public sealed class LuckyItemInfo
{
    public LuckyItemType type;

    /// <summary>In a song; -1 for any number.</summary>
    public int numberItemMax = -1;

    /// <summary>How likely it comes when it is asked for, in percent.</summary>
    public int probabilityActive;

    /// <summary>How long it helps, in seconds of real time.</summary>
    public float timeActivating;
    public GameObject itemPrefab = null!;

    /// <summary>Added to the factor on all points.</summary>
    public float scoreBoostRate;
    public bool isNotLoseHpWhenTouchWrong;
    public bool isNotLoseHPWhenMissNote;
}
