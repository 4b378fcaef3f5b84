using Lanternfall.Engine.Storage;

namespace Lanternfall.Game.Backend;

/// <summary>
/// What the game and its server tell each other over the open line: a record that names its own type. Some go the same way
/// from one player to the other.
/// </summary>
public abstract class LiveMessage
{
    private const int MostLetters = 64;
    private const int Most = 1_000_000;

    public string type;

    protected LiveMessage() => type = GetType().Name;

    /// <summary>Everything in it can be true, whoever sent it.</summary>
    protected abstract bool IsSound { get; }

    /// <summary>Null for what is no message, or no sound one.</summary>
    public static LiveMessage? Read(string text) =>
        JsonRecords.ReadOrNull<LiveMessage>(text) is { IsSound: true } message ? message : null;

    public override string ToString() => JsonRecords.Write(this, indented: false);

    /// <summary>Something is known by it, and it leads nowhere else.</summary>
    public static bool IsId(string id) => id.Length <= MostLetters && PathGuard.IsPlainName(id);

    /// <summary>Nobody has chosen a character, or this one.</summary>
    protected static bool IsCharacter(string id) => id.Length == 0 || IsId(id);

    protected static bool AreCounts(params ReadOnlySpan<int> numbers)
    {
        foreach (int number in numbers)
            if (number is < 0 or > Most)
                return false;
        return true;
    }
}
