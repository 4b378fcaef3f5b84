namespace Lanternfall.Game.Settings.Analytics;

public sealed class FreePlayEvents : IFreePlayEvent;
