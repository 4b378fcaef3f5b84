using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.Battles;

/// <summary>
/// Keeps the score of both sides, and from it each one's share of the health. What the player does is also recorded, so that
/// others can play against it later.
/// </summary>
public sealed partial class BattleStatistics(BattleScore foe, BattleScore player)
{
    /// <summary>How many notes a milestone sums up.</summary>
    private const int Window = 10;

    public readonly List<NoteMilestone> noteMilestones = [];
    public readonly List<RecordingNote> recordingNotes = [];

    /// <summary>The notes hit since the last milestone.</summary>
    private int windowPoints;

    /// <param name="point">How many of the notes that the box counts for were hit.</param>
    public ScoreGain RecordPlayerHit(int boxId, int point, int combined, JudgementState state)
    {
        ApplyPlayerNote(point, combined);
        int gain = player.UpdateRewardScore(state);
        windowPoints += point;
        CloseMilestones();
        Record(boxId, point, gain);
        return new ScoreGain(gain);
    }

    public void RecordPlayerMiss(int boxId, int combined)
    {
        ApplyPlayerNote(0, combined);
        CloseMilestones();
        Record(boxId, -combined, 0);
    }

    /// <summary>For a press that met no note.</summary>
    public void TurnPlayerHitIntoMiss()
    {
        player.Hit--;
        player.Miss++;
    }

    /// <summary>For a note of the foe that was judged elsewhere.</summary>
    public void CountFoePlayed(int combined)
    {
        foe.TotalPlayedNotes += combined;
        foe.TotalPlayedNotesNotCombined++;
    }

    /// <inheritdoc cref="RecordPlayerHit"/>
    public ScoreGain RecordFoeHit(int point, int combined, JudgementState state)
    {
        int gain = 0;
        if (foe is not LiveFoeGamePlay)
        {
            ApplyFoeNote(point, combined);
            gain = foe is FakeFoeGamePlay fake ? Reward(fake, state) : foe.UpdateRewardScore(state);
        }
        CountFoePlayed(combined);
        return new ScoreGain(gain);
    }

    public void RecordFoeMiss(int combined)
    {
        if (foe is not LiveFoeGamePlay)
            ApplyFoeNote(0, combined);
        if (foe is FakeFoeGamePlay)
            DebugLog.Log(
                $"FakeFoe missed - CombinedNotes: {combined}, Miss: {foe.Miss}, Accuracy: {foe.Accuracy:F2}%"
            );
        CountFoePlayed(combined);
        foe.PerfectContinueCount = 0;
    }

    /// <summary>Tells the foe of a note that has come to the hit line, for it to have feelings about.</summary>
    public void AddHandledBox(int boxId, bool isOpponent, int combined) =>
        (foe as FakeFoeGamePlay)?.AddHandledBox(new HandledBox(boxId, isOpponent));

    public EmojiReaction PickFoeEmoji() =>
        (foe as FakeFoeGamePlay)?.PickEmoji(GetFinalHealthRate()) ?? new NoEmojiReaction();

    private void ApplyPlayerNote(int point, int combined)
    {
        player.Hit += point;
        player.Miss += Math.Max(0, combined - point);
        player.TotalPlayedNotes += combined;
        player.TotalPlayedNotesNotCombined++;
    }

    private void ApplyFoeNote(int point, int combined)
    {
        foe.Hit += point;
        foe.Miss += Math.Max(0, combined - point);
        if (foe is not FakeFoeGamePlay fake)
            return;
        fake.TotalPlayedNotesNotCombined = fake.Hit + fake.Miss;
        fake.TotalNotes = Math.Max(fake.TotalNotes, fake.Hit + fake.Miss);
        DebugLog.Log(
            $"HandleFoeNote - Point: {point}, CombinedNotes: {combined}, "
                + $"Hit: {fake.Hit}, Miss: {fake.Miss}, "
                + $"TotalPlayedNotesNotCombined: {fake.TotalPlayedNotesNotCombined}, "
                + $"TotalNotes: {fake.TotalNotes}, Accuracy: {fake.Accuracy:F2}%"
        );
    }

    /// <summary>The judgement itself was counted when the foe made it.</summary>
    private static int Reward(FakeFoeGamePlay foe, JudgementState state)
    {
        int gain = foe.Pay(state);
        DebugLog.Log(
            $"FakeFoe touched - BoxState: {state}, Perfect: {foe.Perfect}, Good: {foe.Good}, Cool: {foe.Cool}, "
                + $"Accuracy: {foe.Accuracy:F2}%"
        );
        return gain;
    }

    /// <summary>A long note may go beyond the ten: what it is worth there belongs to the next milestone.</summary>
    private void CloseMilestones()
    {
        while (player.TotalPlayedNotes >= Window * (noteMilestones.Count + 1))
        {
            int points = Math.Min(windowPoints, Window);
            windowPoints -= points;
            noteMilestones.Add(
                new NoteMilestone
                {
                    noteNumber = Window * (noteMilestones.Count + 1),
                    accuracy = points / (float)Window,
                }
            );
        }
    }

    private void Record(int boxId, int point, int gain) =>
        recordingNotes.Add(
            new RecordingNote
            {
                id = boxId,
                point = point,
                rewardScore = gain,
            }
        );
}
