/*
 * Fulfils IFreePlayEvent, which asks for no methods, so it sends nothing.
 */
namespace Lanternfall.Game.Settings;

public sealed class FreePlayEvents : IFreePlayEvent;
