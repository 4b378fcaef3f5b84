namespace Lanternfall.Music.Theory;

public sealed record Key(int Tonic, bool IsMinor, int RaisedBy = 0)
{
    private static readonly int[] Major = [0, 2, 4, 5, 7, 9, 11];
    private static readonly int[] Minor = [0, 2, 3, 5, 7, 8, 10];

    private int[] Scale => IsMinor ? Minor : Major;

    public static Key Parse(string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries) switch
        {
            [var tonic, "minor"] => new(PitchNames.Parse(tonic), true),
            [var tonic, "major"] => new(PitchNames.Parse(tonic), false),
            _ => throw new FormatException(
                $"\"{text}\" is no key: write \"A minor\" or \"Eb major\"."
            ),
        };

    public Key Up(int semitones) => this with { RaisedBy = RaisedBy + semitones };

    /// <summary>
    /// Each singer and instrument reads the same notes in the octave that suits it. A raised key keeps that octave, or
    /// the lift before a last round could turn into a fall.
    /// </summary>
    public int TonicAround(double home)
    {
        const int toMiddle = 5;
        var octaves = Math.Round((home - toMiddle - Tonic) / 12);
        return Tonic + 12 * (int)octaves + RaisedBy;
    }

    public int PitchAt(int tonic, int steps)
    {
        var octave = (int)Math.Floor(steps / 7.0);
        return tonic + 12 * octave + Scale[steps - 7 * octave];
    }
}
