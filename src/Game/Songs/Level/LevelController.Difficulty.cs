namespace Lanternfall.Game.Songs;

public partial class LevelController
{
    private const int Difficulties = 4;

    public string gameDifficultyText => GetDifficultyText(gameDifficultMode);

    /// <summary>What the names of charts and stages end in; hell shares those of hard.</summary>
    public static string GetDifficultyText(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => "-easy",
            GameDifficulty.hard or GameDifficulty.hell => "-hard",
            _ => "",
        };

    /// <summary>Counts round and round.</summary>
    public static GameDifficulty GetDifficultyByIndex(int index)
    {
        int difficulty = index % Difficulties;
        return difficulty < 0 ? GameDifficulty.normal : (GameDifficulty)difficulty;
    }

    /// <summary>Whether the index stands for the opponent's part.</summary>
    public static bool GetCharacterByIndex(int index) => index % 2 == 1;
}
