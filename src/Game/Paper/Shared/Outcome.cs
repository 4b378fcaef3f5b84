namespace Lanternfall.Game.Paper.Shared;

internal enum Outcome
{
    Win,
    Draw,
    Loss,
}
