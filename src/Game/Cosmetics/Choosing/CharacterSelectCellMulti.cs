using Lanternfall.Engine.Interface;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Cosmetics;

/// <summary>A row of cells.</summary>
public sealed class CharacterSelectCellMulti : ListCell
{
    public List<CharacterSelectCell> cells = [];

    /// <param name="resources">At most as many as there are cells; the others are not seen.</param>
    public void Show(IEnumerable<CharacterResource> resources, CharacterSelect list)
    {
        var shown = resources.ToArray();
        for (int i = 0; i < cells.Count; i++)
        {
            cells[i].GameObject.SetActive(i < shown.Length);
            if (i >= shown.Length)
                continue;
            cells[i].BGSelect = list;
            cells[i].Show(shown[i]);
            list.UpdateStateCell(cells[i]);
        }
    }

    public override void RefreshCellView()
    {
        foreach (var cell in cells)
            if (cell.GameObject.IsActive)
                cell.BGSelect?.UpdateStateCell(cell);
    }
}
