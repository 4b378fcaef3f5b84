namespace Lanternfall.Driving;

/// <summary>The game did not do what was expected of it, or a script asks for what nobody can do.</summary>
public sealed class StepFailedException(string message) : Exception(message);
