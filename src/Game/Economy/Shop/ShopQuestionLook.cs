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
        stand.Add<Rectangle>().SizeOffset = new(0, Goods.Small.Y + 10);
        var thing = AddThing(sheet);
        var button = sheet.AddPressable("Buy", Pay, Skin.Amber);
        var content = button.AddContent(Pay);
        var style = new TextStyle(Pay.Y * Buttons.TextShare, Skin.Amber.Ink);
        var popup = new ShopConfirmPurchasePopup
        {
            content = layer,
            iconRewardContainer = stand,
            thing = thing,
            thingPicture = thing.InChildren<Image>(includeInactive: true),
            thingName = thing.InChildren<Label>(includeInactive: true),
            verbText = content.AddLabel("", style).MovesWithButton(),
            iconPrice = content.AddPiece("currency", new(38), null).MovesWithButton(fades: true),
            priceText = content.AddLabel("", style).MovesWithButton(),
        };
        // The second press of a double one was meant for what led here.
        button.Clicked.Bind(Glance.Add(layer, popup.OnClickButtonPurchase).End);
        sheet.AddButton("Not now", Popups.Answer, Skin.Paper).Clicked.Bind(popup.Hide);
        root.Add(popup);
    }

    /// <summary>For what lies in no shop: its picture, in light, over its name.</summary>
    private static GameObject AddThing(GameObject sheet)
    {
        var thing = new GameObject("thing", sheet);
        thing.Add(new Column { Align = new(0.5f), Spacing = new(0, 6) });
        thing.Transform.Rectangle!.FitHeight = true;
        thing.AddPicture(new(Picture));
        thing.AddLabel("", TextStyle.Subject, 340, 0.5f);
        return thing;
    }
}
