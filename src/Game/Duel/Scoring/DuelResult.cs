/*
 * Names how a duel ended, with Draw as default value.
 */
namespace Lanternfall.Game.Duel;

public enum DuelResult
{
    Draw = 0,
    FirstPlayerWin = 1,
    SecondPlayerWin = 2,
}
