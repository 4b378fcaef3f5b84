namespace Lanternfall.Music.Notation;

public sealed class NotationException(string place, string message)
    : Exception($"{place}: {message}")
{
    /// <summary>Chords, keys, numbers and names do not know where they were written.</summary>
    public static T Locate<T>(string place, Func<T> parse)
    {
        try
        {
            return parse();
        }
        catch (Exception exception)
            when (exception is FormatException or ArgumentException or OverflowException)
        {
            throw new NotationException(place, exception.Message);
        }
    }
}
