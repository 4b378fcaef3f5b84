using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Battles;

/// <summary>Who is ahead, and who has won.</summary>
public sealed partial class BattleStatistics
{
    /// <summary>
    /// What both sides can do is no merit: only what each one's accuracy has beyond most of the weaker one's is compared. So
    /// small differences show, also between very good players.
    /// </summary>
    private const float CommonPart = 0.9f;
    private const float MostInCommon = 70;

    private const float Even = 0.5f;

    /// <summary>The player's share of the health, with two decimals.</summary>
    public float GetFinalHealthRate()
    {
        if (foe.TotalNotes == 0 || player.TotalNotes == 0)
            return Even;
        var (foes, players) = (foe.Accuracy, player.Accuracy);
        float common = Math.Min(CommonPart * Math.Min(foes, players), MostInCommon);
        float foesMerit = Math.Max(foes - common, 0);
        float playersMerit = Math.Max(players - common, 0);
        float merits = foesMerit + playersMerit;
        if (merits <= 0.001f)
            (playersMerit, merits) = (players, players + foes);
        return merits == 0 ? Even : MathF.Round(Math.Clamp(playersMerit / merits, 0, 1), 2);
    }

    /// <summary>One side has all of it.</summary>
    public bool IsHealthDepleted() => GetFinalHealthRate() is >= 1 or <= 0;

    public BattleOutcome EvaluateOutcome()
    {
        float rate = GetFinalHealthRate();
        DebugLog.Log("===== Battle Results =====");
        LogSide("Player", player);
        LogSide("Foe", foe);
        DebugLog.Log($"Final Health Rate: {rate:F2}");
        DebugLog.Log("=========================");
        return rate switch
        {
            > Even => BattleOutcome.WIN,
            Even => BattleOutcome.DRAW,
            _ => BattleOutcome.LOSE,
        };
    }

    private static void LogSide(string name, IGameScoreCounter side)
    {
        DebugLog.Log(
            $"{name} - Hit: {side.Hit}, Total: {side.TotalNotes}, "
                + $"Accuracy: {side.Accuracy:F2}%, Perfect Rate: {side.PerfectAccuracy:F2}%"
        );
        DebugLog.Log(
            $"{name} - Perfect: {side.Perfect}, Good: {side.Good}, Cool: {side.Cool}, Miss: {side.Miss}"
        );
    }
}
