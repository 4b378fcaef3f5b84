/*
 * Guards the tie between the charts of a song and the best scores made on them. One test
 * recomputes the mark of each song from its chart files; the other starts a level state and sees
 * which best scores outlive the comparison of marks.
 */
using System.Security.Cryptography;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Songs;

/// <summary>Songs may get other charts, on which the best scores of the old ones can't be reached.</summary>
public sealed class OldChartTests : GameTest
{
    private List<Song> Songs => World.Resources.Load<SongData>("SongData")!.listSong;

    /// <summary>Whoever changes a chart by hand lets "dotnet run --project tools/Music -- catalogue" write the new mark.</summary>
    [Fact]
    public void EverySongHasTheMarkOfItsCharts()
    {
        foreach (var song in Songs)
        {
            // The bytes are joined in this order and missing files are skipped, so another order
            // would give another hash for the same charts.
            var charts = new[] { "", "-easy", "-hard" }
                .Select(ending =>
                    Path.Combine(World.ContentFolder, "Level", song.GetFileId() + ending + ".json")
                )
                .Where(File.Exists)
                .SelectMany(File.ReadAllBytes);
            var hash = Convert.ToHexStringLower(SHA256.HashData(charts.ToArray()));
            // The length is checked as well, because an empty mark would be the start of any hash.
            Assert.True(hash.StartsWith(song.chart) && song.chart.Length == 8, song.id);
        }
    }

    [Fact]
    public void TheBestScoreOnAnotherChartIsForgotten()
    {
        var (same, other, unmarked) = (Songs[1], Songs[2], Songs[3]);
        LocalProgressStore.SetScoredChart(same.id, same.chart);
        LocalProgressStore.SetScoredChart(other.id, "another");
        foreach (var song in new[] { same, other, unmarked })
            LocalProgressStore.SetHighScoreIfHigher(GameMode.FreePlay, song.id, 900);

        // Marks and scores must be stored before this line, since adding the level state is what
        // compares them. A song without a stored mark loses its score like one with a wrong mark.
        new GameObject("level").Add<LevelController>();
        Assert.Equal((900, 0, 0), (BestOf(same), BestOf(other), BestOf(unmarked)));
        Assert.Equal(other.chart, LocalProgressStore.GetScoredChart(other.id));

        static int BestOf(Song song) => LocalProgressStore.GetHighScore(GameMode.FreePlay, song.id);
    }
}
