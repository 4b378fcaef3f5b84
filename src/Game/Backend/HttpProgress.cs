namespace Lanternfall.Game.Backend;

/// <summary>How much of an answer is here, from 0 to 1.</summary>
public sealed record HttpProgress(float Progress);
