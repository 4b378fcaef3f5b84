/*
 * Builds the card that tells about the chosen week, with covers, text, preview, price and the
 * choice of weeks. It keeps no state: labels, buttons and covers are stored in the
 * BattleController, which fills them later, and clicks are bound to its methods. Texts and the
 * list of weeks start empty.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Battles;

/// <summary>Tells about the chosen week of the lobby, and leads to the others.</summary>
internal static class WeekBill
{
    public const float Height = 168;
    /// <summary>
    /// A third cover would begin at 20 + 2 * 46 = 112 and, being 88 wide, reach 200, beyond the 176
    /// where the words start.
    /// </summary>
    private const int Covers = 2;

    /// <summary>Beside the covers.</summary>
    private const float Words = 176;

    public static GameObject Add(GameObject screen, BattleController lobby)
    {
        var bill = screen.AddCard(new(Space.Width, Height));
        AddCovers(bill, lobby);
        lobby.mapText = bill.AddParagraph("", new(20, Palette.Ink), 230, 0);
        lobby.mapText.At(Anchor.TopLeft, Words, 46);
        lobby.txtNextWeek = bill.AddLabel("", TextStyle.Remark, 220);
        lobby.txtNextWeek.At(Anchor.BottomLeft, Words, 16);
        var preview = bill.AddIconButton(Icon.Eye, Skin.Paper, 72).At(Anchor.Right, 30, -12);
        preview.Clicked.Bind(lobby.OnPreviewMapBtnClicked);
        // Preview and purchase share the right side at the same height. The lobby gets the
        // GameObject of each, so that it can show one without the other.
        lobby.previewWeekBtn = preview.GameObject;
        var buy = bill.AddPriceButton(new(144, 58), CurrencyType.Coin, out lobby.txtUnlockPrice);
        buy.At(Anchor.Right, Space.Inset, -12).Clicked.Bind(lobby.OnUnlockWeekByCoinButtonClicked);
        lobby.gUnlockByCoin = buy.GameObject;
        AddChoice(bill, lobby);
        return bill;
    }

    /// <summary>Like cards in a hand.</summary>
    private static void AddCovers(GameObject bill, BattleController lobby)
    {
        // Runs backwards so that the first cover is added last. It lies at 20, turned by 6, and
        // the second at 66, turned by -6.
        for (int i = Covers - 1; i >= 0; i--)
        {
            var cover = bill.AddPicture(new(88)).At(Anchor.Left, 20 + i * 46, -6 - i * 4);
            cover.Transform.LocalRotation = 6 - i * 12;
            // Inserting at the front undoes the backward order: covers[0] is the first cover
            // again.
            lobby.covers.Insert(0, cover);
        }
    }

    /// <summary>Stands on the upper edge of the bill, between the ways to the weeks beside it.</summary>
    private static void AddChoice(GameObject bill, BattleController lobby)
    {
        var weeks = bill.AddDropDown(270, []);
        weeks.At(Anchor.Top, 0, -23);
        lobby.weekDropdown = weeks.GameObject.Add(new WeekDropdown { dropdown = weeks });
        // The drop-down is 270 wide and so reaches 135 to either side of the middle. At 185 the
        // centres of the arrows lie 50 beyond its ends.
        lobby.prevWeek = AddArrow(Icon.Back, -185, lobby.PrevWeek);
        lobby.nextWeek = AddArrow(Icon.Forward, 185, lobby.NextWeek);

        GameObject AddArrow(Icon icon, float x, Action step)
        {
            var arrow = bill.AddIconButton(icon, Skin.Paper).At(Anchor.Top, x, -30);
            arrow.Clicked.Bind(step);
            return arrow.GameObject;
        }
    }
}
