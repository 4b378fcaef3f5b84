using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What stages and other ways to play ask of health.</summary>
public partial class GameController
{
    /// <summary>For tests of a whole song: health never goes down.</summary>
    public static bool notDie;

    internal SongHealth Health => field ??= new(this);

    /// <inheritdoc cref="SongHealth.Lose"/>
    [Promised]
    public void DecreaseHP(float amount, int floor) => Health.Lose(amount, floor);

    public virtual bool IsUnDying() => Health.IsSafe;

    public void ResetHpReduceWhenMissNote(GameDifficulty difficulty) =>
        Health.ResetLostByMiss(difficulty);

    public void ResetHPReduceWhenPressWrongNote(GameDifficulty difficulty) =>
        Health.ResetLostByWrongPress(difficulty);

    /// <inheritdoc cref="SongHealth.TellStage"/>
    [Promised]
    public void OnUpdateHealthBar() => Health.TellStage();
}
