namespace Lanternfall.Game.Cosmetics;

/// <summary>What a loading routine yields when it has found what was asked for.</summary>
public sealed record LoadedObjectResult(object? Object);

/// <summary>What a loading routine yields when there is nothing.</summary>
public sealed record LoadFailedResult;
