namespace Lanternfall.Music.Notation;

public sealed class NotationException(string place, string message)
    : Exception($"{place}: {message}")
{
    /// <summary>Chords, keys and syllables do not know where they were written.</summary>
    public static T Locate<T>(string place, Func<T> parse)
    {
        try
        {
            return parse();
        }
        catch (FormatException exception)
        {
            throw new NotationException(place, exception.Message);
        }
    }
}
