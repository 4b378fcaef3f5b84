/*
 * Drives the music player through its buttons while a test server delivers the songs. Play sets
 * the name at once, but the sound comes later, so tests wait with PlayUntil before they look at
 * IsPlaying. What follows a song depends on the stored repeat setting, and the background music
 * has to give way only when a song really plays.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Tests.Backend;
using Lanternfall.Serving;

namespace Lanternfall.Game.Tests.Selection;

public sealed class MusicPlayerScreenTests : OnlineTest
{
    private readonly LevelController level;
    private readonly MusicPlayerScreen player;

    public MusicPlayerScreenTests()
    {
        level = new GameObject("level").Add<LevelController>();
        // The song "silent" has no address to listen to, so going forward or back has to pass over
        // it.
        level.Songs.Listed =
        [
            Listenable("a"),
            new Song { id = "silent" },
            Listenable("b"),
            Listenable("c"),
        ];
        player = MusicPlayerLook.Build();
    }

    private string Name => player.songNameTxt!.Text;

    [Fact]
    public void GoesRoundThroughTheSongsThatCanBeHeard()
    {
        var heard = "";
        // Not waited for: the first step already moves on from a. Three steps forward give b, c
        // and, round the end, a; two steps back give c and b.
        player.Play(level.Songs.Listed[0]);
        foreach (
            var step in (Action[])
                [Next, Next, Next, player.OnClickButtonPrevious, player.OnClickButtonPrevious]
        )
        {
            step();
            PlayUntil(() => player.IsPlaying);
            heard += Name;
        }

        Assert.Equal("bcacb", heard);

        void Next() => player.OnClickButtonNext(showAd: false);
    }

    [Theory]
    [InlineData("cloud-paper-hearts-2", "paper-hearts")]
    [InlineData("unheard-of", "tutorial")]
    public void ASongWithoutAPictureHasThatOfTheOneItIsNamedAfter(string id, string picture)
    {
        player.Play(Listenable(id));
        Assert.Same(
            World.Resources.Load<Sprite>("pictures/covers#" + picture),
            player.cover!.Sprite
        );
    }

    [Fact]
    public void TheSongDecidesWhatFollowsIt()
    {
        player.Play(level.Songs.Listed[0]);
        PlayUntil(() => player.IsPlaying);
        // Background music that is asked for while the player sounds must not start.
        AudioManager2.Instance.PlayBGMusic(player.audioSource.clip, fade: false);
        Assert.False(AudioManager2.Instance.IsPlayingBGM());
        // With the repeat setting untouched, the end of a leads on to b.
        GoToTheEnd();
        PlayUntil(() => player.IsPlaying && Name == "b");

        LocalProgressStore.SetPlayRepeatMusicType(1);
        // With 1 the same song begins again. Its clip is already there, so no waiting is needed.
        GoToTheEnd();
        Assert.Equal((true, "b"), (player.IsPlaying, Name));

        LocalProgressStore.SetPlayRepeatMusicType(0);
        // With 0 the player stops and the clock goes back to the start.
        GoToTheEnd();
        Assert.Equal((false, "00:00"), (player.IsPlaying, player.songTimeTxt!.Text));
    }

    [Fact]
    public void APauseWhileASongIsOnItsWayHolds()
    {
        player.Play(level.Songs.Listed[0]);
        // Comes before the clip has arrived. The arrival must not start the sound, and only the
        // play button may.
        player.OnClickButtonPause();
        PlayUntil(() => player.audioSource.clip != null);
        Play(5);
        Assert.Equal((false, true), (player.IsPlaying, player.btnPlay!.IsSwitchedOn));

        player.OnClickButtonPlay();
        Assert.True(player.IsPlaying);
    }

    [Fact]
    public void ASongThatDoesNotComeLeavesTheChoice()
    {
        var music = AudioManager2.Instance;
        music.PlayBGMusic(AudioClip.Load(World.ContentFolder + "/MusicData/tutorial_Inst.ogg"));
        Fail(() => player.Play(level.Songs.Listed[0]));
        // After a failure the song stays chosen with the play button on offer, and the background
        // music goes on.
        Assert.Equal(
            (false, true, "a", true),
            (player.IsPlaying, player.btnPlay!.IsSwitchedOn, Name, music.IsPlayingBGM())
        );
        // The play button has to ask the server again, as there is no clip to resume.
        Fail(player.OnClickButtonPlay);
        player.Play(level.Songs.Listed[0]);
        PlayUntil(() => player.IsPlaying);
        Assert.Equal(("a", false), (Name, music.IsPlayingBGM()));

        Fail(() => player.OnClickButtonNext(showAd: false));
        // A failed step forward must not block the next one.
        player.OnClickButtonNext(showAd: false);
        PlayUntil(() => player.IsPlaying);
    }

    private void Fail(Action choose)
    {
        // Emptied first, or the message of an earlier failure would end the wait below at once.
        Logged.Clear();
        // Only one request is spoilt, so the attempt after this one can succeed.
        Server.Troubles.Begin(Trouble.Nonsense, 1);
        choose();
        PlayUntil(() => Logged.Exists(line => line.Contains("nothing to listen to")));
        Play();
    }

    [Fact]
    public void ASongOfTheGamePlaysFromItsFilesWithItsVoices()
    {
        // No address is given, so the clip is found by the id, and hasVocal adds a second source
        // for the voices.
        player.Play(new Song { id = "marrowbeat", hasVocal = true });
        PlayUntil(() => player.IsPlaying);
        // The jump has to move both sources. After 25 steps both stand half a second further on,
        // so song and voices are still together.
        player.OnSongProgressChanged(30);
        Play(25);

        Assert.Equal((30.5, 30.5), (Round(player.audioSource), Round(player.voiceSource)));

        static double Round(AudioSource source) => Math.Round(source.Time, 1);
    }

    private void GoToTheEnd()
    {
        // Needs a loaded clip. Jumps to the last tenth of a second instead of playing the song
        // through.
        player.audioSource.Time = player.audioSource.clip!.Length - 0.1;
        Play(2);
    }

    /// <summary>
    /// All of them share one recording, so a test can tell them apart only by their names.
    /// </summary>
    private Song Listenable(string name) =>
        new()
        {
            id = name,
            songName = name,
            musicPreviewAssetUrl = Server.Address + "/music/marrowbeat-ashore.ogg",
        };
}
