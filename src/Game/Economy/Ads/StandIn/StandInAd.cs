using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>
/// Stands where an advert would be, and says so. It can be skipped at any time; to earn something one waits for its end, which
/// leads back by itself.
/// </summary>
public sealed class StandInAd : Component
{
    public const string Path = "Ads/StandIn";

    /// <summary>The same without a word about adverts: a neighbour whom the player looks in on.</summary>
    public const string VisitPath = "Ads/StandInVisit";

    /// <summary>In seconds.</summary>
    public float length = 5;

    public Button? skip;

    public ProgressBar? progress;

    /// <summary>Seconds that are left.</summary>
    public Label? countDown;

    private double start;
    private Action<bool>? onClosed;

    private float Left => length - (float)(Clock.RealTime - start);

    /// <param name="closed">Told whether it was watched to the end.</param>
    public void Show(Action<bool> closed)
    {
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
        progress?.Part = 1 - Left / length;
        countDown?.Text = ((int)MathF.Ceiling(Left)).ToString(CultureInfo.InvariantCulture);
        if (Left <= 0)
            Close();
    }
}
