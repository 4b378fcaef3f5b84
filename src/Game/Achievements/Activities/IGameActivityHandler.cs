namespace Lanternfall.Game.Achievements;

/// <summary>
/// Hears of the kinds of news that its class names by <see cref="ActivityHandlesAttribute"/>, from when it registers
/// until it is disposed of.
/// </summary>
public interface IGameActivityHandler : IDisposable
{
    /// <summary>No other handler has it.</summary>
    string Id { get; }

    void Handle(IGameActivity activity);
}
