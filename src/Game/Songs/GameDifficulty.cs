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
    /// <summary>What the names of charts and stages end in; hell shares those of hard.</summary>
    public static string GetEnding(this GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => "-easy",
            GameDifficulty.hard or GameDifficulty.hell => "-hard",
            _ => "",
        };

    /// <summary>Counts round and round.</summary>
    public static GameDifficulty At(int index) =>
        index % 4 is >= 0 and var place ? (GameDifficulty)place : GameDifficulty.normal;

    /// <summary>Another player may send a number that is none.</summary>
    public static GameDifficulty OrNormal(this GameDifficulty difficulty) =>
        Enum.IsDefined(difficulty) ? difficulty : GameDifficulty.normal;
}
