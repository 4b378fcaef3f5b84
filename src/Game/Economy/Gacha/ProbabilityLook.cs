/*
 * Builds the popup that lists the chances of a gacha box. Add lays out a sheet with a grid of two
 * columns, has AddRow make one row template for each skin in Rarities.Skins, and hands both to the
 * popup, which it puts on the layer. When shown, the popup copies the template whose index is the
 * reward's rarity, so the order of the skins decides which paper a reward gets.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using SkiaSharp;

namespace Lanternfall.Game.Economy;

/// <summary>The sheet that tells what may be in a gacha box: the rarer a thing is, the nobler its paper.</summary>
internal static class ProbabilityLook
{
    private const float Width = 500;

    private static readonly Vector2 Row = new(226, 92);

    public static GachaRewardProbabilityPopup Add(GameObject screen)
    {
        var layer = screen.AddPopupLayer();
        var sheet = layer.AddPopup(Icon.Info, Skin.Sky, Width);
        var list = new GameObject("chances", sheet);
        list.Add(
            new Grid
            {
                Columns = 2,
                CellSize = Row,
                Spacing = new(12),
            }
        );
        list.Transform.Rectangle!.FitHeight = true;
        // The templates hang on the layer and not in the list, because Show destroys all children
        // of the list before it fills it.
        var popup = new GachaRewardProbabilityPopup
        {
            content = layer,
            listProbabilityParent = list,
            rowTemplates = [.. Rarities.Skins.Select(skin => AddRow(layer, skin))],
        };
        sheet.AddButton("OK", Popups.Answer, Skin.Amber).Clicked.Bind(popup.Hide);
        return layer.Add(popup);
    }

    private static GameObject AddRow(GameObject layer, Skin skin)
    {
        var row = layer.AddPiece("chance", Row, new Sheet(skin, 36, Lift: 5)).GameObject;
        var style = TextStyle.Figure with { Color = SKColors.White };
        row.Add(
            new GachaRewardProbabilityItemUI
            {
                background = row.AddPicture(Row).At(Anchor.Middle),
                icon = row.AddPicture(new(86, 80)).At(Anchor.Left, 10),
                probabilityText = row.AddLabel("", style, 112, 1).At(Anchor.Right, 14, 18),
                nameText = row.AddParagraph("", new(17, SKColors.White), 122, 1)
                    .At(Anchor.Right, 14, -20),
            }
        );
        // Only the copies are to be seen; Show switches each of them on.
        row.SetActive(false);
        return row;
    }
}
