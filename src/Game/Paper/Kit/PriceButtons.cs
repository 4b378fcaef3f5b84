using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Paper;

public static class PriceButtons
{
    /// <summary>A button that tells its price, behind a word that says for what.</summary>
    /// <param name="price">The label of the price.</param>
    public static Button AddPriceButton(
        this GameObject parent,
        Vector2 size,
        CurrencyType currency,
        out Label price,
        string english = ""
    )
    {
        var skin = Skin.Amber;
        var button = parent.AddPressable("price", size, skin);
        var content = button.AddContent(size);
        var style = new TextStyle(size.Y * Buttons.TextShare, skin.Ink);
        if (english != "")
            content.AddText(english, style).MovesWithButton();
        content
            .AddTreasure(currency == CurrencyType.Gem, size.Y * 0.64f)
            .MovesWithButton(fades: true);
        price = content.AddLabel("", style).MovesWithButton();
        return button;
    }
}
