namespace Lanternfall.Game.Notes;

/// <summary>A note of an online battle: it counts as many notes as fit into it.</summary>
public sealed class BattleBoxBase : BoxBase
{
    public override void setScaleBox(float size)
    {
        base.setScaleBox(size);
        CountCombinedNotes();
    }

    public override int calculateScore() =>
        sizeY > 0 ? Math.Min(Math.Max(HeldNotes, 0), combinedNotes) : 1;
}
