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
