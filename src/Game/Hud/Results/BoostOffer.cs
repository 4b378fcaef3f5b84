using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Hud;

/// <summary>
/// Offers one boost for the song that waits behind the result: from the player's store, or for an advert when there is none
/// in it. Every answer leads into the song.
/// </summary>
public sealed class BoostOffer : Component
{
    public BoostItemKind kind;

    /// <summary>How many the player has; hidden when there is none.</summary>
    public Label? count;

    /// <summary>Shown when an advert pays.</summary>
    public GameObject? adSign;

    private int Owned => LocalProgressStore.GetBoostItemCount(kind);

    public void OnUse()
    {
        if (Balance.PayBoost(kind, () => ActiveBoosts.SwitchOn(kind)))
            OnDecline();
        else if (AdsManager.ins is { } ads)
            ads.ShowRewardedAd(Use, TellNoAdvert, null, isHideLoading: true);
        else
            TellNoAdvert();
    }

    public void OnDecline()
    {
        GameObject.SetActive(false);
        GameResultSceneController.ins?.GoOnAfterOffer();
    }

    protected override void OnEnabled()
    {
        count?.Text = "x" + Owned;
        count?.GameObject.SetActive(Owned > 0);
        adSign?.SetActive(Owned < 1);
    }

    private void Use()
    {
        ActiveBoosts.SwitchOn(kind);
        OnDecline();
    }

    private static void TellNoAdvert() =>
        ToastManager.Instance.Refuse(
            "No ads or network is not available, please try again later".Translated()
        );
}
