using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>
/// Stands where an advert would be, and says so. It can be skipped at any time; to earn something one waits for its end.
/// </summary>
public sealed class StandInAd : Component
{
    public const string Path = "Ads/StandIn";
    private const float Short = 5;
    private const float Long = 15;

    public Button? skip;

    /// <summary>In place of <see cref="skip"/> when all is seen.</summary>
    public Button? close;
    public ProgressBar? progress;

    /// <summary>Seconds that are left.</summary>
    public Label? countDown;

    private double start;
    private float length = Short;
    private Action<bool>? onClosed;

    private float Left => length - (float)(Clock.RealTime - start);

    /// <param name="closed">Told whether it was watched to the end.</param>
    public void Show(AdFormat format, Action<bool> closed)
    {
        length = format == AdFormat.Interstitial ? Short : Long;
        start = Clock.RealTime;
        onClosed = closed;
        OnFrame();
    }

    /// <summary>The way back into the game, whatever was seen.</summary>
    public void Close()
    {
        bool isWatched = Left <= 0;
        GameObject.Destroy();
        onClosed?.Invoke(isWatched);
        onClosed = null;
    }

    protected override void OnFrame()
    {
        bool isOver = Left <= 0;
        progress?.Part = 1 - Left / length;
        countDown?.Text = isOver
            ? ""
            : ((int)MathF.Ceiling(Left)).ToString(CultureInfo.InvariantCulture);
        skip?.GameObject.SetActive(!isOver);
        close?.GameObject.SetActive(isOver);
    }
}
