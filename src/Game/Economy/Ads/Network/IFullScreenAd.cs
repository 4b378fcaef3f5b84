namespace Lanternfall.Game.Economy;

/// <summary>An advert that is ready to fill the screen, once.</summary>
public interface IFullScreenAd
{
    event Action? Closed;

    /// <summary>In place of <see cref="Closed"/>.</summary>
    event Action<string>? FailedToShow;

    bool CanShow { get; }

    /// <param name="onEarned">The player has watched enough of it.</param>
    void Show(Action? onEarned);
}
