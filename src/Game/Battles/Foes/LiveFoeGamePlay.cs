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
    /// <summary>What the other device told last; below 0 it is worked out here.</summary>
    public float accuracyOverride = 100;

    private readonly Queue<LiveFoeEvent> events = new();

    public override float Accuracy => accuracyOverride >= 0 ? accuracyOverride : base.Accuracy;

    public override int Miss
    {
        get;
        set
        {
            if (value > field)
                events.Enqueue(new LiveFoeMissEvent());
            field = value;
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
        get;
        set
        {
            if (value > field)
                events.Enqueue(new LiveFoeScoreEvent(value - field));
            field = value;
        }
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
