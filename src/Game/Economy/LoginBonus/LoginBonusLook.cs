/*
 * Builds the login bonus popup as a house: a card with a roof, a column for the floors, and a foot
 * with a button or a farewell. Build makes one switched-off template for a floor and one for a
 * day, and gives them to LoginBonusPopup together with the parts that it switches or writes on.
 * The popup later copies a floor for each row of days and a day for each window, and
 * LoginBonusItem lights the windows.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

/// <summary>A house in which one more window is lit on every day that the player comes.</summary>
internal static class LoginBonusLook
{
    /// <summary>Over the menu, and over a gacha box that opens by itself.</summary>
    private const int Order = 4;
    private const float Width = 560;
    private const float Height = 716;
    private const float RoofHeight = 118;
    private const float Gap = 16;
    private const float FloorHeight = 178;

    private static readonly TextStyle DayName = TextStyle.Title with { Size = 19 };
    private static readonly TextStyle Amount = TextStyle.Title with { Size = 30 };

    public static void Build(GameObject root)
    {
        root.BecomeCanvas(Order);
        var layer = root.AddPopupLayer();
        var house = layer.AddCard(new(Width, Height)).At(Anchor.Middle, 0, -50);
        house.SettlesIn();
        var popup = new LoginBonusPopup
        {
            content = layer,
            container = AddFloors(house),
            rowTemplate = AddFloorTemplate(house),
            itemTemplate = AddDayTemplate(house),
        };
        house.AddDancer("wick", 0.8f).At(Anchor.Top, -120, -70);
        // The roof is 560 + 44 = 604 wide, so it juts out 22 on either side of the card. Raised by
        // its own height less 16, it still overlaps the card's upper edge by 16.
        house
            .AddPiece("roof", new(Width + 44, RoofHeight), new Roof())
            .At(Anchor.Top, 0, 16 - RoofHeight);
        popup.loginDayTxt = house
            .AddLabel("", TextStyle.Title with { Size = 40 }, 400, 0.5f)
            .At(Anchor.Top, 0, -62);
        AddFoot(house, popup);
        var close = layer.AddIconButton(Icon.Close, Skin.Paper).TakesBackKey();
        close.At(Anchor.TopRight, Space.Edge, 26).Clicked.Bind(popup.Hide);
        // Once there is nothing to collect, that is all that is left to do.
        close.GameObject.Add<MainButton>();
        // The popup belongs on the root and not on the layer: LoginBonusController looks for it on
        // the object that it made, and Hide switches the layer off.
        root.Add(popup);
    }

    private static GameObject AddFloors(GameObject house)
    {
        var floors = new GameObject("days", house);
        floors.Add(new Column { FillAcross = true, Spacing = new(0, Gap) });
        // Three floors of 178 with two gaps of 16 need 566 of these 580, which is room for nine
        // days at three in a row. A fourth floor would need 760, so a longer campaign calls for
        // other sizes.
        floors.Transform.Rectangle!.Place(Anchor.Top, new(0, -34), new(Width - 56, 580));
        return floors;
    }

    private static GameObject AddFloorTemplate(GameObject house)
    {
        // Kept in the house and not among the floors, as it is no row of its own: Fill copies it
        // into the column for each row of days.
        var floor = new GameObject("floor", house);
        floor.Add(new Row { FillAcross = true, Spacing = new(Gap, 0) });
        floor.Transform.Rectangle!.SizeOffset = new(0, FloorHeight);
        floor.SetActive(false);
        return floor;
    }

    private static GameObject AddDayTemplate(GameObject house)
    {
        // It has neither size nor artwork yet. The row gives it its width, shared with the other
        // days there, and LoginBonusItem.ShowState sets the window, lit or dark.
        var window = house.AddPiece("day", default, null);
        window.Rectangle.Grow = 1;
        var day = window.GameObject;
        var item = new LoginBonusItem
        {
            window = window,
            iconDay = day.AddPiece("light", new(164), new Halo(SKColors.White, 1))
                .At(Anchor.Middle, 0, -6),
            iconReward = day.AddPicture(new(112, 104)).At(Anchor.Middle, 0, 12),
            numText = day.AddLabel("", Amount, 120, 0.5f).At(Anchor.Middle, 0, -28),
            iconRewardClaimed = day.AddPiece(
                    "collected",
                    new(46),
                    new RoundSign(Icon.Check, Skin.Leaf)
                )
                .At(Anchor.Middle, 0, 12)
                .GameObject,
            txtDay = day.AddLabel("", DayName, 140, 0.5f).At(Anchor.Bottom, 0, 12),
            button = day.Add(new Button { IsForFingers = true }).Sounding(),
        };
        item.button.Clicked.Bind(item.ClaimReward);
        day.Add(item);
        day.SetActive(false);
        return day;
    }

    /// <summary>What can be done today, or what tomorrow brings.</summary>
    private static void AddFoot(GameObject house, LoginBonusPopup popup)
    {
        var claim = house.AddButton("Collect", new(320, 66), Skin.Amber).At(Anchor.Bottom, 0, 24);
        claim.Clicked.Bind(popup.Claim);
        popup.btnClaim = claim.GameObject;
        var farewell = house.AddParagraph(
            "Tomorrow another window lights up for you.",
            new(22, Palette.Quiet),
            Width - 80
        );
        // Button and farewell share the foot of the house, so the popup needs both:
        // RefreshClaimButton switches one on and the other off.
        popup.farewell = farewell.At(Anchor.Bottom, 0, 36).GameObject;
    }
}
