using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Audio;

/// <summary>
/// Plays everything but the music of a running song: menu music, effects and voices, at the levels that the player has
/// set. A missing clip is logged and nothing plays.
/// </summary>
public partial class AudioManager2 : SingletonComponent<AudioManager2>
{
    /// <summary>On top of the player's level: recorded as it is, menu music comes to lie 3 dB below the songs.</summary>
    internal const float MenuMusicGain = 1.4f;
    private const float SecondsUntilMenuMusic = 1;

    private AudioSource bgmSource = null!;
    private bool hasMissedSpeakers;

    protected override void OnWake()
    {
        if (!CheckInstance())
            return;
        bgmSource = Get<AudioSource>() ?? GameObject.Add<AudioSource>();
        bgmSource.group = World.Sound.Music;
        World.Sound.Music.Level = MenuMusicGain;
        UpdateVolume();
        World.Scenes.Loaded += OnSceneLoaded;
    }

    protected override void OnDestroyed() => World.Scenes.Loaded -= OnSceneLoaded;

    private void OnSceneLoaded(Scene scene)
    {
        if (
            scene.Name == SceneController.SCENE_MODE_SELECT
            || scene.Name == SceneController.SCENE_LEADERBOARD
        )
            StartRoutine(CoroutineUtils.WaitAndCall(SecondsUntilMenuMusic, BeginMenuMusic));
    }

    private void BeginMenuMusic()
    {
        ResumeMenuBGM();
        if (!World.Sound.IsWithoutDevice || hasMissedSpeakers)
            return;
        hasMissedSpeakers = true;
        ToastManager.Instance.showToast(
            "No speakers found. Plug some in to hear the music!".Translated()
        );
    }

    private AudioClip? Find(string path) => World.Resources.Load<AudioClip>(path);
}
