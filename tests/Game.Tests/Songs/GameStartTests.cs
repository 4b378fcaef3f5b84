/*
 * Checks how beginning, continuing, repeating and leaving a song change the play state of a level,
 * and which scene a mode opens. The constructor fills a catalogue of two weeks, so that a1, a2, b1
 * and b2 stand at the indexes 0 to 3 on which the expected numbers rest. The tests then drive
 * Level.Play and read the result back from it; the last one only goes through the table of modes.
 */
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Songs;

public sealed class GameStartTests : LevelTest
{
    public GameStartTests() => Catalogue("town/a: a1 a2", "lake/b: b1 b2");

    /// <summary>
    /// The ending "(Clone)" is ignored, so b2 gives 3, and an unknown id falls back to 0 with a log
    /// line. Story mode takes the first song of week 1, index 2. Online takes b1 from the battle
    /// settings, also index 2, although a2 was asked for.
    /// </summary>
    [Theory]
    [InlineData(GameMode.FreePlay, "b2(Clone)", 3)]
    [InlineData(GameMode.FreePlay, "lost", 0)]
    [InlineData(GameMode.StoryMode, "", 2)]
    [InlineData(GameMode.Online, "a2", 2)]
    public void FindsTheSongToPlay(GameMode mode, string id, int index)
    {
        BattleGameConfiguration.Instance.Settings.songId = "b1";
        Level.Play.Week = 1;
        Level.Play.Begin(new(mode, id) { IsSwapped = true });
        Assert.Equal(index, Level.Play.Index);
        Assert.Equal(mode != GameMode.StoryMode, Level.Play.IsSwapped);
        Assert.Equal(id == "lost", Logged.Contains("Info: Can not find level id lost"));
    }

    [Fact]
    public void AnEventThatIsOverGoesOnFromWhereAJumpLed()
    {
        // No event called "gone" was set up, so the first start keeps the index 3 of the jump
        // instead of looking for a1. The jump counts once: the same start again finds a1 at 0.
        Level.LiveEvent.Enter("gone");
        LevelController.ChangeLevel(3);
        Level.Play.Begin(GameMode.EventMode, "a1");
        Assert.Equal(3, Level.Play.Index);
        Level.Play.Begin(GameMode.EventMode, "a1");
        Assert.Equal(0, Level.Play.Index);
    }

    [Fact]
    public void TheLastSongOfFreePlayFollowsItself()
    {
        Level.Play.Begin(GameMode.FreePlay, "b2");
        // Nothing follows index 3, so going on returns b2 again instead of null or the first song.
        Assert.Equal(("b2", 3), (Level.Play.GoOn()!.id, Level.Play.Index));
        Assert.Equal("b1", Level.Play.GoBack()!.id);
    }

    [Fact]
    public void TheirOwnMusicEndsWithItself()
    {
        var clip = new AudioClip("own", 48000, 1, [0, 0]);
        Level.Play.Begin(
            new(GameMode.FreePlay, "a1") { OwnTracks = (clip, clip), IsCustomised = true }
        );
        Assert.Null(Level.Play.GoOn());
        Assert.Equal((0, false), (Level.Play.Index, Level.Play.Start.IsCustomised));
    }

    [Fact]
    public void TheSongAfterTheirOwnMusicIsHeardAsItself()
    {
        var clip = new AudioClip("a serenade for eleven violins and a kettle", 48000, 1, [0, 0]);
        Level.Play.Begin(new(GameMode.FreePlay, "a1") { OwnMusic = clip });
        // A long clip name is cut to its first 32 characters and an ellipsis.
        Assert.Equal("a serenade for eleven violins an…", Level.Play.Title);
        Assert.Equal(Level.Play.GoOn()!.songName, Level.Play.Title);
        Assert.Null(Level.Play.Start.OwnMusic);
    }

    [Fact]
    public void WhoPlaysSomethingElseHasLeftTheEvent()
    {
        Level.LiveEvent.Enter("spring");
        Level.Play.Begin(new(GameMode.FreePlay, "a1"));
        Assert.Equal("", Level.Play.EventId);
    }

    [Fact]
    public void ASongThatIsSungAgainBeginsAsItDid()
    {
        Level.Play.Begin(
            new(GameMode.FreePlay, "b1") { From = 10, Difficulty = GameDifficulty.hell }
        );
        // Revivals and the swap belong to one attempt and are reset by Repeat, while song,
        // starting point and difficulty come from the start and must survive.
        Level.Play.CountRevival();
        Level.Play.Swap(true);
        Level.Play.Repeat();
        Assert.Equal(
            ("b1", 10, GameDifficulty.hell, 0, false),
            (
                Level.Play.Song!.id,
                Level.Play.Start.From,
                Level.Play.Difficulty,
                Level.Play.Revivals,
                Level.Play.IsSwapped
            )
        );
    }

    [Theory]
    [InlineData(GameMode.Food, GameMode.FreePlay, "GameFood")]
    [InlineData(GameMode.Online, GameMode.FreePlay, "Battle")]
    [InlineData(GameMode.StoryModeNoteUp, GameMode.FreePlay, "GameDownToUp")]
    [InlineData(GameMode.Challenge, GameMode.TilesHopFreePlay, "GameChallengeTilesHop")]
    [InlineData(GameMode.Challenge, GameMode.Food, "GameChallengeChallenge")]
    public void EveryModeHasItsScene(GameMode mode, GameMode challenge, string scene)
    {
        Level.Play.Begin(new(mode) { Challenge = challenge });
        Assert.Equal(scene, SongScenes.Game);
    }

    [Fact]
    public void EveryWayToPlayIsInTheTable() =>
        Assert.All(Enum.GetValues<GameMode>(), mode => Assert.NotEmpty(GameModes.NameOf(mode)));
}
