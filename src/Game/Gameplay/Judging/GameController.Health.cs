using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What costs health.</summary>
public partial class GameController
{
    /// <summary>What a stage writes for a damage that it does not set.</summary>
    private const float Unset = -1;

    /// <summary>For tests of a whole song: health never goes down.</summary>
    public static bool notDie;

    /// <summary>The part of the opponent's damage that reaches the player.</summary>
    internal float bfDamageReceivedRatio;

    /// <summary>Of this song; 0 for the stage's or the usual one.</summary>
    internal float maxHealth;
    internal float damageReceivedWhenMissNote;
    internal float damageReceivedWhenPressWrongNote;
    internal float hpBonusByLongNoteRatio = 1;

    /// <summary>The time in the music until which the player cannot be hurt.</summary>
    private float undyingUntilTime;

    /// <summary>The opponent's hits go past all protection, straight to the health bar.</summary>
    /// <param name="amount">Below 0 it heals.</param>
    /// <param name="floor">Health does not fall below it.</param>
    public void DecreaseHP(float amount, int floor)
    {
        var luck = LuckyItemManager.ins;
        if (notDie || IsUnDying() || luck?.IsNotLoseHpWhenMissNote() == true)
            return;
        healthBar?.Decrease(amount, floor);
        if (amount > 0)
            luck?.GenerateLuckyItem(LuckyItemType.LuckyStar);
    }

    public virtual bool IsUnDying() =>
        (musicController?.GetCurrentTimePlay() ?? 0) < undyingUntilTime;

    public virtual void ResetHpReduceWhenMissNote(GameDifficulty difficulty)
    {
        if (mapData != null)
            damageReceivedWhenMissNote = FirstSet(
                mapData.mapDataConfig.GetDamageWhenMissNote(difficulty)
            );
    }

    public virtual void ResetHPReduceWhenPressWrongNote(GameDifficulty difficulty)
    {
        if (mapData != null)
            damageReceivedWhenPressWrongNote = FirstSet(
                mapData.mapDataConfig.GetDamageWhenPressWrongNote(difficulty),
                mapData.hpReduceWhenPressWrong
            );
    }

    /// <summary>Tells the stage.</summary>
    public virtual void OnUpdateHealthBar()
    {
        if (mapData == null || healthBar == null)
            return;
        float share = healthBar.currentHealth / healthBar.MAX_HEALTH;
        foreach (var handler in mapData.listGameHealthChangeHandlers)
            if (handler.GameObject.IsActive)
                handler.OnGameValueChange(share);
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
