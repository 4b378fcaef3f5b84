/*
 * Plays the main catalogue through on paper at four difficulties and collects the songs in which
 * two flawless players would not tie. Each chart is loaded, DuelLevelSummary gives the number and
 * worth of either side's notes, and Sing turns both into a score. The list must stay empty.
 */
using Lanternfall.Game.Chart;
using Lanternfall.Game.Duel;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Chart;

namespace Lanternfall.Game.Tests.Duel;

public sealed class DuelFairnessTests : ChartTest
{
    /// <summary>In every song, whichever part one of them has.</summary>
    [Theory]
    [InlineData(GameDifficulty.easy)]
    [InlineData(GameDifficulty.normal)]
    [InlineData(GameDifficulty.hard)]
    [InlineData(GameDifficulty.hell)]
    public void TwoWhoMissNothingComeToTheSameScore(GameDifficulty difficulty)
    {
        Level.Play.ChooseDifficulty(difficulty);
        var unfair = new List<string>();
        foreach (var song in Level.Catalogue.Main!.listSong)
        {
            if (song.IsGameModeSkipped(GameMode.TwoBrawler))
                continue;
            Loaded.Init(song.id, song.GetFileId() + Level.Play.Difficulty.GetEnding(), null);
            var summary = new DuelLevelSummary(Loaded);
            int first = Sing(summary.playerBoxes, summary.playerWorth);
            int second = Sing(summary.opponentBoxes, summary.opponentWorth);
            // A tie at 0 to 0 is reported too, since a chart without notes for anyone would
            // otherwise pass as fair.
            if (first != second || first == 0)
                unfair.Add($"{song.id}: {first} to {second}");
        }
        Assert.Empty(unfair);
    }

    private static int Sing(int notes, double worth)
    {
        var player = new DuelPlayerState("", "", notes, notes, null, 1) { worth = worth };
        for (int i = 0; i < notes; i++)
            player.Touched(1, JudgementState.PERFECT);
        return player.Score;
    }
}
