/*
 * Starts songs through Level.StartGame and reads back what it leaves behind: the song index, the
 * swapped part, the title, the difficulty and the scene. The constructor lays out two weeks, so
 * that a1, a2, b1 and b2 have the indexes 0 to 3 which the tests compare with. Later calls such as
 * NextSong or ReplaySong work on the state of the last start, so each test starts a song before it
 * moves on.
 */
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Online;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Selection;

public sealed class GameStartTests : LevelTest
{
    public GameStartTests() => Catalogue("town/a: a1 a2", "lake/b: b1 b2");

    [Theory]
    [InlineData(GameMode.FreePlay, "b2(Clone)", 3)]
    [InlineData(GameMode.FreePlay, "lost", 0)]
    [InlineData(GameMode.StoryMode, "", 2)]
    [InlineData(GameMode.Online, "a2", 2)]
    public void FindsTheSongToPlay(GameMode mode, string id, int index)
    {
        // Index 2 is b1. A story gets there from week 1, whose first song it is, and an online
        // battle from these settings, although a2 is asked for. In free play the id decides:
        // "(Clone)" is dropped from it, and an unknown id is logged and gives index 0.
        BattleGameConfiguration.Instance.Settings.songId = "b1";
        Level.currentWeek = 1;
        Level.StartGame(new(mode, id) { IsSwapped = true });
        Assert.Equal(index, Level.currentSongId);
        Assert.Equal(mode != GameMode.StoryMode, Level.isSwapCharacter);
        Assert.Equal(id == "lost", Logged.Contains("Info: Can not find level id lost"));
    }

    [Fact]
    public void AnEventThatIsOverGoesOnFromWhereAJumpLed()
    {
        Level.EnterEventMode("gone");
        // The jump holds for one start. The first StartGame stays at 3 although a1 is asked for,
        // and the second goes to a1 at 0.
        LevelController.ChangeLevel(3);
        Level.StartGame(GameMode.EventMode, "a1");
        Assert.Equal(3, Level.currentSongId);
        Level.StartGame(GameMode.EventMode, "a1");
        Assert.Equal(0, Level.currentSongId);
    }

    [Fact]
    public void TheLastSongOfFreePlayFollowsItself()
    {
        Level.StartGame(GameMode.FreePlay, "b2");
        // The tuple is filled from left to right, so the index is read after NextSong has moved.
        // There is nothing after index 3, so it stays there.
        Assert.Equal(("b2", 3), (Level.NextSong()!.id, Level.currentSongId));
        Assert.Equal("b1", Level.PreviousSong()!.id);
    }

    [Fact]
    public void TheirOwnMusicEndsWithItself()
    {
        var clip = new AudioClip("own", 48000, 1, [0, 0]);
        Level.StartGame(
            new(GameMode.FreePlay, "a1") { OwnTracks = (clip, clip), IsCustomised = true }
        );
        // A customised start with its own tracks has no successor. Asking for one also clears
        // isCustomSong, while the index stays that of a1.
        Assert.Null(Level.NextSong());
        Assert.Equal((0, false), (Level.currentSongId, Level.isCustomSong));
    }

    [Fact]
    public void TheSongAfterTheirOwnMusicIsHeardAsItself()
    {
        var clip = new AudioClip("a serenade for eleven violins and a kettle", 48000, 1, [0, 0]);
        Level.StartGame(new(GameMode.FreePlay, "a1") { OwnMusic = clip });
        // The title is cut after 32 characters and closed with an ellipsis.
        Assert.Equal("a serenade for eleven violins an…", Level.SongTitle);
        // NextSong is evaluated first, so SongTitle is already that of the new song.
        Assert.Equal(Level.NextSong()!.songName, Level.SongTitle);
        Assert.Null(Level.customAudioClip);
    }

    [Fact]
    public void WhoPlaysSomethingElseHasLeftTheEvent()
    {
        Level.EnterEventMode("spring");
        Level.StartGame(new(GameMode.FreePlay, "a1"));
        Assert.Equal("", Level.eventId);
    }

    [Fact]
    public void ASongThatIsSungAgainBeginsAsItDid()
    {
        Level.StartGame(
            new(GameMode.FreePlay, "b1") { From = 10, Difficulty = GameDifficulty.hell }
        );
        // A revival and a swapped part are changes made during play. ReplaySong has to undo both
        // but keep the start at 10 and the difficulty, which came with the start.
        Level.CountRevival();
        Level.SwapCharacter(true);
        Level.ReplaySong();
        Assert.Equal(
            ("b1", 10, GameDifficulty.hell, 0, false),
            (
                Level.GetCurrentSong()!.id,
                Level.startTimeCustom,
                Level.gameDifficultMode,
                Level.numRevival,
                Level.isSwapCharacter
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
        // Challenge picks the scene only when the mode is Challenge itself: TilesHopFreePlay has a
        // scene of its own, while Food falls to the general one.
        Level.StartGame(new(mode) { Challenge = challenge });
        Assert.Equal(scene, LevelController.GetSceneGameName());
    }

    [Fact]
    public void EveryWayToPlayIsInTheTable() =>
        Assert.All(Enum.GetValues<GameMode>(), mode => Assert.NotEmpty(GameModes.NameOf(mode)));
}
