/*
 * Converts note names to pitch classes from 0 (C) to 11 (B) and folds any pitch into that range.
 */
namespace Lanternfall.Music.Theory;

public static class PitchNames
{
    private static readonly Dictionary<char, int> Letters = new()
    {
        ['C'] = 0,
        ['D'] = 2,
        ['E'] = 4,
        ['F'] = 5,
        ['G'] = 7,
        ['A'] = 9,
        ['B'] = 11,
    };

    public static int Parse(string name)
    {
        if (name.Length is 0 or > 2 || !Letters.TryGetValue(name[0], out var pitch))
            throw new FormatException($"\"{name}\" is no note name.");
        return name.Length == 1 ? pitch : Wrap(pitch + (name[1] == '#' ? 1 : -1));
    }

    /// <summary>
    /// The remainder keeps the sign of a negative pitch, hence the second step: Cb is -1 and
    /// becomes 11.
    /// </summary>
    public static int Wrap(int pitch) => (pitch % 12 + 12) % 12;
}
