namespace Lanternfall.Game.Backend;

/// <summary>Why there is no answer.</summary>
public sealed record HttpErrorResult(string Message);
