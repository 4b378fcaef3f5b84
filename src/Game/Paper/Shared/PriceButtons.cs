/*
 * Builds buttons that show a price. For an advert AddPay returns a plain button at once; otherwise
 * it fills a row on a pressable with an optional icon, an optional word, the picture of the
 * currency and the amount. AddCurrency chooses that picture and can be used without a button.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Buttons that tell what they cost.</summary>
internal static class PriceButtons
{
    private const float TextShare = 0.5f;

    /// <param name="english">What one gets, if that needs a word. An advert is watched.</param>
    /// <param name="icon">Stands first.</param>
    public static Button AddPay(
        this GameObject parent,
        Vector2 size,
        Price price,
        string english = "",
        Icon? icon = null
    )
    {
        // An advert has no amount to show, so the row is skipped. The icon handed in is not used
        // here.
        if (price.Currency == Currency.Ad)
            return parent.AddButton(english == "" ? "Watch" : english, size, Skin.Amber, Icon.Ad);
        // "pay" only names the object; an empty word adds no text to the row.
        var button = parent.AddPressable(english == "" ? "pay" : english, size, Skin.Amber);
        // Measures are shares of the height: a button 80 high gets a padding of 24, gaps of 9.6
        // and letters of 40.
        var row = new GameObject("content", button.GameObject).Add(
            new Row
            {
                Align = new(0.5f),
                FillAcross = true,
                Padding = new(size.Y * 0.3f, 0),
                Spacing = new(size.Y * 0.12f, 0),
            }
        );
        row.Transform.Rectangle!.Fill();
        var content = row.GameObject;
        var style = new TextStyle(size.Y * TextShare, Skin.Amber.Ink);
        if (icon is { } sign)
            content.AddIcon(sign, size.Y * 0.58f, style.Color).MovesWithButton();
        if (english != "")
            content.AddText(english, style).MovesWithButton();
        content.AddCurrency(price.Currency, size.Y * 0.62f).MovesWithButton(fades: true);
        content.AddLabel(price.Amount, style).MovesWithButton();
        return button;
    }

    /// <summary>
    /// An event, like any value without a line of its own, gets the calendar.
    /// </summary>
    public static Painting AddCurrency(this GameObject parent, Currency currency, float across) =>
        currency switch
        {
            Currency.Coins => parent.AddTreasure(isGem: false, across),
            Currency.Gems => parent.AddTreasure(isGem: true, across),
            Currency.Tickets => parent.AddIcon(Icon.Ticket, across, Skin.Berry.Bottom),
            Currency.Energy => parent.AddIcon(Icon.Energy, across, Palette.Hex("#C4541B")),
            Currency.Ad => parent.AddIcon(Icon.Ad, across, Palette.AmberLight),
            _ => parent.AddIcon(Icon.Calendar, across, Palette.AmberLight),
        };
}
