/*
 * Checks that the built-in songs can be played: their charts against the length of the music, and
 * their sound files for loudness. PlayerNotes loads a chart through the game's own code and keeps
 * the player's notes, Idle measures the pauses between them, and LoudestOf mixes the decoded files
 * as the game would. The charts share the loaded level, so they are gone through one at a time,
 * from the easiest to the hardest.
 */
using Lanternfall.Engine.Platform;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Chart;
using NVorbis;

namespace Lanternfall.Game.Tests.Content;

public sealed class SongsTests : ChartTest
{
    /// <summary>Seconds in which a finger can leave a note and meet the next one.</summary>
    private const float LetGo = 0.1f;

    /// <summary>Nobody waits longer for his next note, the first one included, unless he has a word to find.</summary>
    private const float LongestWait = 8;

    private List<Song> Songs => World.Resources.Load<SongData>("SongData")!.listSong;

    [Fact]
    public void EveryNoteCanBeHitWhileTheMusicPlays()
    {
        foreach (var song in Songs)
        {
            double length = Open(song.GetInstAudioName()).TotalTime.TotalSeconds;
            // Holds the note count of the last chart that was found. It starts at 0, so a chart
            // without notes for the player fails as well.
            int easier = 0;
            foreach (var difficulty in Enum.GetValues<GameDifficulty>())
            {
                // A song from elsewhere may have one chart for all.
                if (World.Resources.Load<TextAsset>("Level/" + ChartOf(song, difficulty)) == null)
                    continue;
                var notes = PlayerNotes(song, difficulty);
                Assert.True(notes.Count > easier, $"{song.id} on {difficulty} is no harder");
                // The end of a note counts, not its start: it must lie 2 seconds or more into the
                // song and before the music is over.
                Assert.All(notes, note => Assert.InRange(note.start_time + note.length, 2, length));
                // Compares neighbours in the same lane only. A note at 10 seconds that is held for
                // 0.5 needs the next one in its lane to start after 10.6.
                Assert.All(
                    notes.GroupBy(note => note.note_id).SelectMany(lane => lane.Zip(lane.Skip(1))),
                    pair =>
                        Assert.True(
                            pair.First.start_time + pair.First.length + LetGo
                                < pair.Second.start_time
                        )
                );
                // Pairs each note with the one before it, in whatever lane. This needs the notes
                // in order of time, and at least two of them, since Max throws on an empty
                // sequence.
                float longest = notes
                    .Skip(1)
                    .Zip(notes, (next, note) => Idle(song, note.end_time, next.start_time))
                    .Max();
                Assert.InRange(Math.Max(longest, notes[0].start_time), 0, LongestWait);
                easier = notes.Count;
            }
        }
    }

    [Fact]
    public void NoSongIsSilentOrClips()
    {
        foreach (var song in Songs)
        {
            // A song may give the same file for both names. Without Distinct it would be added to
            // itself and seem twice as loud.
            var names = new[] { song.GetInstAudioName(), song.GetVoiceAudioName() }.Distinct();
            // Full scale is 1. A band that peaks at 0.7 and voices that peak at 0.5 at the same
            // moment reach 1.2 and fail, though either file is fine alone.
            Assert.InRange(LoudestOf([.. names.Select(Open)]), .5f, 1);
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

    /// <summary>
    /// Takes off the seconds of the word games that start within the pause. From 10 to 21 with a
    /// game of 4 seconds leaves 7, which is within the longest wait. A song without an events file
    /// is read as an empty record.
    /// </summary>
    private float Idle(Song song, float from, float to) =>
        to
        - from
        - NoteEventFiles
            .ReadV2(World.Resources.Load<TextAsset>($"Level/{song.id}-events")?.Text ?? "{}")
            .Where(one =>
                one.eventName == "Word Game" && from <= one.startTime && one.startTime < to
            )
            .Sum(one => float.Parse(one.eventData1));

    private static string ChartOf(Song song, GameDifficulty difficulty) =>
        song.GetFileId() + (difficulty == GameDifficulty.hell ? "-hell" : difficulty.GetEnding());

    /// <summary>
    /// The difficulty is set before the chart is loaded. FindAll makes a new list, so the notes
    /// stay with the caller when the next chart is loaded.
    /// </summary>
    private List<BoxBaseData> PlayerNotes(Song song, GameDifficulty difficulty)
    {
        Level.Play.ChooseDifficulty(difficulty);
        Loaded.Init(song.id, ChartOf(song, difficulty), null);
        return Loaded.boxesOriginal.FindAll(note => note.mustHitSection);
    }

    /// <summary>The game plays the band and the voices together.</summary>
    private static float LoudestOf(VorbisReader[] parts)
    {
        float loudest = 0;
        var part = new float[1 << 16];
        var mix = new float[part.Length];
        // The 1 only lets the loop begin. Max asks all the readers, so each one is added to the
        // mix, and the loop goes on until the longest has ended. The last round mixes silence and
        // changes nothing.
        for (int read = 1; read > 0; loudest = Math.Max(loudest, mix.Max(Math.Abs)))
        {
            Array.Clear(mix);
            read = parts.Max(reader => AddTo(mix, reader, part));
        }
        Array.ForEach(parts, reader => reader.Dispose());
        return loudest;
    }

    /// <summary>
    /// Only the samples that were read are added, since the rest of the shared buffer still holds
    /// older ones. A reader that has ended adds nothing and gives 0.
    /// </summary>
    private static int AddTo(float[] mix, VorbisReader reader, float[] part)
    {
        int count = reader.ReadSamples(part, 0, part.Length);
        for (int i = 0; i < count; i++)
            mix[i] += part[i];
        return count;
    }

    private static VorbisReader Open(string name) =>
        new(Path.Combine(ContentFolder.Find(), "MusicData", name + ".ogg"));
}
