using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Economy;

/// <summary>The next advert of one format: none yet, on its way, or ready. One that got old is replaced.</summary>
internal sealed class AdSlot
{
    private IFullScreenAd? ad;
    private bool isLoading;
    private double since;

    private static double Now => World.Current.Clock.RealTime;

    /// <summary>Networks pay nothing for old adverts.</summary>
    public bool IsExpired => Now - since >= GameConfig.AD_NETWORK_ADS_EXPIRED_MINUTES * 60;

    public bool IsReady => ad is { CanShow: true } && !IsExpired;

    /// <summary>It is this slot's no more, so that the next one can be loaded while it is on the screen.</summary>
    public IFullScreenAd Take()
    {
        var taken = ad!;
        ad = null;
        return taken;
    }

    /// <summary>Whether one has to be asked for. If so, <see cref="Fill"/> is to follow.</summary>
    public bool BeginLoading()
    {
        if (isLoading || IsReady)
            return false;
        (ad, isLoading, since) = (null, true, Now);
        return true;
    }

    public void Fill(IFullScreenAd? loaded) => (ad, isLoading) = (loaded, false);
}
