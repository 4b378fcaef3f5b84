/*
 * Registers the calls that give or take health. Most run through Change, which asks whether the
 * mode lets a stage touch health and then hands the loss to the game's Health. The "Bf" calls
 * first turn the sign round when sides are swapped, and afterwards clear the reason for a game
 * over. The calls that set a value outright go straight to the health bar, and those for
 * PlayerHealth2 need no running game.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>
/// What gives and takes health. The "Bf" ones speak of the character on the player's usual side: whoever sings the
/// opponent's part loses what that one gains.
/// </summary>
internal static class HealthHooks
{
    /// <summary>
    /// Passed as the floor when a call has none, and also when there is no map data to read one
    /// from.
    /// </summary>
    private const int NoFloor = -1;

    /// <summary>
    /// "ChangeMainPlayerHealth" exists for integers and for numbers. The integer form cuts the
    /// fraction after the share is taken: a loss of 5 at a share of 0.5 is 2.5 and costs 2. Neither
    /// form looks at swapped sides.
    /// </summary>
    public static ClipCalls<AnimationTool> AddHealthHooks(this ClipCalls<AnimationTool> calls) =>
        calls
            .NumberToGame("ChangeBfHealth", static (game, gain) => ChangeBf(game, gain, NoFloor))
            .NumberToGame(
                "ChangeBfHealthHasMinHp",
                static (game, gain) => ChangeBf(game, gain, StageFloor(game))
            )
            .NumberToGame(
                "ChangeBfHealthPercent",
                static (game, share) => ChangeBfByShare(game, share, NoFloor)
            )
            .NumberToGame(
                "ChangeBfHealthPercentHasMinHp",
                static (game, share) => ChangeBfByShare(game, share, StageFloor(game))
            )
            .IntegerToGame(
                "ChangeMainPlayerHealth",
                static (game, gain) => Change(game, (int)Received(game, gain))
            )
            .NumberToGame(
                "ChangeMainPlayerHealth",
                static (game, gain) => Change(game, Received(game, gain))
            )
            .NumberToGame(
                "SetPlayerHealth",
                static (game, health) => game.healthBar?.SetPlayerHealth(health)
            )
            .NumberToGame(
                "ChangeMainPlayerHealthPercent",
                static (game, share) =>
                    game.healthBar?.SetPlayerHealth(game.healthBar.currentHealth * share)
            )
            .NumberToGame(
                "SetPlayerMaxHealth",
                static (game, health) => game.healthBar?.SetMaxHealth(health)
            )
            .OnInteger("ChangePlayerHealth2", static (_, gain) => PlayerHealth2.ins?.Change(gain))
            .OnInteger("SetPlayerHealth2", static (_, health) => PlayerHealth2.ins?.SetHP(health));

    private static int StageFloor(GameController game) =>
        game.mapData?.minHPRemainWhenEnemyDamage ?? NoFloor;

    /// <summary>
    /// The sign is turned before Received, so that what has become a loss is also scaled. With
    /// swapped sides and a share of 0.5, a gain of 10 turns into -10 and costs the player 5.
    /// </summary>
    private static void ChangeBf(GameController game, float gain, int floor)
    {
        if (Change(game, Received(game, MapData.IsSwapped ? -gain : gain), floor))
            ForgetReason();
    }

    /// <summary>
    /// The share is of current health, not of the maximum, and Received is not applied. At 80
    /// health a share of -0.25 takes 20, or gives 20 when sides are swapped.
    /// </summary>
    private static void ChangeBfByShare(GameController game, float share, int floor)
    {
        if (LevelController.ins == null || game.healthBar == null)
            return;
        float gain = game.healthBar.currentHealth * share;
        if (Change(game, MapData.IsSwapped ? -gain : gain, floor))
            ForgetReason();
    }

    /// <summary>Of a loss, the part that reaches the player.</summary>
    private static float Received(GameController game, float gain) =>
        gain < 0 ? gain * game.Health.RivalsShare : gain;

    /// <summary>False in modes where a stage has no power over health.</summary>
    private static bool Change(GameController game, float gain, int floor = NoFloor)
    {
        // The false answer also keeps the callers from clearing the game over reason when nothing
        // was changed.
        if (PresentPlay.ins?.PlayedTraits.HasOwnHealth == true)
            return false;
        // Lose counts losses as positive, so a gain of 10 goes in as -10.
        game.Health.Lose(-gain, floor);
        return true;
    }

    /// <summary>The song was not lost by a note.</summary>
    private static void ForgetReason()
    {
        if (PreGameOverController.Instance is { } end)
            end.gameOverReason = GameOverReason.NONE;
    }
}
