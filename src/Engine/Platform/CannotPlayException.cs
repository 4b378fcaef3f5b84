namespace Lanternfall.Engine.Platform;

/// <summary>This machine lacks what the game cannot do without. The message is for the player.</summary>
public sealed class CannotPlayException(string message) : Exception(message);
