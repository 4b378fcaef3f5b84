namespace Lanternfall.Serving.Boards;

/// <summary>Players who were there before, so that nobody sings alone.</summary>
internal static class Rivals
{
    private static readonly string[] Keys =
    [
        "r1_Marigold_posy|default",
        "r2_Old Tom_tallow|default",
        "r3_Pepper_bobbin|default",
        "r4_Fennel_jack|default",
    ];

    /// <summary>Only where single songs are compared. The same board always has the same scores.</summary>
    public static void Enter(Board board, string key)
    {
        if (!key.Contains("_Cloud_") && !key.Contains("_FreePlay_"))
            return;
        int seed = key.Sum(letter => letter);
        var chance = new Random(seed);
        foreach (var rival in Keys)
            board.Post(rival, chance.Next(2_000, 24_000));
    }
}
