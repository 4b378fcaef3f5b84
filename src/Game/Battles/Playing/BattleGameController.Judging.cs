using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Battles;

/// <summary>Every note of both sides moves the health that they share.</summary>
public sealed partial class BattleGameController
{
    private readonly HashSet<int> missedNoteIds = [];

    private static int MissPoint => GameConfig.Online.MISS_POINT_BY_NOTE;

    /// <summary>The player has hit a note, or a part of a long one.</summary>
    public override void updateScore(
        int score,
        int lane,
        int combinedNotes,
        int boxId,
        JudgementState judgement
    )
    {
        // A long note that is let go at once is neither a hit nor a miss.
        if (score <= 0)
        {
            Log.Info($"Goal is less than 0: {score}, {combinedNotes}, {boxId}, {judgement}");
            return;
        }
        var gain = battleStatistics.RecordPlayerHit(boxId, score, combinedNotes, judgement);
        SendPlayerScore();
        UpdateHealthBar();
        gameUI!.UpdateScoreInfo();
        tapScoreCenterController.ShowPlayerBoxEffect(
            lane,
            judgement,
            PerfectContinueCount,
            score + gain.rewardScore
        );
    }

    public override void MissNote(
        int boxId,
        int lane,
        int combinedNotes,
        int damage,
        string noteTag
    )
    {
        if (!missedNoteIds.Add(boxId))
            return;
        Score.CountMiss();
        battleStatistics.RecordPlayerMiss(boxId, MissPoint);
        SendPlayerScore();
        Score.EndCombo();
        Score.Lose(damage * MissPoint);
        UpdateHealthBar();
        DebugLog.Log(
            $"Player missed note - ID: {boxId}, CombinedNotes: {combinedNotes}, "
                + $"Miss: {Miss}, Accuracy: {Accuracy:F2}%, PerfectAccuracy: {PerfectAccuracy:F2}%"
        );
        gameUI!.UpdateScoreInfo();
        tapScoreCenterController.ShowScoreEffect(-MissPoint, lane);
    }

    public override void MissPressButton(int lane, bool isSecondLaneSet)
    {
        PlayTouchAnim(lane, isSecondLaneSet);
        mapData?.myPlayer.OrNone()?.MissNote(lane);
        Haptics.Medium();
        Score.CountMiss();
        battleStatistics.TurnPlayerHitIntoMiss();
        SendPlayerScore();
        UpdateHealthBar();
        tapScoreCenterController.ShowScoreEffect(-MissPoint, lane);
    }

    /// <summary>Notes of the foe are played as they come to the hit line.</summary>
    public override void OnBoxTriggerPrefectLine(BoxBase box)
    {
        if (box.isTriggerPerfect)
            return;
        StageFocus.Notice(box);
        box.OnTriggerPerfect();
        battleStatistics.AddHandledBox(box.boxID, box.isOpponent, box.combinedNotes);
        if (box is { isOpponent: true, isTouched: false })
        {
            LetFoePlay(box);
            UpdateHealthBar();
        }
        gameUI!.UpdateScoreInfo();
    }

    /// <summary>The foe has as much health as the player lacks, and nobody has any of his own.</summary>
    public override void PreGameOver() { }

    private void LetFoePlay(BoxBase box)
    {
        float healthRate = battleStatistics.GetFinalHealthRate();
        bool isRecorded = CountRecordedNote(box);
        int points = foeGamePlay.JudgeFoeBox(box, Travel.Speed, healthRate);
        if (points < 1)
        {
            battleStatistics.RecordFoeMiss(box.combinedNotes);
            mapData!.opPlayer.OrNone()?.MissNote(box.lane);
            // It would be sung all the same a moment later.
            box.isTouched = box.isTouchEnded = true;
            return;
        }
        var state = box.GetBoxState();
        int reward;
        if (isRecorded)
        {
            reward = foeGamePlay.Pay(state);
            battleStatistics.CountFoePlayed(box.combinedNotes);
        }
        else
            reward = battleStatistics.RecordFoeHit(points, box.combinedNotes, state).rewardScore;
        box.Hit();
        tapScoreCenterController.ShowFoeBoxEffect(
            box.lane,
            state,
            foeGamePlay.PerfectContinueCount,
            points + reward
        );
    }

    /// <summary>Takes a judgement from the record of a foe who has sung this song before.</summary>
    /// <returns>Whether the note is in it.</returns>
    private bool CountRecordedNote(BoxBase box)
    {
        if ((foeGamePlay as FakeFoeGamePlay)?.FindRecord(box) is not { } recorded)
            return false;
        foeGamePlay.Count(recorded.BoxState);
        DebugLog.Log(
            $"FakeFoe using recordingNote directly - ID: {box.boxID}, BoxState: {recorded.BoxState}, "
                + $"Perfect: {foeGamePlay.Perfect}, Good: {foeGamePlay.Good}, Cool: {foeGamePlay.Cool}, "
                + $"Accuracy: {foeGamePlay.Accuracy:F2}%"
        );
        return true;
    }

    private void UpdateHealthBar()
    {
        ((BattleHealthBar)healthBar!).UpdateBar(battleStatistics.GetFinalHealthRate());
        if (
            GameConfig.Online.END_GAME_WHEN_OUT_OF_HEALTH > 0
            && battleStatistics.IsHealthDepleted()
        )
            EndSong();
    }
}
