namespace Lanternfall.Game.Economy;

/// <summary>Somebody who has adverts. It answers from any thread.</summary>
public interface IAdNetwork
{
    /// <summary>For statistics.</summary>
    string Name { get; }

    /// <summary>Of what its adverts play, from 0 to 1.</summary>
    float Volume { get; set; }

    void Initialize(Action onCompleted);

    /// <param name="unitId">The place in the game, as the network knows it.</param>
    /// <param name="onLoaded">Gets the advert, or what went wrong.</param>
    void Load(AdFormat format, string unitId, Action<IFullScreenAd?, string?> onLoaded);

    /// <summary>It loads by itself. Ask for it on the main thread.</summary>
    /// <param name="isCollapsible">It may open large at first.</param>
    IBannerAd CreateBanner(string unitId, bool isCollapsible);
}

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

/// <summary>
/// A strip along the lower edge of the screen, as wide as that. It is hidden at first, and has no height where it needs no room.
/// </summary>
public interface IBannerAd
{
    event Action? Loaded;
    event Action<string>? FailedToLoad;
    event Action? Clicked;
    event Action? Resized;

    /// <summary>In pixels.</summary>
    float Width { get; }

    /// <inheritdoc cref="Width"/>
    float Height { get; }

    void Show();

    void Hide();

    void Destroy();
}

/// <summary>Adverts that fill the screen.</summary>
public enum AdFormat
{
    /// <summary>Comes between two screens.</summary>
    Interstitial,

    /// <summary>The player asks for it, and earns something.</summary>
    Rewarded,

    /// <summary>Comes by itself, and earns something.</summary>
    RewardedInterstitial,
}
