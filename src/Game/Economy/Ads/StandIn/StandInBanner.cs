using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>Stands where a banner would be, and says so.</summary>
public sealed class StandInBanner : Component, IBannerAd
{
    public const string Path = "Ads/StandInBanner";

    public Rectangle? strip;
    public Button? button;

    public event Action? Loaded;
    public event Action<string>? FailedToLoad;
    public event Action? Clicked;

    public float Width => strip!.WorldBounds.Size.X;
    public float Height => strip!.WorldBounds.Size.Y;

    internal static StandInBanner Make() => Templates.MakeLasting<StandInBanner>(Path);

    public void Show() => strip?.GameObject.SetActive(true);

    public void Hide() => strip?.GameObject.SetActive(false);

    void IBannerAd.Destroy() => GameObject.Destroy();

    protected override void OnFirstFrame()
    {
        button?.Clicked.Add(() => StandInNetwork.Report(Clicked));
        if (StandInNetwork.Outcome is StandInOutcome.NotReady or StandInOutcome.Failed)
            StandInNetwork.Report(() => FailedToLoad?.Invoke("It was meant to fail"));
        else
            StandInNetwork.Report(Loaded);
    }
}
