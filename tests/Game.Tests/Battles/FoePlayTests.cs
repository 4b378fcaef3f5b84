/*
 * Checks how the foe's side plays: the reward for streaks, the judgement of each box, the replay
 * of a recorded battle, the display of a live foe, and the strength of trainers. JudgeFoeBox does
 * two things, it returns the points and leaves the judgement in the box, so the tests read both.
 * Where chance matters, Dice fixes it or many rounds are held against a range. The last test
 * covers the list of songs already played.
 */
using Lanternfall.Game.Battles;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Battles;

public sealed class FoePlayTests : GameTest
{
    [Fact]
    public void PaysMoreForAStreakUntilItsEnd()
    {
        var foe = new FakeFoeGamePlay(new FakeFoe());

        // Each PERFECT in a row pays one more, from 3 up to 7, where it stays; GOOD pays 2 and the
        // next PERFECT starts at 3 again. The sequence is lazy, so the hits only happen in the
        // first assertion, and the sum of 37 can only be checked after it.
        var gains = Enumerable
            .Repeat(JudgementState.PERFECT, 6)
            .Append(JudgementState.GOOD)
            .Append(JudgementState.PERFECT)
            .Select(foe.UpdateRewardScore);

        Assert.Equal([3, 4, 5, 6, 7, 7, 2, 3], gains);
        Assert.Equal(37, foe.RewardScore);
    }

    [Theory]
    // Ahead of its accuracy it slips,
    [InlineData(0.9f, 299, JudgementState.BAD)]
    [InlineData(0.9f, 300, JudgementState.COOL)]
    [InlineData(0.9f, 750, JudgementState.PERFECT)]
    // about there it does as the difficulty has it.
    [InlineData(1, 299, JudgementState.BAD)]
    [InlineData(1, 699, JudgementState.GOOD)]
    [InlineData(1, 700, JudgementState.PERFECT)]
    [InlineData(1, 700, JudgementState.COOL, GameDifficulty.hell)]
    // and behind it recovers,
    [InlineData(1.2f, 599, JudgementState.PERFECT)]
    [InlineData(1.2f, 949, JudgementState.COOL)]
    [InlineData(1.2f, 950, JudgementState.BAD)]
    public void SlipsAndRecovers(
        float accuracy,
        int dice,
        JudgementState judgement,
        GameDifficulty difficulty = GameDifficulty.easy
    )
    {
        // A new foe stands as if its accuracy were 1, so 0.9, 1 and 1.2 put it ahead of its
        // target, level with it and behind it. No foe could reach 1.2; it serves only to make this
        // one lag.
        var foe = new FakeFoe { touchAccuracy = accuracy, difficulty = difficulty };
        var box = new BoxBase { boxID = 1, combinedNotes = 3 };

        int points = new FakeFoeGamePlay(foe, new Dice(dice)).JudgeFoeBox(box, 1, 0.5f);

        Assert.Equal(judgement, box.GetBoxState());
        // A miss costs all combined notes and comes back negative, here -3.
        Assert.Equal(judgement == JudgementState.BAD ? -3 : 3, points);
    }

    /// <summary>However long the song: a foe that drifts away from its accuracy bores or frustrates.</summary>
    [Theory]
    [InlineData(0.75f, GameDifficulty.easy)]
    [InlineData(0.6f, GameDifficulty.hell)]
    [InlineData(0.45f, GameDifficulty.normal)]
    public void KeepsToItsAccuracy(float accuracy, GameDifficulty difficulty)
    {
        var foe = new FakeFoeGamePlay(
            new FakeFoe { touchAccuracy = accuracy, difficulty = difficulty }
        );
        var statistics = new BattleStatistics(foe, new FakeFoeGamePlay(new FakeFoe()));

        for (int i = 1; i <= 300; i++)
        {
            var box = new BoxBase { boxID = i, combinedNotes = 1 };
            int points = foe.JudgeFoeBox(box, 1, 0.5f);
            // Every result is recorded before the next box, because these counts make up the foe's
            // accuracy. A return of 0 or less is a miss.
            if (points > 0)
                statistics.RecordFoeHit(points, 1, box.GetBoxState());
            else
                statistics.RecordFoeMiss(1);
        }

        // Accuracy is in percent while touchAccuracy is a fraction: 0.75 allows 68 to 82.
        Assert.InRange(foe.Accuracy, accuracy * 100 - 7, accuracy * 100 + 7);
    }

    [Fact]
    public void PlaysARecordNoteByNoteAndItsMilestonesInBetween()
    {
        // Boxes 1 and 2 have records and are replayed as they were. Boxes 3 and 11 have none and
        // go by the milestones of 10 and 20, which are listed out of order on purpose of the
        // lookup. The same throw of 800 gives GOOD where the foe lags behind an accuracy of 2, and
        // PERFECT where it is ahead of 0.
        var foe = new FakeFoeGamePlay(
            new FakeFoe
            {
                recordingNotes = [Recorded(1, 2, 2), Recorded(2, 0, 0)],
                noteMilestones = [Milestone(20, 0), Milestone(10, 2)],
            },
            new Dice(800)
        );
        var boxes = Boxes(1, 2, 3, 11);

        // Turned into a list at once, since the boxes carry their judgements only after they have
        // been judged.
        var points = boxes.Select(box => foe.JudgeFoeBox(box, 1, 0.5f)).ToList();

        Assert.Equal([2, 0, 1, 1], points);
        Assert.Equal(
            [JudgementState.GOOD, JudgementState.BAD, JudgementState.GOOD, JudgementState.PERFECT],
            boxes.Select(box => box.GetBoxState())
        );
    }

    [Fact]
    public void ShowsWhatALiveFoeDidOnItsNextNotes()
    {
        var foe = new LiveFoeGamePlay(new FoundMatchInfo());
        foe.Miss = 3;
        foe.RewardScore = 10;
        // These two boxes use up the first report, so that the next three can only show what has
        // changed since.
        Boxes(1, 2).ForEach(box => foe.JudgeFoeBox(box, 1, 0.5f));

        foe.Miss = 5;
        foe.RewardScore = 13;
        var boxes = Boxes(3, 4, 5);
        var points = boxes.Select(box => foe.JudgeFoeBox(box, 1, 0.5f)).ToList();

        // Two new misses appear as a single missed box, which returns 0 and not a negative number.
        // The reward gained, 13 - 10 = 3, is what a first PERFECT pays, and so the next box shows
        // one.
        Assert.Equal([0, 1, 1], points);
        Assert.Equal(JudgementState.PERFECT, boxes[1].GetBoxState());
        Assert.Equal(5, foe.TotalPlayedNotesNotCombined);
    }

    [Theory]
    [InlineData(1, GameDifficulty.normal, 0.69f, 0.99f)]
    [InlineData(40, GameDifficulty.easy, 0.2f, 0.5f)]
    [InlineData(10, GameDifficulty.hard, 0.7f, 1)]
    public void TrainsHarderInEarlyWeeks(
        int week,
        GameDifficulty difficulty,
        float least,
        float most
    )
    {
        for (int i = 0; i < 50; i++)
        {
            // The accuracy is drawn at random, hence fifty trainers; the margin of 0.001 only
            // absorbs float rounding.
            var trainer = TrainerFoe.Create(new Song { week = week }, difficulty, true);
            Assert.InRange(trainer.touchAccuracy, least - 0.001f, most + 0.001f);
            Assert.Equal(0, trainer.character);
        }
    }

    [Fact]
    public void RemembersSongsOfBattlesOnce()
    {
        foreach (string song in new[] { "marrowbeat", "saltandcandles", "marrowbeat" })
            PlayedBattleSongs.MarkPlayed(song);

        // Each id is stored with a comma before it, the first one too, and a repeated song adds
        // nothing.
        Assert.Equal(",marrowbeat,saltandcandles", World.Preferences.GetText("PLAYED_SONGS"));
    }

    private static List<BoxBase> Boxes(params int[] ids) =>
        [.. ids.Select(id => new BoxBase { boxID = id, combinedNotes = 1 })];

    private static RecordingNote Recorded(int id, int point, int reward) =>
        new()
        {
            id = id,
            point = point,
            rewardScore = reward,
        };

    private static NoteMilestone Milestone(int number, float accuracy) =>
        new() { noteNumber = number, accuracy = accuracy };
}
