using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Gameplay;

/// <summary>What a missed note costs, and a press where no note is.</summary>
internal sealed class Mistakes(GameController game)
{
    /// <summary>Raised without a box.</summary>
    public event BoxEvent? Made;

    /// <summary>The voice that is heard is not the player's: no wrong press silences it.</summary>
    public bool IsOpponentSinging { get; set; }

    public void Press(int lane, bool isSecondLaneSet)
    {
        game.PlayTouchAnimMiss(lane, isSecondLaneSet);
        bool isFree =
            game.gameState == GameState.PAUSE_TUTORIAL
            || GameController.IsSelfPlaying
            || ActiveBoosts.ghostTap
            || LuckyItemManager.ins?.IsNotLoseHpWhenTouchWrong() == true;
        if (isFree)
            return;
        var tag = game.lastTouchedBox.OrNone()?.GameObject.Tag ?? "";
        Pay(lane, (int)game.Health.LostByWrongPress, tag);
        if (PreGameOverController.Instance is { } end)
            (end.wrongTouchedLane, end.gameOverReason) = (lane, GameOverReason.WRONG_NOTE);
    }

    public void Miss(int lane, int damage, string noteTag)
    {
        if (PreGameOverController.Instance is { } end)
            end.gameOverReason = GameOverReason.MISS_NOTE;
        IsOpponentSinging = false;
        Pay(lane, damage, noteTag);
    }

    /// <summary>A note was touched that hurts.</summary>
    public void Hurt(BoxBase box)
    {
        Pay(box.lane, (int)(game.Health.LostByMiss * box.harm), box.noteTag);
        game.GetPerfectArea(box.isNoteDownToUp)?.GameObject.Get<MissMarks>()?.Show(box.lane);
    }

    /// <param name="noteTag">Says which of the player's characters miss.</param>
    public void Pay(int lane, int damage, string noteTag)
    {
        game.Health.Lose(damage, 0);
        foreach (var singer in game.mapData?.GetMyPlayer(noteTag) ?? [])
            singer.MissNote(lane);
        if (!IsOpponentSinging)
            game.musicController?.musicPlayer?.SetVolume(GameController.Voices, 0);
        game.Score.CountMiss();
        game.Score.EndCombo();
        game.Combos.ShowPlayerCombo200Effect();
        game.gameUI?.UpdateScoreInfo();
        Made?.Invoke(null);
        game.Score.TellStage();
        game.Combos.isComboInTurnAlive = false;
    }
}
