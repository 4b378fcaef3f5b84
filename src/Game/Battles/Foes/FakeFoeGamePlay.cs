using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Battles;

/// <summary>
/// Plays as somebody once did: note by note where that was recorded, else about as exact as they were. Without a record it
/// keeps to one accuracy, slipping when it is ahead of it and recovering when behind.
/// </summary>
public sealed class FakeFoeGamePlay(FakeFoe foe, Random? random = null) : FoeGamePlay(foe)
{
    /// <summary>How far from its accuracy the foe may be without caring.</summary>
    private const float Tolerance = 0.05f;

    private readonly HandledBoxList handledBoxes = new();
    private readonly Random random = random ?? World.Current.Random;
    private readonly FoeEmojiPicker emojiPicker = new(random ?? World.Current.Random);

    /// <summary>How the foe once sang this note, if he did.</summary>
    public RecordingNote? FindRecord(BoxBase box) =>
        foe.recordingNotes.FirstOrDefault(note => note.id == box.boxID);

    public override void MarkBoxMissed(BoxBase box) => box.SetBoxTouchedState(JudgementState.BAD);

    public override int JudgeFoeBox(BoxBase box, float boxSpeed, float healthRate)
    {
        if (FindRecord(box) is { } recorded)
        {
            box.SetBoxTouchedState(recorded.BoxState);
            DebugLog.Log(
                $"FakeFoe Touch using recordingNote - ID: {recorded.id}, BoxState: {recorded.BoxState}, "
                    + $"Point: {recorded.point}, RewardScore: {recorded.rewardScore}"
            );
            return recorded.point;
        }

        float target = TargetAt(box.boxID);
        var state = PickState(target - Tally.Share);
        if (state == JudgementState.BAD)
        {
            Miss++;
            PerfectContinueCount = 0;
            MarkBoxMissed(box);
            return -box.combinedNotes;
        }
        Count(state);
        DebugLog.Log(
            $"FakeFoe Touch using smart state - ID: {box.boxID}, BoxState: {state}, "
                + $"Perfect: {Perfect}, Good: {Good}, Cool: {Cool}, Miss: {Miss}, "
                + $"Accuracy: {Accuracy:F2}%, Target: {target * 100:F2}%"
        );
        box.SetBoxTouchedState(state);
        return box.combinedNotes;
    }

    public void AddHandledBox(HandledBox box) => handledBoxes.Add(box);

    /// <summary>What the foe feels about the newest note, asked once for each.</summary>
    public EmojiReaction PickEmoji(float healthRate)
    {
        if (handledBoxes.Last is not { reacted: false } box)
            return new NoEmojiReaction();
        box.reacted = true;
        return emojiPicker.PickEmoji(new EmojiContext(handledBoxes.playerBoxRun, healthRate));
    }

    private float TargetAt(int boxId)
    {
        var milestone = foe
            .noteMilestones.Where(one => one.noteNumber >= boxId)
            .MinBy(one => one.noteNumber);
        if (milestone == null)
            return foe.touchAccuracy;
        Log.Info("noteMilestone: " + milestone.accuracy);
        return milestone.accuracy;
    }

    /// <param name="behind">How much more exact the foe should be than it is.</param>
    private JudgementState PickState(float behind)
    {
        int dice = random.Next(1000);
        int harder = 75 * (int)foe.difficulty;
        return behind switch
        {
            > Tolerance => dice < 600 ? JudgementState.PERFECT
            : dice < 850 ? JudgementState.GOOD
            : dice < 950 ? JudgementState.COOL
            : JudgementState.BAD,
            < -Tolerance => Grade(dice, 300, 500, 750),
            _ => Grade(dice, harder + 300, harder + 500, harder + 700),
        };
    }

    private static JudgementState Grade(int dice, int cool, int good, int perfect) =>
        dice >= perfect ? JudgementState.PERFECT
        : dice >= good ? JudgementState.GOOD
        : dice >= cool ? JudgementState.COOL
        : JudgementState.BAD;
}
