using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>The question before something is bought.</summary>
internal static class ShopQuestionLook
{
    private static readonly Vector2 Pay = new(300, 60);

    public static ShopConfirmPurchasePopup Add(GameObject screen)
    {
        var layer = screen.AddPopupLayer();
        var sheet = layer.AddPopup(Icon.Bag, Skin.Leaf, 400);
        var stand = new GameObject("goods", sheet);
        stand.Add<Rectangle>().SizeOffset = new(0, Goods.Small.Y + 10);
        var button = sheet.AddPressable("Buy", Pay, Skin.Amber);
        var content = button.AddContent(Pay);
        var style = new TextStyle(Pay.Y * Buttons.TextShare, Skin.Amber.Ink);
        var popup = new ShopConfirmPurchasePopup
        {
            content = layer,
            iconRewardContainer = stand,
            verbText = content.AddLabel("", style).MovesWithButton(),
            iconPrice = content.AddPiece("currency", new(38), null).MovesWithButton(fades: true),
            priceText = content.AddLabel("", style).MovesWithButton(),
        };
        button.Clicked.Bind(popup.OnClickButtonPurchase);
        sheet.AddButton("Not now", Popups.Answer, Skin.Paper).Clicked.Bind(popup.Hide);
        return layer.Add(popup);
    }
}
