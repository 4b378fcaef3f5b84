namespace Lanternfall.Music.Chart;

/// <param name="Suffix">What the names of its charts end in.</param>
/// <param name="NotesPerSecond">What the player has to hit in the busiest eight bars.</param>
/// <param name="Speed">Chosen so that a note is seen for 1.1, 0.9, 0.75 and 0.6 seconds.</param>
public sealed record Difficulty(string Name, string Suffix, double NotesPerSecond, double Speed)
{
    public static readonly IReadOnlyList<Difficulty> All =
    [
        new("easy", "-easy", 1.2, 0.72),
        new("normal", "", 2, 0.88),
        new("hard", "-hard", 3.2, 1.05),
        new("hell", "-hell", 4.5, 1.3),
    ];
}
