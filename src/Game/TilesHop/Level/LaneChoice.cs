namespace Lanternfall.Game.TilesHop;

/// <param name="Lane">From 0 at the left to 4.</param>
public readonly record struct LaneChoice(int Lane, bool MovedRight);
