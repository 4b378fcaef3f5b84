namespace Lanternfall.Game.Backend;

/// <summary>Base of what the application server is asked with.</summary>
public abstract class BaseRequest;
