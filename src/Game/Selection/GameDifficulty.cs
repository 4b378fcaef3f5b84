namespace Lanternfall.Game.Selection;

/// <summary>Names and numbers are part of what is stored.</summary>
public enum GameDifficulty
{
    easy = 0,
    normal = 1,
    hard = 2,
    hell = 3,
}
