namespace Lanternfall.Game.Songs;

/// <summary>Names and numbers are part of what is stored.</summary>
public enum GameDifficulty
{
    easy = 0,
    normal = 1,
    hard = 2,
    hell = 3,
}

public static class GameDifficulties
{
    /// <summary>Another player may send a number that is none.</summary>
    public static GameDifficulty OrNormal(this GameDifficulty difficulty) =>
        Enum.IsDefined(difficulty) ? difficulty : GameDifficulty.normal;
}
