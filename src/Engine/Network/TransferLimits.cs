namespace Lanternfall.Engine.Network;

/// <summary>When a transfer is given up.</summary>
/// <param name="MostBytes">The largest answer that is taken.</param>
/// <param name="Time">How long all of it may take; as long as bytes come, when none is given.</param>
public sealed record TransferLimits(long MostBytes, TimeSpan? Time = null)
{
    private const long Megabyte = 1024 * 1024;

    /// <summary>A server that says nothing for so long says nothing any more.</summary>
    public TimeSpan Silence { get; init; } = TimeSpan.FromSeconds(12);

    /// <summary>For an answer that is read at once.</summary>
    public static readonly TransferLimits Answer = new(16 * Megabyte);

    /// <summary>For a file with a stage and its music.</summary>
    public static readonly TransferLimits File = new(512 * Megabyte);
}
