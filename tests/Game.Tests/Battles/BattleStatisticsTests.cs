/*
 * Checks the bookkeeping of a battle: how two accuracies become a health rate and an outcome, and
 * what each hit or miss adds to a side's counts, notes and milestones. BattleStatistics takes the
 * foe's side first and the player's second, and the shared fixtures keep hold of the player's side
 * to read its counts afterwards. A live foe is checked apart, since only part of its counts is
 * kept here.
 */
using Lanternfall.Game.Battles;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Tests.Battles;

public sealed class BattleStatisticsTests : GameTest
{
    private readonly FakeFoeGamePlay player;
    private readonly BattleStatistics battle;

    public BattleStatisticsTests()
    {
        player = new FakeFoeGamePlay(new FakeFoe());
        battle = new BattleStatistics(new FakeFoeGamePlay(new FakeFoe()), player);
    }

    [Theory]
    [InlineData(80, 90, 0.67f, BattleOutcome.WIN)]
    [InlineData(95, 96, 0.51f, BattleOutcome.WIN)]
    [InlineData(90, 80, 0.33f, BattleOutcome.LOSE)]
    [InlineData(100, 0, 0, BattleOutcome.LOSE)]
    [InlineData(0, 100, 1, BattleOutcome.WIN)]
    [InlineData(88, 88, 0.5f, BattleOutcome.DRAW)]
    // Too little to be seen is too little to win by.
    [InlineData(95, 95.2f, 0.5f, BattleOutcome.DRAW)]
    [InlineData(0, 0, 0.5f, BattleOutcome.DRAW)]
    public void SharesTheHealthByAccuracy(
        float foes,
        float players,
        float rate,
        BattleOutcome outcome
    )
    {
        // Health is not a plain share of both accuracies: 90 against 80 would give 90 / 170 =
        // 0.53, but 0.67 is expected.
        var statistics = new BattleStatistics(Side(foes), Side(players));

        // The floats are compared exactly, so the rate has to come as 0.67f itself and not as
        // 0.6667f.
        Assert.Equal(rate, statistics.GetFinalHealthRate());
        Assert.Equal(outcome, statistics.EvaluateOutcome());
        Assert.Equal(rate is 0 or 1, statistics.IsHealthDepleted());

        static LiveFoeGamePlay Side(float accuracy) =>
            new(new FoundMatchInfo()) { TotalNotes = 100, accuracyOverride = accuracy };
    }

    [Fact]
    public void CountsALongNoteForAsManyAsWereHeld()
    {
        battle.RecordPlayerHit(1, 2, 3, JudgementState.PERFECT);
        // The hit held 2 of 3 notes and the miss lost 1, so there are 2 hits, 1 + 1 = 2 misses, 4
        // notes and 2 judgements.
        battle.RecordPlayerMiss(2, 1);

        Assert.Equal((2, 2, 4, 2), Counts(player));
        Assert.Equal(
            [(1, 2, player.RewardScore), (2, -1, 0)],
            battle.recordingNotes.Select(note => (note.id, note.point, note.rewardScore))
        );
    }

    [Fact]
    public void SumsUpEveryTenNotes()
    {
        for (int i = 0; i < 9; i++)
            battle.RecordPlayerHit(i, i == 0 ? 0 : 1, 1, JudgementState.GOOD);
        Assert.Empty(battle.noteMilestones);

        // Its end belongs to the next ten, which a miss ends.
        battle.RecordPlayerHit(9, 4, 4, JudgementState.GOOD);
        // Eight points and then four make twelve; the first ten notes take 10 of them (1), the
        // next ten the remaining 2 (0.2).
        battle.RecordPlayerMiss(10, 7);

        Assert.Equal(
            [(10, 1), (20, 0.2f)],
            battle.noteMilestones.Select(one => (one.noteNumber, one.accuracy))
        );
    }

    [Fact]
    public void LeavesTheCountingToALiveFoe()
    {
        // The streak starts at 4 so that the 0 at the end shows a reset.
        var live = new LiveFoeGamePlay(new FoundMatchInfo()) { PerfectContinueCount = 4 };
        var statistics = new BattleStatistics(live, player);

        statistics.RecordFoeHit(2, 2, JudgementState.PERFECT);
        statistics.RecordFoeMiss(3);

        Assert.Equal((0, 0, 5, 2), Counts(live));
        Assert.Equal((0, 0), (live.RewardScore, live.PerfectContinueCount));
    }

    private static (int, int, int, int) Counts(FoeGamePlay side) =>
        (side.Hit, side.Miss, side.TotalPlayedNotes, side.TotalPlayedNotesNotCombined);
}
