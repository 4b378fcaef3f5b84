/*
 * Plays each song of the catalogue by auto play and checks that it ends in a win without a miss or
 * a logged error. Songs reads SongData.json and gives the theory one row per song, with a
 * difficulty and a way of the notes that follow from its place in the list. The constructor turns
 * auto play on and collects error lines through Note, which Dispose takes off the log again.
 */
using Lanternfall.Engine;
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class WholeSongTests : SongTest
{
    private readonly List<string> errors = [];

    public WholeSongTests()
    {
        Log.Written += Note;
        Driver.Auto(true);
    }

    /// <summary>All songs, and all difficulties and both ways of the notes in turn.</summary>
    public static TheoryData<string, GameDifficulty, GameMode> Songs
    {
        get
        {
            var catalogue = Path.Combine(ContentFolder.Find(), "SongData.json");
            var songs = new TheoryData<string, GameDifficulty, GameMode>();
            foreach (
                var (i, song) in JsonTree
                    .Parse(File.ReadAllBytes(catalogue))["listSong"]
                    .Items.Index()
            )
            {
                bool canRise = song["hasNoteUpMode"].AsFlag() && !song["isFreePlayOnly"].AsFlag();
                // Difficulty changes with each song and the way after four, so song 5 gets
                // difficulty 1 and, if it can rise, FreePlayNoteUp.
                var mode = canRise && i / 4 % 2 == 1 ? GameMode.FreePlayNoteUp : GameMode.FreePlay;
                songs.Add(song["id"].AsText(), (GameDifficulty)(i % 4), mode);
            }
            return songs;
        }
    }

    [Theory]
    [MemberData(nameof(Songs))]
    public void EverySongPlaysItselfToItsEnd(string song, GameDifficulty difficulty, GameMode mode)
    {
        Driver.Play(song, difficulty, mode);
        Assert.Equal(song, PresentPlay.ins!.Song!.id);
        Driver.Scene(SceneController.SCENE_GAME_RESULT, 150);

        Assert.True(DataTransaction.Instance.IsWin());
        Assert.Equal("SFC", DataTransaction.Instance.ratingFC);
        Assert.Empty(errors);
    }

    public override void Dispose()
    {
        // Log outlives the test, so a handler left on it would go on gathering other tests' lines.
        Log.Written -= Note;
        base.Dispose();
    }

    private void Note(LogLevel level, string line)
    {
        if (level == LogLevel.Error)
            errors.Add(line);
    }
}
