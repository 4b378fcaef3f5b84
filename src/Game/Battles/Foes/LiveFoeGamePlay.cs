using Lanternfall.Game.Backend;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Battles;

/// <summary>
/// Somebody plays on another device, which tells only totals. What has been added since the last ones is shown by the next
/// notes that come to the hit line.
/// </summary>
public sealed class LiveFoeGamePlay(FoundMatchInfo foe) : FoeGamePlay(foe)
{
    /// <summary>A long note can count for one or two more than the song's total has for it.</summary>
    private const float MostPlayed = 1.2f;

    /// <summary>What the other device told last; below 0 it is worked out here.</summary>
    public float accuracyOverride = 100;

    private readonly Queue<LiveFoeEvent> events = new();

    public override float Accuracy => accuracyOverride >= 0 ? accuracyOverride : base.Accuracy;

    public override int Miss
    {
        get => base.Miss;
        set
        {
            if (value > Miss)
                events.Enqueue(new LiveFoeMissEvent());
            base.Miss = value;
            if (Hit + Miss <= TotalPlayedNotesNotCombined)
                return;
            TotalPlayedNotesNotCombined = Hit + Miss;
            DebugLog.Log(
                $"LiveFoeGamePlay: Updated TotalPlayedNotesNotCombined to {TotalPlayedNotesNotCombined} from Miss setter"
            );
        }
    }

    public override int RewardScore
    {
        get => base.RewardScore;
        set
        {
            if (value > RewardScore)
                events.Enqueue(new LiveFoeScoreEvent(value - RewardScore));
            base.RewardScore = value;
        }
    }

    /// <summary>
    /// Whether the numbers of the other device agree with each other and with the song. A miss is never taken back.
    /// </summary>
    public bool CanHaveSung(RunningScore told)
    {
        int played = told.totalHit + told.totalMiss;
        long accuracy = RunningScore.WholeAccuracy;
        if (played > 0)
            accuracy = accuracy * told.totalHit / played;
        return played <= TotalNotes * MostPlayed
            && told.totalPerfect <= played
            && told.totalMiss >= Miss
            && Math.Abs(told.accuracy - accuracy) <= 1;
    }

    /// <summary>What the other device tells. Both must see the same winner, so the accuracy is worked out anew.</summary>
    public void Take(RunningScore told)
    {
        int played = told.totalHit + told.totalMiss;
        Hit = told.totalHit;
        Miss = told.totalMiss;
        accuracyOverride =
            played == 0
                ? 100f * told.accuracy / RunningScore.WholeAccuracy
                : told.totalHit * 100f / played;
        Tally = Tally with { Perfect = told.totalPerfect };
        TotalPlayedNotesNotCombined = Math.Max(TotalPlayedNotesNotCombined, played);
        RewardScore = told.totalRewardScore;
    }

    /// <summary>
    /// The battle is over. Some last news may still be on their way, but whoever has told of less than half of his notes has
    /// missed the others.
    /// </summary>
    /// <param name="part">How much of the song was sung, from 0 to 1.</param>
    public void Conclude(float part)
    {
        int due = (int)(TotalNotes * part);
        int untold = due - Hit - Miss;
        if (untold <= due / 2)
            return;
        Miss += untold;
        accuracyOverride = Math.Max(0, Hit) * 100f / due;
    }

    /// <summary>The other device has judged it.</summary>
    public override void MarkBoxMissed(BoxBase box) { }

    public override int JudgeFoeBox(BoxBase box, float boxSpeed, float healthRate)
    {
        events.TryDequeue(out var happened);
        if (happened is LiveFoeMissEvent)
            return 0;
        if (happened is LiveFoeScoreEvent score)
            box.SetBoxTouchedState(RecordingNote.StateOf(score.gain));
        return box.combinedNotes;
    }
}
