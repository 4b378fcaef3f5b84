using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;

namespace Lanternfall.Game.Cosmetics;

/// <summary>A stage in the list, and in its corner whoever is at home there.</summary>
public sealed class MapSelectCell : CharacterSelectCell
{
    public Image? scenery;

    public override void Show(CharacterResource shown)
    {
        base.Show(shown);
        if (shown is SongResource { song.weekId: { Length: > 0 } week })
            scenery?.Sprite = World.Resources.Load<Sprite>(LookPictures.OfStage(week));
    }
}
