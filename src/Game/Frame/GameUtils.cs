using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Frame;

public static partial class GameUtils
{
    /// <summary>What the names of a song's files end in. A chart's name differs for hell: see the level state.</summary>
    public static string DifficultySuffix(GameDifficulty difficulty) =>
        difficulty switch
        {
            GameDifficulty.easy => "-easy",
            GameDifficulty.hard => "-hard",
            GameDifficulty.hell => "-hell",
            _ => "",
        };
}
