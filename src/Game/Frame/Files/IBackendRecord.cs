namespace Lanternfall.Game.Frame;

/// <summary>Marks what travels to or from the back end as JSON.</summary>
public interface IBackendRecord;
