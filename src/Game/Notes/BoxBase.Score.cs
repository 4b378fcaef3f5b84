using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Notes;

/// <summary>What a note is worth.</summary>
public partial class BoxBase
{
    /// <summary>How many notes of the chart a battle counts it for.</summary>
    internal int combinedNotes;

    public int TotalTouchedNotes => IsLongNote() ? HeldNotes : 1;

    private protected int HeldNotes =>
        (int)MathF.Ceiling(heldDistance / GameConfig.DEFAULT_BOX_SIZE);

    private static int Difficulty => (int)(PresentPlay.ins?.Difficulty ?? default);

    /// <summary>How much a stretch of a long note counts for health.</summary>
    public static int calculateLength(float distance) =>
        Math.Clamp(
            (int)MathF.Ceiling(distance / GameConfig.DEFAULT_BOX_SIZE * 0.5f),
            1,
            GameConfig.MAX_HEALTH_LONG_NOTE_CHANGE
        );

    public int GetHeldNoteCount() =>
        IsLongNote() ? Math.Min(Math.Max(HeldNotes, 0), combinedNotes) : 1;

    /// <summary>Points: what was held, the judgement and the difficulty. A speed boost pays for single notes.</summary>
    public virtual int calculateScore()
    {
        int points = controller!.Score.BonusFor(touchedState) + Difficulty;
        if (IsLongNote())
            return HeldNotes + points;
        return ActiveBoosts.speed ? (int)(ActiveBoosts.GetSpeedRate() * (points + 1)) : points;
    }

    /// <summary>The same for the ranking by performance points.</summary>
    [Promised]
    public int CalculateScorePP() =>
        TotalTouchedNotes + controller!.Score.BonusFor(touchedState) + Difficulty;

    private void Score()
    {
        int points = calculateScore();
        if (isBattleBox)
            controller!.updateScore(GetHeldNoteCount(), lane, combinedNotes, boxID, touchedState);
        else
            controller!.AddScore(points, lane, combinedNotes, boxID, touchedState);
    }
}
