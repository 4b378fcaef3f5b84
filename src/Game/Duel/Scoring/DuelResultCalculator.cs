/*
 * Passes the hits and misses of a duel on to its two players, and compares their scores when
 * CalculateResult is called. The points stay with the players; only the result is kept here.
 */
using Lanternfall.Game.Chart;

namespace Lanternfall.Game.Duel;

public enum DuelResult
{
    Draw = 0,
    FirstPlayerWin = 1,
    SecondPlayerWin = 2,
}

/// <summary>Keeps the scores of both players and decides who has won.</summary>
public sealed class DuelResultCalculator(IDuelPlayer firstPlayer, IDuelPlayer secondPlayer)
    : IDuelGamePlay
{
    public IDuelPlayer FirstPlayer => firstPlayer;
    public IDuelPlayer SecondPlayer => secondPlayer;
    /// <summary>
    /// Draw until CalculateResult has run, as that is the enum's zero. Later hits change it only
    /// through another call.
    /// </summary>
    public DuelResult Result { get; private set; }

    public void FirstPlayerTouched(int notes, JudgementState judgement) =>
        firstPlayer.Touched(notes, judgement);

    public void SecondPlayerTouched(int notes, JudgementState judgement) =>
        secondPlayer.Touched(notes, judgement);

    public void FirstPlayerMissed() => firstPlayer.Miss();

    public void SecondPlayerMissed() => secondPlayer.Miss();

    /// <summary>By the scores alone.</summary>
    public DuelResult CalculateResult() =>
        Result = firstPlayer.Score.CompareTo(secondPlayer.Score) switch
        {
            0 => DuelResult.Draw,
            < 0 => DuelResult.SecondPlayerWin,
            _ => DuelResult.FirstPlayerWin,
        };
}
