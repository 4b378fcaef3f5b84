using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>
/// All that there is to know about what the player can use up. Whoever changes a balance tells it here, so that every
/// counter follows.
/// </summary>
public sealed partial class PlayerInfoController : Singleton<PlayerInfoController>
{
    private readonly List<PlayerInfo> playerInfoViews = [];

    /// <summary>Of each balance, what still flies to the counters; below 0 for what is spent and still shown.</summary>
    private readonly float[] hidden = new float[2];

    public void Register(PlayerInfo view)
    {
        if (!playerInfoViews.Contains(view))
            playerInfoViews.Add(view);
    }

    public void Unregister(PlayerInfo view) => playerInfoViews.Remove(view);

    public void UpdatePlayerCoin() => playerInfoViews.ForEach(view => view.UpdateCoinInfo());

    public void UpdatePlayerGem() => playerInfoViews.ForEach(view => view.UpdateGemInfo());

    [Promised]
    public void UpdatePlayerInfo() => playerInfoViews.ForEach(view => view.UpdateInfo());

    public void Update(CurrencyType currency)
    {
        if (currency == CurrencyType.Coin)
            UpdatePlayerCoin();
        else
            UpdatePlayerGem();
    }

    /// <summary>What a counter says.</summary>
    public int GetShown(CurrencyType currency) =>
        Balance.Get(currency) - (int)MathF.Round(hidden[(int)currency]);

    /// <summary>Lets the counters stay behind the balance by so much more.</summary>
    public void Hide(CurrencyType currency, float amount)
    {
        hidden[(int)currency] += amount;
        Update(currency);
    }
}
