/*
 * Checks what StageTopic.OfLastSong makes of the last play: the song whose stage is shown and how
 * it ended. The tests prepare the shared DataTransaction and, where the mode or the song matters,
 * the Play of a LevelController, and then ask for the topic.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Town;

namespace Lanternfall.Game.Tests.Town;

public sealed class StageTopicTests : GameTest
{
    /// <summary>Who only stood by while notes were shot is as happy as the player.</summary>
    [Theory]
    [InlineData(GameMode.FreePlay, SongResult.WIN, Outcome.Win)]
    [InlineData(GameMode.FreePlay, SongResult.LOSE, Outcome.Loss)]
    [InlineData(GameMode.FreePlayShottingGame, SongResult.WIN, Outcome.Draw)]
    [InlineData(GameMode.FreePlayShottingGame, SongResult.LOSE, Outcome.Loss)]
    public void KnowsWhoIsBeaten(GameMode mode, SongResult result, object end)
    {
        // The mode has to be set as well, because the same WIN is a Draw in the shooting game; a
        // LOSE is a Loss in both.
        new GameObject("level").Add<LevelController>().Play.SetMode(mode);
        DataTransaction.Instance.gameResult = result;

        Assert.Equal(end, StageTopic.OfLastSong().End);
    }

    [Fact]
    public void IsTheStageThatThePlayerChoseForTheSong()
    {
        var stage = new Song { id = "comet-for-two" };
        DataTransaction.Instance.otherStage = stage;

        // The chosen stage counts only together with an outcome. Asked with null, the topic has no
        // song.
        Assert.Equal(stage, StageTopic.OfLastSong(Outcome.Win).Song);
        // The next one begins on its own.
        Assert.Null(StageTopic.OfLastSong(null).Song);
    }

    [Fact]
    public void IsNotThatOfTheSongBefore()
    {
        var last = DataTransaction.Instance;
        last.otherStage = new Song { id = "comet-for-two" };
        last.guests[CharacterType.Opponent] = new GameObject("rival");
        var play = new GameObject("level").Add<LevelController>().Play;
        // Begin has to come after the leftovers are set, as it is what clears the chosen stage and
        // the guests.
        play.Begin(new(GameMode.Food));

        Assert.Equal(play.Song, StageTopic.OfLastSong(Outcome.Win).Song);
        Assert.Empty(last.guests);
    }
}
