using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Online;

/// <summary>What the player chose for a battle.</summary>
public class MatchSettings
{
    /// <summary>Empty when any song will do.</summary>
    public string songId = "";
    public int week = 1;
    public GameDifficulty difficulty;

    /// <summary>None unless a certain song is played.</summary>
    public int? character;

    public static MatchSettings ForSong(
        string songId,
        int week,
        GameDifficulty difficulty,
        int character
    ) =>
        new()
        {
            songId = songId,
            week = week,
            difficulty = difficulty,
            character = character,
        };

    public static MatchSettings ForWeek(int week, GameDifficulty difficulty) =>
        new() { week = week, difficulty = difficulty };
}

/// <param name="IsCustom">The player chooses the song and the side too.</param>
/// <param name="IsRandomWeek">The week is drawn by lot.</param>
/// <param name="IsQuick">Everything is left to chance.</param>
public sealed record SearchWay(
    bool IsCustom = false,
    bool IsRandomWeek = false,
    bool IsQuick = false
);

/// <summary>Nothing was chosen yet.</summary>
public sealed class DefaultMatchSettings : MatchSettings
{
    public DefaultMatchSettings() => difficulty = GameDifficulty.normal;
}
