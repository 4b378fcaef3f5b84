namespace Lanternfall.Game.Online;

/// <summary>The table was not read yet.</summary>
public sealed class EmptyUnlockWeekCollection : UnlockWeekCollection;
