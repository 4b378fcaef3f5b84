using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Songs;

/// <summary>A result to look at where no song was played, such as when the result screen is opened by itself.</summary>
public partial class DataTransaction
{
    private const int SampleScore = 123;

    public void FillSampleResult()
    {
        (topPercent, gameAccuracy, ratingFC) = (1, 100, "FC");
        (coinBonus, xCoinTimes) = (100, 1);
        (gameResult, ratingLevel) = (SongResult.WIN, Rating.Perfect);
        matchRecorder = new GamePlayRecord
        {
            accuracy = gameAccuracy,
            Tally = new(100, 212, 123, 121, 121),
            score = SampleScore,
            difficulty = GameDifficulty.normal,
            date = World.Current.Device.Now,
            week = 1,
            weekId = "1",
            songId = "1",
            isClearWeek = true,
            gameMode = GameMode.FreePlay,
        };
        LevelController.ins?.Score.Add(SampleScore, skipStoring: true);
    }

    /// <summary>One that leaves something to wish for.</summary>
    public void InitDataForTestCase()
    {
        FillSampleResult();
        matchRecorder!.accuracy = 60;
        ratingLevel = Rating.Good;
    }
}
