/*
 * Names the three ways a contest can end, best first.
 */
namespace Lanternfall.Game.Paper;

internal enum Outcome
{
    Win,
    Draw,
    Loss,
}
