namespace Lanternfall.Game.Backend;

/// <summary>The whole answer.</summary>
/// <param name="FromCache">It was read from a file and not asked for.</param>
public sealed record HttpTextResult(string Text, byte[] Data, bool FromCache = false)
{
    /// <summary>How many bytes came. An answer that went into a file has a size alone.</summary>
    public long Size { get; init; } = Data.Length;
}
