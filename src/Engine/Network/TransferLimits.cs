namespace Lanternfall.Engine.Network;

/// <summary>When a transfer is given up.</summary>
/// <param name="MostBytes">The largest answer that is taken.</param>
/// <param name="Time">How long all of it may take; as long as it needs, when none is given.</param>
public sealed record TransferLimits(long MostBytes = 512L * 1024 * 1024, TimeSpan? Time = null);
