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
