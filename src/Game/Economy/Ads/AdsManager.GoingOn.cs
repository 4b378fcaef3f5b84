namespace Lanternfall.Game.Economy;

public partial class AdsManager
{
    /// <summary>Lets an advert come between two screens if one is due, and goes on exactly once, also where there are no adverts.</summary>
    public static void GoOnAfterAd(Action goOn)
    {
        if (ins is not { } ads)
            goOn();
        else
            ads.ShowAdsAndLoading(isMain: true, isShown => GoOnUnless(isShown, goOn), goOn);
    }

    private static void GoOnUnless(bool isShown, Action goOn)
    {
        if (!isShown)
            goOn();
    }
}
