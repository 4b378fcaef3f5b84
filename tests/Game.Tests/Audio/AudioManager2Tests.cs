/*
 * Plays music and effects through AudioManager2 and checks the result on its AudioSource
 * components, in the mixed sound or in the log. Sources lists those components with the music
 * first and the effects after it. Fades and delayed starts move on only as Play runs frames, so
 * the frame counts decide which moment of a change is looked at.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Tests.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Audio;

public sealed class AudioManager2Tests : GameTest
{
    /// <summary>
    /// Two separate clips, so that comparing clips tells them apart, and each longer than any test
    /// runs.
    /// </summary>
    private static readonly AudioClip Theme = TestClips.Silence(60);
    private static readonly AudioClip Other = TestClips.Silence(60);

    private readonly AudioManager2 manager;

    public AudioManager2Tests() => manager = AudioManager2.Instance;

    [Fact]
    public void TheSeventhEffectCutsOffTheFirst()
    {
        for (int i = 0; i < 7; i++)
            manager.PlaySFX(TestClips.Clicks(10, 48000, 0));
        Play();

        var effects = Sources()[1..];
        Assert.Equal(6, effects.Count);
        Assert.All(effects, effect => Assert.True(effect.IsPlaying));
        // Six clicks at half volume add up to about 1.83; a seventh still sounding would make it
        // about 2.14.
        Assert.Equal(0.5f * 6 * 20000 / 32768, World.Sound.Mixed[0], 0.001f);
    }

    [Fact]
    public void AnEffectWithItsOwnVolumePlaysWhenEffectsAreOff()
    {
        World.Resources.Put("Audio/missnote1", TestClips.Clicks(10, 48000, 0));
        manager.SetGameVolume(0.5f);
        manager.EffectOn(false);

        // The given volume overrides the switched-off effects but is still scaled by the game
        // volume: 0.1 * 0.5 * 0.61 is about 0.03.
        manager.PlaySFX("missnote1", volume: 0.1f);
        Play();

        Assert.Equal(0.1f * 0.5f * 20000 / 32768, World.Sound.Mixed[0], 0.001f);
    }

    [Fact]
    public void MusicFadesOverToTheNextPiece()
    {
        manager.PlayBGMusic(Theme, fade: false);
        manager.PlayBGMusic(Other);
        Play(5);
        // Five frames in, the old piece is still the clip but has sunk below 0.09, under a third
        // of its full 0.3. The clip changes only after that.
        Assert.Equal((Theme, true), (manager.GetBgmClip(), Sources()[0].volume < 0.3f * 0.3f));

        Play(30);
        Assert.Equal((Other, 0.3f), (manager.GetBgmClip(), Sources()[0].volume));
        Assert.True(manager.IsPlayingBGM());
    }

    [Fact]
    public void MusicThatIsCalledBackWhileItFadesStays()
    {
        manager.PlayBGMusic(Theme, fade: false);
        manager.PlayBGMusicTemp(Other);
        Play(5);
        // Asking for the piece that is fading out must cancel the waiting change to Other and
        // bring the volume back to 0.3.
        manager.PlayBGMusic(Theme);
        Play(60);

        Assert.Equal((Theme, 0.3f), (manager.GetBgmClip(), Sources()[0].volume));
    }

    [Fact]
    public void MusicOnItsWayNeverPlaysOverASong()
    {
        World.Scenes.Define(new SceneDefinition(SceneController.SCENE_MODE_SELECT, _ => { }));
        manager.PlayBGMusic(Theme, fade: false);
        World.Scenes.Load(SceneController.SCENE_MODE_SELECT);
        Play(10);
        manager.PlayBGMusic(Other);
        Play(5);

        // Comes while Other is still waiting for its fade, so stopping must drop that change as
        // well. The 100 frames leave time for a late start to show.
        manager.StopBGM();
        Play(100);

        Assert.False(manager.IsPlayingBGM());
    }

    [Fact]
    public void MenuMusicReturnsWithTheMenus()
    {
        World.Scenes.Define(new SceneDefinition(SceneController.SCENE_LEADERBOARD, _ => { }));
        manager.PlayBGMusic(Theme, fade: false);
        manager.PlayBGMusicTemp(Other, fade: false);
        manager.StopBGM();

        World.Scenes.Load(SceneController.SCENE_LEADERBOARD);
        // The return is delayed: still silent after 45 frames, playing by 55. It brings back
        // Theme, since a piece played as temporary is not the one remembered.
        Play(45);
        Assert.False(manager.IsPlayingBGM());
        Play(10);
        Assert.Equal((Theme, true), (manager.GetBgmClip(), manager.IsPlayingBGM()));
    }

    [Fact]
    public void AStretchOfTheMusicGoesRound()
    {
        manager.PlayBGMusic(Theme, fade: false);
        manager.SetBGMLoop(true, 10, 11);
        // At 50 frames a second this is 5.5 seconds, or five and a half rounds of the stretch from
        // 10 to 11, which ends near 10.5.
        Play(5 * 50 + 25);
        Assert.InRange(Sources()[0].Time, 10.3, 10.6);
    }

    [Fact]
    public void AMissingClipIsOnlyReported()
    {
        manager.PlaySFX("nothing");
        manager.PlayBGMusic("nothing");
        Assert.Equal(["Warning: Not found", "Warning: Not found BGMusic: nothing"], Logged);
    }

    private List<AudioSource> Sources() => [.. manager.GameObject.Components.OfType<AudioSource>()];
}
