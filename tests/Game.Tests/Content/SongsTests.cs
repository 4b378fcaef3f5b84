using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Tests.Chart;
using NVorbis;

namespace Lanternfall.Game.Tests.Content;

public sealed class SongsTests : ChartTest
{
    private static readonly GameDifficulty[] Difficulties =
    [
        GameDifficulty.easy,
        GameDifficulty.normal,
        GameDifficulty.hard,
        GameDifficulty.hell,
    ];

    private List<Song> Songs => World.Resources.Load<SongData>("SongData")!.listSong;

    [Fact]
    public void EveryNoteCanBeHitWhileTheMusicPlays()
    {
        foreach (var song in Songs)
        {
            double length = Open(song.GetInstAudioName()).TotalTime.TotalSeconds;
            int easier = 0;
            foreach (var difficulty in Difficulties)
            {
                var notes = PlayerNotes(song, difficulty);
                Assert.True(notes.Count > easier, $"{song.id} on {difficulty} is no harder");
                Assert.All(notes, note => Assert.InRange(note.start_time + note.length, 2, length));
                Assert.All(
                    notes.GroupBy(note => note.note_id).SelectMany(lane => lane.Zip(lane.Skip(1))),
                    pair =>
                        Assert.True(
                            pair.First.start_time + pair.First.length < pair.Second.start_time
                        )
                );
                easier = notes.Count;
            }
        }
    }

    [Fact]
    public void NoSongIsSilentOrClips()
    {
        foreach (var song in Songs)
        foreach (var name in new[] { song.GetInstAudioName(), song.GetVoiceAudioName() }.Distinct())
        {
            using var music = Open(name);
            music.TimePosition = music.TotalTime / 2;
            var seconds = new float[4 * music.SampleRate * music.Channels];
            music.ReadSamples(seconds, 0, seconds.Length);
            Assert.InRange(seconds.Max(Math.Abs), .1f, .99f);
        }
    }

    [Theory]
    [InlineData("clickText", "confirmMenu", "pixelText", "blip", "blop", "latencyClick")]
    [InlineData("se_bt", "se_bt_ok", "se_bt_cancel", "cheeringppl", "loss_sfx", "missnote1")]
    [InlineData("intro1", "intro2", "intro3", "intro4", "gameOverEnd")]
    public void ASoundThatTheGameAsksForIsShort(params string[] names) =>
        Assert.All(
            names,
            name => Assert.InRange(World.Resources.Load<AudioClip>("Audio/" + name)!.Length, .05, 7)
        );

    private List<BoxBaseData> PlayerNotes(Song song, GameDifficulty difficulty)
    {
        string ending =
            difficulty == GameDifficulty.hell
                ? "-hell"
                : LevelController.GetDifficultyText(difficulty);
        Level.gameDifficultMode = difficulty;
        Loaded.Init(song.id, song.GetFileId() + ending, null);
        return Loaded.boxesOriginal.FindAll(note => note.mustHitSection);
    }

    private static VorbisReader Open(string name) =>
        new(Path.Combine(ContentFolder.Find(), "MusicData", name + ".ogg"));
}
