namespace Lanternfall.Game.Events;

/// <summary>Something to win in a live event.</summary>
public interface IEventRewardItem
{
    string Title { get; }

    /// <summary>Empty for none.</summary>
    string IconUrl { get; }

    /// <summary>Where the icon is kept on the device.</summary>
    string IconCachePath { get; }

    void Claim(Action? onSuccess, Action? onFailed);
}
