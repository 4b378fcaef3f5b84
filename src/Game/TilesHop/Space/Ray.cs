namespace Lanternfall.Game.TilesHop;

/// <param name="Direction">One unit long.</param>
public readonly record struct Ray(Vector3 Start, Vector3 Direction);
