using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Gameplay;

/// <summary>What a missed note costs, and a press where no note is.</summary>
public partial class GameController
{
    /// <summary>Raised without a box.</summary>
    public event BoxEvent? onMissOrWrongTapBox;

    /// <summary>A press on a lane without a note.</summary>
    public virtual void MissPressButton(int lane, bool isSecondLaneSet)
    {
        PlayTouchAnimMiss(lane, isSecondLaneSet);
        bool isFree =
            gameState == GameState.PAUSE_TUTORIAL
            || IsSelfPlaying
            || ActiveBoosts.ghostTap
            || LuckyItemManager.ins?.IsNotLoseHpWhenTouchWrong() == true;
        if (isFree)
            return;
        var tag = lastTouchedBox.OrNone()?.GameObject.Tag ?? "";
        ApplyMissPenalty(lane, (int)Health.LostByWrongPress, tag);
        if (PreGameOverController.Instance is { } end)
            (end.wrongTouchedLane, end.gameOverReason) = (lane, GameOverReason.WRONG_NOTE);
    }

    public virtual void MissNote(int boxId, int lane, int combinedNotes, int damage, string noteTag)
    {
        if (PreGameOverController.Instance is { } end)
            end.gameOverReason = GameOverReason.MISS_NOTE;
        isOpponentSinging = false;
        ApplyMissPenalty(lane, damage, noteTag);
    }

    /// <summary>A note was touched that hurts.</summary>
    public void TouchHurtNote(BoxBase box)
    {
        ApplyMissPenalty(box.lane, (int)(Health.LostByMiss * box.harm), box.noteTag);
        GetPerfectArea(box.isNoteDownToUp)?.GameObject.Get<MissMarks>()?.Show(box.lane);
    }

    /// <param name="noteTag">Says which of the player's characters miss.</param>
    public virtual void ApplyMissPenalty(int lane, int damage, string noteTag)
    {
        Health.Lose(damage, 0);
        foreach (var singer in mapData?.GetMyPlayer(noteTag) ?? [])
            singer.MissNote(lane);
        if (!isOpponentSinging)
            musicController?.musicPlayer?.SetVolume(Voices, 0);
        Score.CountMiss();
        Score.EndCombo();
        Combos.ShowPlayerCombo200Effect();
        gameUI?.UpdateScoreInfo();
        onMissOrWrongTapBox?.Invoke(null);
        Score.TellStage();
        Combos.isComboInTurnAlive = false;
    }
}
