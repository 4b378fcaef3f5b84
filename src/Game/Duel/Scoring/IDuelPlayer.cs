using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Songs;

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

/// <summary>One of the two, and how he does.</summary>
public interface IDuelPlayer
{
    [Promised]
    string Id { get; }

    [Promised]
    string Name { get; }

    /// <summary>Such as "P1".</summary>
    string ShortName { get; }

    /// <summary>Of his singer.</summary>
    Sprite? Icon { get; }
    int TotalNotes { get; }
    int TotalBoxes { get; }

    /// <summary>Wrong taps are misses too.</summary>
    Tally Tally { get; }
    int MissCount => Tally.Miss;

    /// <summary>Notes that were hit, less the misses: it may be below 0.</summary>
    int HitCount { get; set; }
    int PerfectCount => Tally.Perfect;
    int GoodCount => Tally.Good;
    int CoolCount => Tally.Cool;
    int BadCount => Tally.Bad;
    float HealthPerNote { get; }
    int Score { get; }

    /// <summary>Hits since the last miss.</summary>
    int Combo { get; set; }

    /// <summary>Makes up for a song that gives one player more notes than the other.</summary>
    [Promised]
    float ScoreMultiplier { get; }

    /// <param name="notes">How many notes the hit counts for.</param>
    void Touched(int notes, JudgementState judgement);

    void Miss();
}
