namespace Lanternfall.Game.Settings;

/// <summary>Free play. Nothing of it is told yet beyond what <see cref="IMatchEvent"/> tells.</summary>
public interface IFreePlayEvent;
