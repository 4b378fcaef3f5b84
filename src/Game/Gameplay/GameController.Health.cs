using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Gameplay;

/// <summary>What costs health.</summary>
public partial class GameController
{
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
    internal float undyingUntilTime;

    /// <param name="amount">Below 0 it heals.</param>
    /// <param name="floor">Health does not fall below it.</param>
    public void DecreaseHP(float amount, int floor) { }

    public virtual bool IsUnDying() => false;

    public virtual void ResetHpReduceWhenMissNote(GameDifficulty difficulty) { }

    public virtual void ResetHPReduceWhenPressWrongNote(GameDifficulty difficulty) { }

    /// <summary>Tells the stage.</summary>
    public virtual void OnUpdateHealthBar() { }
}
