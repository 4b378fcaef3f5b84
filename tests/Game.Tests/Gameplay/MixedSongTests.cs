using Lanternfall.Engine.Input;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class MixedSongTests : SongTest
{
    private static readonly Key[] Keys =
    [
        Key.LeftArrow,
        Key.DownArrow,
        Key.UpArrow,
        Key.RightArrow,
    ];

    /// <summary>Seven hits, a miss and a press on an empty lane. What they are worth was worked out by hand.</summary>
    [Fact]
    public void AMixOfHitsAndMissesGivesWhatItIsWorth()
    {
        Start();
        // What goals pay is another sum.
        GameConfig.IS_REWARD_ACHIEVEMENT_ENABLED = 0;
        int coins = LocalProgressStore.GetPlayerCoin();
        Write((0, 0), (1, 0), (2, 0), (3, 0), (0, 1), (1, 0), (2, 0), (3, 0));

        Hit(0, late: 0); // perfect: 2 + combo 1, and 1 for normal difficulty
        Hit(1, late: 0.1f); // good: 2 + 1
        Hit(2, late: -0.13f); // cool: 1 + 1
        Hit(3, late: 0.2f); // bad: 1
        Hit(0, late: 0, held: 1.1f); // perfect: 2 + combo 5 + 1, and 4 for a hold of 5 units
        Assert.Equal((4 + 3 + 2 + 1 + 12, 5), (Game.Score.Points, Game.Score.Combo));
        // From the middle of 64, one for each hit and one for the hold.
        Assert.Equal(38, Game.healthBar!.currentHealth);
        Driver.WaitFor(() => Game.Score.Tally.Miss == 1, "a note to be missed", 3);
        // As long as it is there, a press may still have been meant for it.
        Driver.WaitFor(() => !Notes().Exists(note => note.isTriggerMissed), "it to be gone", 3);
        Driver.Press(Key.LeftArrow, 0.05);
        Assert.Equal((2, 0), (Game.Score.Tally.Miss, Game.Score.Combo));
        Assert.Equal(35, Game.healthBar.currentHealth);
        Hit(2, late: 0); // 4
        Hit(3, late: 0); // 5
        Driver.Wait(1);
        Game.SkipTime(Game.musicController!.GetTotalTimePlay() - Music - 1);
        Driver.Scene(SceneController.SCENE_GAME_RESULT, 10);

        var last = DataTransaction.Instance;
        Assert.Equal(
            (4, 1, 1, 1, 2),
            (last.perfectCount, last.goodCount, last.coolCount, last.badCount, last.missCount)
        );
        Assert.Equal(22 + 9, last.matchRecorder!.score);
        // (4 + 0.75 + 0.5 + 0.25) of 9
        Assert.Equal(61.11f, last.gameAccuracy);
        Assert.Equal(("D", "SDCB"), (last.ratingAccuracy, last.ratingFC));
        // Six of nine were clear hits.
        Assert.Equal(Rating.Good, last.ratingLevel);
        // 200 - 2 * 61.11 - half of 50, for four perfect ones of eight notes
        Assert.Equal(52, last.topPercent);
        Assert.Equal(coins + 2 * 25, LocalProgressStore.GetPlayerCoin());
    }

    private void Hit(int lane, float late, float held = 0.05f)
    {
        Driver.WaitFor(() => Notes().Exists(IsDue), "a note to come", 5);
        Driver.Press(Keys[lane], held);

        bool IsDue(BoxBase note) =>
            note.lane == lane
            && !note.isTouched
            && note.boxPosition.Y - Game.TapAreas.Falling.Position.Y <= -late * Game.Travel.Speed;
    }
}
