namespace Lanternfall.Game.Economy;

/// <summary>Singers and skins, as far as rewards have to know them.</summary>
internal interface ILooksToWin
{
    /// <summary>Whether rewards of this kind bring some.</summary>
    bool AreIn(RewardType type);

    /// <summary>False for a kind that is switched off.</summary>
    bool IsOffered(RewardType type);

    List<Unlockable> Find(RewardType type);
}
