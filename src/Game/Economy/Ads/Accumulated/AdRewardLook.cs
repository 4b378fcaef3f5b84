/*
 * Builds the popup that thanks for adverts, from one Build for both template paths. Build puts a
 * card on a layer that starts switched off, and AddLamps and AddGift fill the popup's fields for
 * it. The popup itself sits on the root, outside the layer that it switches on and off. Texts and
 * picture stay empty until the popup refreshes them.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Economy;

/// <summary>Posy thanks for adverts.</summary>
internal static class AdRewardLook
{
    private const float Width = 540;
    private const float Room = Width - 2 * Space.Inset;

    /// <summary>The same for both ways to hold the screen: there is room for it on each.</summary>
    public static void Define(World world)
    {
        Templates.Define(world, AdAccumulateRewardPopup.Path, Build);
        Templates.Define(world, AdAccumulateRewardPopup.LandscapePath, Build);
    }

    private static void Build(GameObject root)
    {
        root.BecomeCanvas(EconomyTemplates.ThanksOrder);
        root.Add<KeepsItsSize>();
        var layer = root.AddClosedLayer();
        layer.SetActive(false);
        var popup = new AdAccumulateRewardPopup { container = layer };
        layer.AddVisitor("posy", 0.8f).At(Anchor.Middle, 0, 156);
        var card = layer.AddCard(new(Width, 470)).At(Anchor.Middle, 0, -80);
        popup.titleTxt = card.AddParagraph("", TextStyle.Name with { Size = 27 }, Room);
        popup.titleTxt.At(Anchor.Top, 0, 30);
        AddLamps(card, popup);
        AddGift(card, popup);
        // The button and the back key both lead to Hide, which does nothing while the last lamp is
        // being lit.
        card.AddButton("OK", new(Room, 66), Skin.Amber)
            .TakesBackKey()
            .At(Anchor.Bottom, 0, Space.Inset)
            .Clicked.Bind(popup.Hide);
        card.SettlesIn();
        root.Add(popup);
    }

    private static void AddLamps(GameObject card, AdAccumulateRewardPopup popup)
    {
        const float across = 56;
        int needed = GameConfig.NUM_AD_ACCUMULATE_PER_REWARD;
        // Lamps stand 92 apart, or closer where so many would be wider than Room. Four take 368 if
        // that fits.
        float step = Math.Min(92, Room / needed);
        var line = new GameObject("lamps", card);
        line.Add<Rectangle>().Place(Anchor.Top, new(0, -122), new(Room, 70));
        popup.progress = line.AddBar(new(step * needed, 22), Skin.Fire).At(Anchor.Middle);
        for (int i = 0; i < needed; i++)
        {
            // Centres the row around 0: three lamps at a step of 92 stand at -92, 0 and 92.
            float x = (i - (needed - 1) / 2f) * step;
            line.AddPiece("lamp", new(across), new Lamp(LampState.Out)).At(Anchor.Middle, x);
            // Lies in the same place as the lamp that is out. Only the burning ones go into the
            // list, from left to right, since the popup lights them by index.
            var burning = line.AddPiece("light", new(across), new Lamp(LampState.Burning));
            popup.lamps.Add(burning.At(Anchor.Middle, x).GameObject.SettlesIn());
        }
    }

    private static void AddGift(GameObject card, AdAccumulateRewardPopup popup)
    {
        var well = card.AddPiece("gift", new(Room, 148), new Hole(Ground.Paper, 40))
            .At(Anchor.Top, 0, 212)
            .GameObject;
        popup.rewardIconImg = well.AddPicture(new(120)).At(Anchor.Left, 20);
        popup.rewardIconImg.GameObject.Add(new Swaying { height = 3, degrees = 4 });
        popup.rewardDescriptionTxt = well.AddLabel("", TextStyle.Name, 330);
        // The picture ends at 20 + 120 = 140, so both texts start a little beyond it.
        popup.rewardDescriptionTxt.At(Anchor.Left, 158, 24);
        popup.numRewardRemainTxt = well.AddParagraph(
            "",
            TextStyle.Remark with
            {
                Size = 20,
            },
            330,
            0
        );
        popup.numRewardRemainTxt.At(Anchor.Left, 158, -24);
    }
}
