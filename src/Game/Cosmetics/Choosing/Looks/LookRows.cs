/*
 * Builds the row template from which the wardrobe's lists show their things. AddLookRow makes the
 * row and fills it with cells; AddCell puts each one together from a button, a tile, a name, a
 * price, a check sign and a download button. MakeStage and MakeThing decide which cell class is
 * used and what its picture is. The pieces are handed to a CellLook, which fits them to the cell's
 * state, while clicks go straight to the cell.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// Things to wear, beside each other: each is its picture on coloured paper over its name, and in its corners stands what is
/// between it and the player.
/// </summary>
internal static class LookRows
{
    public static readonly Vector2 Cell = new(188, 176);

    private const float Edge = 8;
    private const float NameHeight = 42;
    private const float Sign = 44;

    /// <param name="columns">1 for lists that are pulled sideways.</param>
    /// <param name="areStages">They show their scenery.</param>
    public static CharacterSelectCellMulti AddLookRow(
        this GameObject templates,
        int columns,
        bool areStages
    )
    {
        var row = new GameObject("row", templates).Add<CharacterSelectCellMulti>();
        // There is one gap less than there are columns, so the last is taken off again: with one
        // column the row is exactly 188 wide.
        row.Rectangle.SizeOffset = new(columns * (Cell.X + Space.Gap) - Space.Gap, Cell.Y);
        for (int i = 0; i < columns; i++)
            row.cells.Add(AddCell(row.GameObject, areStages).InColumn(i, columns));
        return row;
    }

    private static CharacterSelectCell AddCell(GameObject row, bool isStage)
    {
        var button = row.AddPressable("look", Cell, Skin.Paper, 38);
        var owner = button.GameObject;
        var tile = owner.AddPiece("tile", default, null);
        // Leaves 42 at the bottom for the name and 8 on the other sides, so the coloured paper is
        // 172 by 126.
        tile.Rectangle.Fill(new(Edge, NameHeight, Edge, Edge));
        tile.MovesWithButton();
        var cell = isStage ? MakeStage(tile.GameObject) : MakeThing(tile.GameObject);
        cell.txtName = owner.AddLabel("", new(20, Palette.Ink), Cell.X - 24, 0.5f);
        cell.txtName.At(Anchor.Bottom, 0, 9).MovesWithButton();
        // A stage's cell has two pictures. CellLook gets the large scenery to darken, not the
        // small image in the corner; other cells have only their image.
        cell.look = owner.Add(
            new CellLook
            {
                button = button,
                face = owner.InChildren<ButtonFace>(includeInactive: true),
                tile = tile,
                picture = (cell as MapSelectCell)?.scenery ?? cell.image,
                price = PriceTag.Add(owner),
                check = owner.AddCornerSign(Icon.Check, Skin.Leaf),
            }
        );
        button.Clicked.Bind(cell.OnClick);
        AddDownload(owner, cell);
        // The cell joins its object last, when its name, look and download button are set.
        return owner.Add(cell);
    }

    private static void AddDownload(GameObject owner, CharacterSelectCell cell)
    {
        var button = owner
            .AddIconButton(Icon.Download, Skin.Sky, Sign)
            .At(Anchor.BottomRight, Edge, NameHeight - 4);
        button.Clicked.Bind(cell.OnClickDownloadButton);
        cell.downloadButton = button.GameObject;
        // 52 across, so the ring stands out 4 on each side of the button.
        cell.iconLoading = BusyRing.Add(button.GameObject, Sign + 8);
    }

    private static CharacterSelectCell MakeThing(GameObject tile)
    {
        var picture = tile.AddPicture(default);
        picture.Rectangle.Fill(new(6, 4, 6, 4));
        return new CharacterSelectCell { image = picture.MovesWithButton() };
    }

    private static MapSelectCell MakeStage(GameObject tile)
    {
        var scenery = tile.AddFramed(default, LookPictures.OfStage("market")).Covering();
        // The frame is made without a size, and it is the picture's grandparent that has to fill
        // the tile. This relies on how deep AddFramed nests the picture.
        scenery.GameObject.Parent!.Parent!.Transform.Rectangle!.Fill();
        return new MapSelectCell
        {
            scenery = scenery,
            image = tile.AddPicture(new(Sign)).At(Anchor.BottomLeft, -2, -2),
        };
    }
}
