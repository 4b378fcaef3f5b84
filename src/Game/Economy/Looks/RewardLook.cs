using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Economy;

/// <summary>Something won, in the light, with what there is to say about it on a card below.</summary>
internal static class RewardLook
{
    private const float Width = 420;
    private const float Picture = 290;

    /// <summary>The same for both ways to hold the screen: there is room for it on each.</summary>
    public static void Define(World world)
    {
        Templates.Define(world, RewardReceivedPopup.Path, Build);
        Templates.Define(world, RewardReceivedPopup.LandscapePath, Build);
    }

    private static void Build(GameObject root)
    {
        root.BecomeCanvas(EconomyTemplates.RewardOrder);
        root.Add<KeepsItsSize>();
        var popup = new RewardReceivedPopup();
        var layer = popup.content = root.AddClosedLayer();
        layer.SetActive(false);
        var glance = Glance.Add(layer, popup.Hide);
        layer.Add<Button>().TakesBackKey().Clicked.Bind(glance.End);
        Radiance.Add(layer, 1000, 640, 110);
        var card = layer.AddCard(new(Width, 0)).At(Anchor.Middle, 0, -60);
        card.Transform.Rectangle!.FitHeight = true;
        card.Add(
            new Column
            {
                Padding = new(Space.Inset, Space.Inset, Space.Inset, Picture / 2 + 14),
                Spacing = new(0, 12),
                FillAcross = true,
            }
        );
        AddPicture(card, popup);
        popup.numText = card.AddLabel("", TextStyle.Headline with { Size = 66 }, 300, 0.5f);
        popup.rewardText = card.AddParagraph("", TextStyle.Name, 340);
        popup.guideText = card.AddParagraph("", new(21, Palette.Quiet), 340);
        card.AddButton("OK", new(300, 62), Skin.Amber).Clicked.Bind(glance.End);
        card.SettlesIn();
        root.Add(popup);
    }

    private static void AddPicture(GameObject card, RewardReceivedPopup popup)
    {
        var place = new GameObject("won", card);
        var rectangle = place.Add<Rectangle>();
        rectangle.IsFree = true;
        rectangle.Place(Anchor.Top, new(0, Picture / 2), new(Picture));
        place.Add(
            new Swaying
            {
                height = 6,
                degrees = 4,
                growth = 0.04f,
            }
        );
        popup.rewardIcon = place.AddPicture(new(Picture)).At(Anchor.Middle);
        popup.container = popup.rewardIcon.GameObject;
        popup.cover = place.AddPicture(new(Picture * 0.66f)).At(Anchor.Middle);
        popup.gift = place.AddRosette(Icon.Gift, Skin.Berry, Picture * 0.6f).At(Anchor.Middle);
    }
}
