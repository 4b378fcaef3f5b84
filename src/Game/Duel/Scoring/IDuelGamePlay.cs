namespace Lanternfall.Game.Duel;

/// <summary>A duel as its result screen sees it.</summary>
public interface IDuelGamePlay
{
    /// <summary>Who plays the notes that are the player's in other ways to play.</summary>
    IDuelPlayer FirstPlayer { get; }

    /// <summary>Who plays those of the opponent.</summary>
    IDuelPlayer SecondPlayer { get; }
    DuelResult Result { get; }
}
