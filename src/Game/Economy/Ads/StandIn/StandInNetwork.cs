using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Economy;

/// <summary>
/// Stands in for an advertising network, so that all of the game can be played without one. It answers from another thread,
/// as real ones do, but before the call returns.
/// </summary>
public sealed class StandInNetwork(string name = "StandIn") : IAdNetwork
{
    public string Name => name;
    public float Volume { get; set; } = 1;

    internal static StandInOutcome Outcome =>
        Enum.TryParse<StandInOutcome>(
            World.Current.Preferences.GetText("StandInAds"),
            ignoreCase: true,
            out var outcome
        )
            ? outcome
            : StandInOutcome.Free;

    public void Initialize(Action onCompleted) => Report(onCompleted);

    public void Load(AdFormat format, string unitId, Action<IFullScreenAd?, string?> onLoaded)
    {
        var ad = unitId.Length > 0 ? new StandInFullScreenAd() : null;
        Report(() => onLoaded(ad, ad == null ? "No such unit" : null));
    }

    public IBannerAd CreateBanner(string unitId, bool isCollapsible) => StandInBanner.Make();

    internal static void Report(Action? news)
    {
        if (news != null)
            Task.Run(news).Wait();
    }
}
