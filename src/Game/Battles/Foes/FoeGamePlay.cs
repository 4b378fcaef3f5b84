using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Online;

namespace Lanternfall.Game.Battles;

/// <summary>The other side of a battle: how each of its notes went, and what that adds up to.</summary>
public abstract class FoeGamePlay(BaseUser foe) : BattleScore
{
    public BaseUser Foe { get; } = foe;

    public override float Accuracy => Tally.Accuracy;

    public abstract void MarkBoxMissed(BoxBase box);

    /// <summary>Plays a note that has come to the hit line. Gives the notes that it hit, or 0 or less for a miss.</summary>
    /// <param name="healthRate">The player's share of the health.</param>
    public abstract int JudgeFoeBox(BoxBase box, float boxSpeed, float healthRate);
}
