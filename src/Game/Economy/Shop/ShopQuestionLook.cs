/*
 * Builds the popup that asks before a purchase, and hands its parts to a ShopConfirmPurchasePopup.
 * Name, description, verb and price are made empty here, since they depend on the card that the
 * shop passes to Show. The buy button leads through a Glance to OnClickButtonPurchase, the other
 * one straight to Hide.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>The question before something is bought.</summary>
internal static class ShopQuestionLook
{
    private const float Picture = 210;
    private static readonly Vector2 Pay = new(320, 64);

    public static void Build(GameObject root)
    {
        root.BecomeCanvas(EconomyTemplates.QuestionOrder);
        root.Add<KeepsItsSize>();
        var layer = root.SafeArea().AddPopupLayer();
        var sheet = layer.AddPopup(Icon.Bag, Skin.Leaf, 400);
        var stand = new GameObject("goods", sheet);
        stand.Add<Rectangle>();
        var picture = sheet.AddPicture(new(Picture));
        var name = sheet.AddLabel("", TextStyle.Subject, 340, 0.5f);
        var words = sheet.AddParagraph("", TextStyle.Remark with { Size = 20 }, 340);
        var button = sheet.AddPressable("Buy", Pay, Skin.Amber);
        // The initializer below runs from top to bottom, so verb, currency and price are added to
        // the button in that order.
        var content = button.AddContent(Pay);
        // The letters follow the button: their size is a fixed share of its height, 64.
        var style = new TextStyle(Pay.Y * Buttons.TextShare, Skin.Amber.Ink);
        var popup = new ShopConfirmPurchasePopup
        {
            content = layer,
            iconRewardContainer = stand,
            thingPicture = picture,
            nameText = name,
            descriptionText = words,
            verbText = content.AddLabel("", style).MovesWithButton(),
            iconPrice = content.AddPiece("currency", new(38), null).MovesWithButton(fades: true),
            priceText = content.AddLabel("", style).MovesWithButton(),
        };
        // The second press of a double one was meant for what led here.
        button.Clicked.Bind(Glance.Add(layer, popup.OnClickButtonPurchase).End);
        sheet.AddButton("Not now", Popups.Answer, Skin.Paper).Clicked.Bind(popup.Hide);
        // Sits on the root, outside the layer that it gets as its content.
        root.Add(popup);
    }
}
