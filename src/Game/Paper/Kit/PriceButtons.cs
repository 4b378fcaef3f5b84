using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Paper;

/// <summary>Buttons that tell what they cost.</summary>
public static class PriceButtons
{
    /// <param name="price">The label of the price.</param>
    /// <param name="english">What one gets, if that needs a word.</param>
    /// <param name="icon">Stands first.</param>
    public static Button AddPriceButton(
        this GameObject parent,
        Vector2 size,
        Currency currency,
        out Label price,
        string english = "",
        Icon? icon = null
    )
    {
        var skin = Skin.Amber;
        var button = parent.AddPressable("price", size, skin);
        var content = button.AddContent(size);
        var style = new TextStyle(size.Y * Buttons.TextShare, skin.Ink);
        if (icon is { } sign)
            content.AddIcon(sign, size.Y * Buttons.IconShare, skin.Ink).MovesWithButton();
        if (english != "")
            content.AddText(english, style).MovesWithButton();
        content.AddCurrency(currency, size.Y * 0.64f).MovesWithButton(fades: true);
        price = content.AddLabel("", style).MovesWithButton();
        return button;
    }

    public static Painting AddCurrency(this GameObject parent, Currency currency, float across) =>
        currency switch
        {
            Currency.Coins => parent.AddTreasure(isGem: false, across),
            Currency.Gems => parent.AddTreasure(isGem: true, across),
            Currency.Energy => parent.AddIcon(Icon.Energy, across, Palette.Hex("#C4541B")),
            Currency.Ad => parent.AddIcon(Icon.Ad, across, Palette.AmberLight),
            _ => parent.AddIcon(Icon.Calendar, across, Palette.AmberLight),
        };
}
