/*
 * Checks the arithmetic of a duel without running a song. Charts built by Notes go through
 * DuelLevelSummary to get each side's multiplier, while players built by Player take single
 * judgements whose score is read back. The last test joins two such players in a
 * DuelResultCalculator and compares their totals.
 */
using Lanternfall.Game.Chart;
using Lanternfall.Game.Duel;

namespace Lanternfall.Game.Tests.Duel;

public class DuelScoringTests : GameTest
{
    /// <summary>
    /// The expected values fit twice the other side's share of the notes, to two decimals: 30
    /// against 10 gives 2 * 10 / 40 = 0.5 and 2 * 30 / 40 = 1.5.
    /// </summary>
    [Theory]
    [InlineData(30, 10, 0, 0.5f, 1.5f)]
    [InlineData(20, 20, 0, 1, 1)]
    [InlineData(1, 2, 0, 1.33f, 0.67f)]
    // However long a note is, it pays once.
    [InlineData(1, 0, 1, 1, 1)]
    [InlineData(1, 0, 0.1f, 1, 1)]
    public void GivesMoreForEachNoteToWhoHasFewer(
        int players,
        int opponents,
        float heldByOpponent,
        float playersWorth,
        float opponentsWorth
    )
    {
        var chart = new LevelData();
        chart.boxes.AddRange(Notes(players, isPlayers: true));
        chart.boxes.AddRange(Notes(opponents, isPlayers: false));
        if (heldByOpponent > 0)
            chart.boxes.Add(new BoxBaseData { length = heldByOpponent });

        var summary = new DuelLevelSummary(chart);

        Assert.Equal(playersWorth, summary.playerScoreMultiplier);
        Assert.Equal(opponentsWorth, summary.opponentScoreMultiplier);
    }

    /// <summary>
    /// Halves go to the even number: 1.5 for a COOL becomes 2, but 0.5 becomes 0.
    /// </summary>
    [Theory]
    [InlineData(1.5f, JudgementState.GOOD, 3)]
    [InlineData(1.5f, JudgementState.COOL, 2)]
    [InlineData(0.5f, JudgementState.COOL, 0)]
    [InlineData(1, JudgementState.BAD, 1)]
    [InlineData(1, JudgementState.PERFECT, 4)]
    public void CountsAFirstHit(float multiplier, JudgementState judgement, int score)
    {
        var player = Player(multiplier);

        player.Touched(1, judgement);

        Assert.Equal(score, player.Score);
    }

    [Fact]
    public void RoundsNothingBeforeTheEnd()
    {
        var player = Player(0.5f);
        for (int i = 0; i < 10; i++)
            player.Touched(1, JudgementState.COOL);
        // Ten hits at 0.5 make 5; rounding each of them first would leave 0.
        Assert.Equal(5, player.Score);
    }

    [Fact]
    public void PaysForARunUntilAMissEndsIt()
    {
        var player = Player(1);

        for (int i = 0; i < 7; i++)
            player.Touched(1, JudgementState.PERFECT);
        Assert.Equal(4 + 5 + 6 + 7 + 8 + 8 + 8, player.Score);

        player.Miss();
        player.Touched(1, JudgementState.PERFECT);
        // The run before the miss paid 46, and the next hit starts again at 4. HitCount is 7
        // although eight notes were hit, so it is not their total.
        Assert.Equal(
            (50, 1, 1, 7),
            (player.Score, player.Combo, player.Tally.Miss, player.HitCount)
        );
    }

    [Fact]
    public void DecidesByTheScoresAlone()
    {
        var duel = new DuelResultCalculator(Player(1), Player(2));
        duel.FirstPlayerTouched(1, JudgementState.GOOD);
        duel.SecondPlayerTouched(1, JudgementState.COOL);
        duel.SecondPlayerMissed();
        // GOOD at multiplier 1 and COOL at multiplier 2 both come to 2, and the extra miss must
        // not tip the result.
        Assert.Equal(DuelResult.Draw, duel.CalculateResult());

        duel.SecondPlayerTouched(1, JudgementState.BAD);
        Assert.Equal(DuelResult.SecondPlayerWin, duel.CalculateResult());
    }

    private static IEnumerable<BoxBaseData> Notes(int count, bool isPlayers) =>
        Enumerable.Range(0, count).Select(_ => new BoxBaseData { mustHitSection = isPlayers });

    private static DuelPlayerState Player(float multiplier) =>
        new("Player 1", "P1", 100, 100, null, multiplier);
}
