/*
 * Registers the calls by which a stage's animation alters what mistakes and the opponent cost and
 * what notes give back. The values land in three places: the health bar, the game's Health and the
 * map data. The "Change" calls write a value and the "Reset" calls put the usual one back. All are
 * registered through GameCalls, so without a running game they do nothing.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>How much a miss, a wrong press and the opponent take, and how much notes give.</summary>
internal static class DamageHooks
{
    /// <summary>
    /// The two losses by the player's own mistakes pass through Soften, which compares with the
    /// value in force. With mechanisms off and a loss of 10, asking for 25 leaves 10, while asking
    /// for 4 gives 4. That 4 is then the new ceiling until the matching reset.
    /// </summary>
    public static ClipCalls<AnimationTool> AddDamageHooks(this ClipCalls<AnimationTool> calls) =>
        calls
            .NumberToGame("ChangeHealthIncreaseRatio", ChangeHealthIncreaseRatio)
            .ToGame(
                "ResetHealthIncreaseRatio",
                static game => game.healthBar?.ResetHealthIncreaseRatio()
            )
            .NumberToGame(
                "ChangeHpBonusByLongNoteRatio",
                static (game, ratio) => game.Health.HoldingRatio = ratio
            )
            .ToGame(
                "ResetHpBonusByLongNoteRatio",
                static game => game.Health.HoldingRatio = GameConfig.HP_BONUS_BY_LONG_NOTE_RATIO
            )
            .NumberToGame(
                "ChangeHPReduceWhenMissNote",
                static (game, damage) =>
                    game.Health.LostByMiss = Soften(game.Health.LostByMiss, damage)
            )
            .NumberToGame(
                "ChangeHPReduceWhenPressWrongNote",
                static (game, damage) =>
                    game.Health.LostByWrongPress = Soften(game.Health.LostByWrongPress, damage)
            )
            .ToGame(
                "ResetHPReduceWhenMissNote",
                static game => game.Health.ResetLostByMiss(Difficulty)
            )
            .ToGame(
                "ResetHPReduceWhenPressWrongNote",
                static game => game.Health.ResetLostByWrongPress(Difficulty)
            )
            .NumberToGame("ChangeEnemyDamage", ChangeEnemyDamage)
            .IntegerToGame("ChangeMinHPRemainWhenEnemyDamage", ChangeMinHPRemain);

    /// <summary>
    /// The resets need a difficulty to find the usual loss; with no present play they take the
    /// normal one.
    /// </summary>
    private static GameDifficulty Difficulty =>
        PresentPlay.ins?.Difficulty ?? GameDifficulty.normal;

    /// <summary>Players who have switched a stage's tricks off never suffer more by them.</summary>
    private static float Soften(float damage, float wanted) =>
        LocalStoreHub.Instance.GetPlayerDataStorage().IsMechanismEnabled()
            ? wanted
            : Math.Min(damage, wanted);

    /// <summary>
    /// Without a health bar the ratio is dropped, not kept for later.
    /// </summary>
    private static void ChangeHealthIncreaseRatio(GameController game, float ratio)
    {
        if (game.healthBar != null)
            game.healthBar.healthIncreaseRatio = ratio;
    }

    /// <summary>
    /// Written as it comes, without Soften, so this one can rise even with mechanisms off.
    /// </summary>
    private static void ChangeEnemyDamage(GameController game, float damage)
    {
        if (game.mapData != null)
            game.mapData.enemyDamage = damage;
    }

    /// <summary>
    /// HealthHooks reads this same field as its floor for the "HasMinHp" calls.
    /// </summary>
    private static void ChangeMinHPRemain(GameController game, int health)
    {
        if (game.mapData != null)
            game.mapData.minHPRemainWhenEnemyDamage = health;
    }
}
