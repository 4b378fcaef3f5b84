/*
 * Rates a battle from the player's side; EvaluateOutcome gives DRAW for a health share of exactly
 * 0.5.
 */
namespace Lanternfall.Game.Battles;

public enum BattleOutcome
{
    WIN = 0,
    DRAW = 1,
    LOSE = 2,
}
