using Lanternfall.Game.Chart;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>How the player does in a song. What others will ask for is kept in the record of the play at once.</summary>
internal sealed class SongScore(GameController game)
{
    public Tally Tally
    {
        get => game.PlayRecord.Tally;
        private set => game.PlayRecord.Tally = value;
    }

    public int Points
    {
        get => game.PlayRecord.score;
        private set => game.PlayRecord.score = value;
    }

    /// <summary>Notes of the player in a row that were hit.</summary>
    public int Combo { get; private set; }

    /// <summary>Notes of the player that have left the lanes.</summary>
    public int Passed { get; private set; }

    /// <inheritdoc cref="Tally.TopPercent"/>
    public int TopPercent => Tally.TopPercent(Passed);

    public void CountHit(JudgementState judgement)
    {
        ActiveBoosts.UseUp();
        Tally = Tally.With(judgement);
        Combo++;
        var ranking = game.RankingPoints.Counted;
        ranking.maxCombo = Math.Max(ranking.maxCombo, Combo);
    }

    public void CountMiss() => Tally = Tally with { Miss = Tally.Miss + 1 };

    public void CountPassed()
    {
        ActiveBoosts.UseUp();
        Passed++;
    }

    public void EndCombo() => Combo = 0;

    /// <summary>What a judgement is worth. A perfect one counts the combo, itself included.</summary>
    public int BonusFor(JudgementState judgement) =>
        judgement switch
        {
            JudgementState.PERFECT => Combo + GameController.SCORE_TOUCHED_PERFECT - 1,
            JudgementState.GOOD => GameController.SCORE_TOUCHED_GOOD,
            JudgementState.COOL => GameController.SCORE_TOUCHED_COOL,
            _ => 0,
        };

    /// <summary>Nothing changes while the game plays by itself.</summary>
    public void Set(int points)
    {
        if (PresentPlay.ins?.Start.PlaysItself == true)
            return;
        Points = points;
        game.gameUI?.UpdateScoreInfo();
    }

    public void Lose(int points) => Points = Math.Max(0, Points - points);

    /// <summary>With what was counted in another scene. The record of the play has the rest.</summary>
    public void GoOn(SongScore before) => (Combo, Passed) = (before.Combo, before.Passed);

    /// <summary>For songs in which somebody else has counted.</summary>
    public void Take(Tally counted) => Tally = counted;

    /// <summary>Lets the stage answer to how well it goes.</summary>
    public void TellStage()
    {
        foreach (var handler in game.mapData?.listGameAccuracyChangeHandlers ?? [])
            if (handler.GameObject.IsActive)
                handler.OnGameValueChange(Tally.Accuracy);
    }

    public void Reset() => (Tally, Points, Combo, Passed) = (default, 0, 0, 0);
}
