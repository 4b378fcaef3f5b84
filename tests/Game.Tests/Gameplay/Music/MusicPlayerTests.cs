/*
 * Checks how the music player loads songs from files, stage clips and cloud paths, and that its
 * voices follow a jump. Both load events append to one string, which shows whether a load ended,
 * how, and how often. Tests write their files, start a load and call Wait, which runs frames until
 * an outcome arrives.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Tests.Sound;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class MusicPlayerTests : GameTest
{
    private readonly MusicPlayer player;
    /// <summary>
    /// Appended to and not replaced, so a load that reports twice gives "loaded failed " and does
    /// not match.
    /// </summary>
    private string outcome = "";

    public MusicPlayerTests()
    {
        player = new GameObject("player").Add<MusicPlayer>();
        player.onLoadMusicCompleted += () => outcome += "loaded ";
        player.onLoadMusicError += () => outcome += "failed ";
    }

    [Theory]
    [InlineData(true, "song_Inst song_Voices", "loaded ")]
    [InlineData(true, "song_Inst", "failed ")]
    [InlineData(true, "song_Inst song_Voices!", "failed ")]
    [InlineData(false, "song", "loaded ")]
    [InlineData(false, "", "failed ")]
    public void EveryLoadHasOneOutcome(bool hasVocal, string files, string expected)
    {
        // A "!" at the end of a name marks a file to write without sound in it. A song with vocals
        // needs both of its files to be readable.
        foreach (var file in files.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            WriteMusic("MusicData/" + file.Trim('!'), isBroken: file.EndsWith('!'));

        player.LoadSongAudio(new Song { id = "song", hasVocal = hasVocal }, (MapData?)null);
        Wait();

        Assert.Equal(expected, outcome);
    }

    [Theory]
    [InlineData("cache/MusicData/7/Inst", "loaded ")]
    [InlineData("cache/MusicData/../secret", "failed ")]
    [InlineData("MusicData/other", "failed ")]
    public void ACloudSongPlaysOnlyFilesOfCloudSongs(string file, string expected)
    {
        // The file is really there in each case, so a failure comes from its place: the second
        // path starts in the right folder but climbs out of it.
        WriteMusic(file);
        var path = $"{World.Data.Path}/{file}.mp3";

        player.LoadCloudSongAudio(new Song("7", "7", "", "", path, ""));
        Wait();

        Assert.Equal(expected, outcome);
    }

    [Fact]
    public void AnotherSongTakesThePlaceOfOneThatStillLoads()
    {
        WriteMusic("MusicData/song");
        player.LoadSongAudio(new Song { id = "song", hasVocal = false }, (MapData?)null);
        var clip = TestClips.Silence(1);
        outcome = "";
        player.LoadSongAudio(new Song(), clip);
        // Gives the first load time to finish in the background. Its late result would then show
        // up in the frames that Wait runs, as a second "loaded " or another clip.
        Thread.Sleep(50);
        Wait();

        Assert.Equal("loaded ", outcome);
        Assert.Same(clip, player.GetAudioSource().clip);
    }

    [Fact]
    public void VoicesComeBackWhenTheMusicIsWoundBackPastTheirEnd()
    {
        var stage = new GameObject("stage").Add<MapData>();
        stage.musicInst = TestClips.Clicks(20, 48000, 0);
        stage.musicVoice = TestClips.Clicks(5, 48000, 1);
        player.LoadSongAudio(new Song { hasVocal = true }, stage);
        Wait();
        player.Play();
        // Ten seconds are past the end of the voices at 5 but not of the music at 20, so the
        // voices have stopped and must be started again at 2.
        World.RunFrame(10);

        player.ChangeTime(2);
        World.RunFrame(1);

        Assert.Equal(2, Loudest().Count(level => level > 0.5f));
    }

    private float[] Loudest()
    {
        var loudest = new float[2];
        var mix = World.Sound.Mixed;
        // Samples of the two channels alternate, so even places belong to one and odd places to
        // the other.
        for (int i = 0; i < mix.Length; i++)
            loudest[i % 2] = Math.Max(loudest[i % 2], mix[i]);
        return loudest;
    }

    private void Wait()
    {
        for (int i = 0; i < 500 && outcome.Length == 0; i++)
        {
            Play();
            Thread.Sleep(1);
        }
        // Five more frames let a second, unwanted outcome come in before the test compares.
        Play(5);
    }

    /// <summary>The reader goes by what is in a file, not by its ending.</summary>
    private void WriteMusic(string name, bool isBroken = false)
    {
        var path = $"{World.Data.Path}/{name}.mp3";
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        if (isBroken)
            File.WriteAllText(path, "no sound");
        else
            File.Copy($"{World.ContentFolder}/Audio/blip.ogg", path);
    }
}
