namespace Lanternfall.Game.Backend;

public sealed class CheatTrophyReqeuest
{
    public string playerId = "";
    public int trophy;
}

public sealed class CheatCoinRequest
{
    public string playerId = "";

    /// <summary>What the player shall have in all.</summary>
    public int coin;
}

[Promised]
public sealed class CheatCoinResponse
{
    public bool success;
    public int coin;
}

public sealed class SpendCoinRequest
{
    public string playerId = "";
    public int spendingCoin;
    public string purpose = "";
}

public sealed class SpendCoinResponse
{
    public int remainCoin;
    public string message = "";
    public bool success;
}

public sealed class OnWatchedCoinAdsRequest
{
    public string playerId = "";
}

public sealed class OnWatchedCoinAdsResponse
{
    /// <summary>Below 0 when there was none left to pay for.</summary>
    public int availableCoinAds;

    /// <summary>Why there are no coins.</summary>
    public string message = "";
    public int coin;
    public int coinBonus;

    [Promised]
    public bool IsSuccess => string.IsNullOrEmpty(message);
}
