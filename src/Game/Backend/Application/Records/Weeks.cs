namespace Lanternfall.Game.Backend;

public sealed class UnlockWeekRequest
{
    public string playerId = "";
    public int maxWeek;
}

public sealed class UnlockWeekResponse
{
    public int maxWeek;
}

public sealed class GetWeekDetailRequest;

public sealed class GetWeekDetailResponse
{
    public UnlockWeek[] weeks = [];
}

/// <summary>What opens a story week for battles: so many trophies, or a price in coins.</summary>
public sealed class UnlockWeek
{
    public int number;
    public int trophy;
    public int coin;
}
