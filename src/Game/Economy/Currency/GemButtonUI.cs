using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>A button that takes its price in gems and then does what it is for.</summary>
public sealed class GemButtonUI : Component
{
    public Label? titleText;
    public Label? numGemText;

    private int gemPrice;
    private Action? onClickCallback;

    /// <param name="title">In the player's language.</param>
    public void SetInfo(string title, int price, Action? onPaid)
    {
        (gemPrice, onClickCallback) = (price, onPaid);
        if (titleText != null)
            titleText.Text = title;
        if (numGemText != null)
            numGemText.Text = price.ToString(CultureInfo.InvariantCulture);
    }

    public void OnClick()
    {
        if (!Balance.Pay(CurrencyType.Gem, gemPrice, () => onClickCallback?.Invoke()))
            ShopController.OfferMore(CurrencyType.Gem, GameObject);
    }
}
