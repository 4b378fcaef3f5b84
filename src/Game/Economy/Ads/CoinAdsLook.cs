/*
 * Builds the popup on which CoinRewardController works: title, bonus, purse, remaining adverts,
 * and the buttons. AddCoinAds creates the controller early, fills its fields while the parts are
 * added from top to bottom, and puts it on the layer at the end. The texts left empty here are
 * written when the controller's Show runs.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>The sheet on which coins are had for adverts.</summary>
internal static class CoinAdsLook
{
    private const float Width = 420;
    /// <summary>
    /// What is left of the width between the insets on both sides; texts and rows share it.
    /// </summary>
    private const float Room = Width - 2 * Space.Inset;
    private const float Coin = 84;

    /// <summary>Add it before the popup that tells of errors.</summary>
    public static CoinRewardController AddCoinAds(this GameObject canvas)
    {
        var layer = canvas.AddPopupLayer();
        layer.Name = "coin ads";
        var popup = layer.AddPopup(Icon.Ad, Skin.Gold, Width);
        popup.AddText("More coins", TextStyle.Subject, Room, 0.5f);
        var panel = new CoinRewardController { txtCoinBonus = AddBonus(popup) };
        AddCoins(popup);
        panel.txtAvailableCoinAds = popup.AddParagraph("", new(21, Palette.Quiet), Room);
        // This and the button below are never wanted together: the controller shows one or the
        // other by the number of adverts left.
        panel.gEmptyAvailableCoinAds = popup
            .AddParagraph(
                "No ads left today. Tomorrow there are new ones!",
                new(21, Palette.Quiet),
                Room
            )
            .GameObject;
        var watch = popup.AddButton("Watch", Popups.Answer, Skin.Amber, Icon.Ad);
        watch.Clicked.Bind(panel.OnWatchCoinAdsButtonClicked);
        panel.gGetCoinAdsButton = watch.GameObject;
        panel.circleLoading = AddWaiting(popup);
        // Only switches the layer off, so the same sheet can be opened again.
        popup
            .AddButton("Back", Popups.Answer, Skin.Paper)
            .Clicked.Bind(() => layer.SetActive(false));
        // The controller sits on the layer itself, so its Show, which activates its own
        // GameObject, opens the whole sheet.
        return layer.Add(panel);
    }

    private static Label AddBonus(GameObject popup)
    {
        var line = new GameObject("bonus", popup).Add(
            new Row { Spacing = new(14, 0), Align = new(0.5f) }
        );
        // The row is 96 high: the coin's 84 and 12 more, which leaves the coin some space to sway
        // and grow.
        line.Transform.Rectangle!.SizeOffset = new(Room, Coin + 12);
        line.GameObject.AddTreasure(isGem: false, Coin)
            .GameObject.Add(new Swaying { degrees = 5, growth = 0.04f });
        return line.GameObject.AddLabel("", TextStyle.Headline with { Size = 60 });
    }

    /// <summary>The sheet lies over the purse of the screen.</summary>
    private static void AddCoins(GameObject popup)
    {
        var line = new GameObject("coins", popup).Add(new Row { Align = new(0.5f) });
        var counter = line.GameObject.AddCounter(isGems: false, hasMore: false);
        // The row takes its height from the counter, so the counter has to be made first.
        line.Transform.Rectangle!.SizeOffset = new(
            Room,
            counter.Panel.Transform.Rectangle!.SizeOffset.Y
        );
        counter.Panel.Add(new CoinInterface { txtCoin = counter.Amount });
    }

    /// <summary>In place of the button, and as high.</summary>
    private static GameObject AddWaiting(GameObject popup)
    {
        var place = new GameObject("waiting", popup);
        // The same size as the button, so the sheet keeps its layout when one replaces the other.
        place.Add<Rectangle>().SizeOffset = Popups.Answer;
        BusyRing.Add(place, 52).At(Anchor.Middle);
        // Hidden until ClaimCoinAds waits for the server.
        place.SetActive(false);
        return place;
    }
}
