namespace Lanternfall.Game.Economy;

/// <summary>A strip along the lower edge of the screen, as wide as that. It is hidden at first.</summary>
public interface IBannerAd
{
    event Action? Loaded;
    event Action<string>? FailedToLoad;
    event Action? Clicked;

    /// <summary>In pixels.</summary>
    float Width { get; }

    /// <inheritdoc cref="Width"/>
    float Height { get; }

    void Show();

    void Hide();

    void Destroy();
}
