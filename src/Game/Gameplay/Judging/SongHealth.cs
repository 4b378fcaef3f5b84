using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>What costs health in this song, and how much. The health itself is that of the <see cref="HealthBar"/>.</summary>
internal sealed class SongHealth(GameController game)
{
    /// <summary>What a stage writes for a damage that it does not set.</summary>
    private const float Unset = -1;

    /// <summary>The time in the music until which the player cannot be hurt.</summary>
    private float safeUntil;

    /// <summary>0 for the stage's or the usual one.</summary>
    public float Most { get; set; }
    public float LostByMiss { get; set; }
    public float LostByWrongPress { get; set; }

    /// <summary>The part of the opponent's damage that reaches the player.</summary>
    public float RivalsShare { get; set; }

    /// <summary>How much a held note gives, by what is usual.</summary>
    public float HoldingRatio { get; set; } = 1;

    /// <summary>
    /// For a while after a revival, and until a song goes on in a turned window: what its stage gave and took is counted.
    /// </summary>
    public bool IsSafe =>
        game.Turned.Before is { Game: not null }
        || (game.musicController?.GetCurrentTimePlay() ?? 0) < safeUntil;

    public void TakeRules(MapData stage, GameDifficulty difficulty)
    {
        HoldingRatio = GameConfig.HP_BONUS_BY_LONG_NOTE_RATIO;
        RivalsShare = stage.mapDataConfig.GetDamageReceivedRatio(difficulty);
        Most = stage.mapDataConfig.GetMaxHealth(difficulty);
        game.Health.ResetLostByMiss(difficulty);
        game.Health.ResetLostByWrongPress(difficulty);
    }

    public void ResetLostByMiss(GameDifficulty difficulty)
    {
        if (game.mapData is { } stage)
            LostByMiss = FirstSet(stage.mapDataConfig.GetDamageWhenMissNote(difficulty));
    }

    public void ResetLostByWrongPress(GameDifficulty difficulty)
    {
        if (game.mapData is { } stage)
            LostByWrongPress = FirstSet(
                stage.mapDataConfig.GetDamageWhenPressWrongNote(difficulty),
                stage.hpReduceWhenPressWrong
            );
    }

    /// <summary>The opponent's hits go past all protection, straight to the health bar.</summary>
    /// <param name="amount">Below 0 it heals.</param>
    /// <param name="floor">Health does not fall below it.</param>
    public void Lose(float amount, int floor)
    {
        var luck = LuckyItemManager.ins;
        if (GameController.notDie || game.IsUnDying() || luck?.IsNotLoseHpWhenMissNote() == true)
            return;
        game.healthBar?.Decrease(amount, floor);
        if (amount > 0)
            luck?.GenerateLuckyItem(LuckyItemType.LuckyStar);
    }

    /// <summary>Who has just been revived finds back into the song first.</summary>
    /// <param name="time">At which the song goes on.</param>
    public void Protect(float time) => safeUntil = time + GameConfig.TIME_UNDYING_AFTER_REVIVAL;

    /// <summary>Lets the stage answer to how much is left.</summary>
    public void TellStage()
    {
        if (game.healthBar is not { } bar)
            return;
        foreach (var handler in game.mapData?.listGameHealthChangeHandlers ?? [])
            if (handler.GameObject.IsActive)
                handler.OnGameValueChange(bar.currentHealth / bar.MAX_HEALTH);
    }

    /// <summary>The first of them that the stage gives; else the usual loss.</summary>
    private static float FirstSet(params ReadOnlySpan<float> damages)
    {
        foreach (float damage in damages)
            if (damage != Unset)
                return damage;
        return GameConfig.HEALTH_DESCREASE_AMOUNT;
    }
}
