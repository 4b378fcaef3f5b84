using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Cosmetics;

/// <summary>
/// A strip of things leaves the stage above it room. Where that is seen large beside the screen, they stand in rows instead, and
/// more of them are seen at once.
/// </summary>
internal sealed class StripOrGrid : Component
{
    public const int Columns = 3;

    public required CharacterSelect list;
    public required StageFraming framing;

    /// <summary>Below the things.</summary>
    public required Rectangle sheet;

    /// <summary>Of a strip and of a grid.</summary>
    public required CharacterSelectCellMulti one;

    /// <inheritdoc cref="one"/>
    public required CharacterSelectCellMulti many;

    /// <summary>At the lower corner of the stage, if there is anything.</summary>
    public GameObject? sign;

    private bool isGrid;

    /// <summary>Notes are coloured where the stage of a strip is.</summary>
    private bool HasRows =>
        StageBeside.HasRoom(World) && list is not ListNoteSelect { IsColouring: true };

    protected override void OnEnabled() => Follow();

    protected override void OnLateFrame() => Follow();

    private void Follow()
    {
        framing.isOnlyBeside = HasRows;
        if (isGrid == HasRows)
            return;
        isGrid = HasRows;
        if (isGrid)
            StandInRows();
        else
            StandInLine();
        list.cellView = isGrid ? many : one;
        list.sliderBar!.GameObject.SetActive(!isGrid);
        list.scroller!.Reload();
        list.scroller.ClearSpareCells();
    }

    private void StandInLine()
    {
        Wardrobe.PlaceStrip(list.scroller!, sheet);
        list.guideText!.GameObject.Parent!.At(Anchor.Bottom, 0, Wardrobe.LowSheet + 8);
        sign?.At(Anchor.BottomRight, Space.Edge, Wardrobe.LowSheet + 20);
    }

    private void StandInRows()
    {
        Wardrobe.PlaceRows(list.scroller!, sheet);
        list.guideText!.GameObject.Parent!.At(Anchor.Top, 0, Wardrobe.HeadRoom - 50);
        sign?.At(Anchor.TopRight, Space.Edge, Wardrobe.HeadRoom - 76);
    }
}
