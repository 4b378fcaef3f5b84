namespace Lanternfall.Game.Gameplay;

/// <summary>Mistakes, for which other ways to play have rules of their own.</summary>
public partial class GameController
{
    internal Mistakes Mistakes => field ??= new(this);

    /// <inheritdoc cref="Mistakes.Made"/>
    public event BoxEvent? onMissOrWrongTapBox
    {
        add => Mistakes.Made += value;
        remove => Mistakes.Made -= value;
    }

    /// <summary>A press on a lane without a note.</summary>
    public virtual void MissPressButton(int lane, bool isSecondLaneSet) =>
        Mistakes.Press(lane, isSecondLaneSet);

    public virtual void MissNote(
        int boxId,
        int lane,
        int combinedNotes,
        int damage,
        string noteTag
    ) => Mistakes.Miss(lane, damage, noteTag);
}
