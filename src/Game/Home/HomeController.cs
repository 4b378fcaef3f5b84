using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Scenes.Files;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Home;

/// <summary>Leads the first scene: prepares the game, holds the next scene ready and lets the player in.</summary>
public sealed partial class HomeController : SceneController
{
    private const string Theme = "Audio/titleTheme";

    /// <summary>Text that plays while the player looks around.</summary>
    public Template? textIntroTemplate;

    private bool isNextSceneLoading;
    private bool isEnterRequested;

    /// <summary>The player wants to begin.</summary>
    public void EnterGame()
    {
        isEnterRequested = true;
        if (sceneLoadOperation == null)
            LoadScene(SCENE_MODE_SELECT);
        else
            EnterHeldScene();
    }

    /// <summary>A banner of the game's own leads to songs of one mod or week.</summary>
    public void OnLoadFreePlayScene(MatchedGameEventModel target)
    {
        LevelController.ins?.Wish.Follow(target);
        isEnterRequested = true;
        ModeSelectController.preSubscene = target.screenType;
        if (sceneLoadOperation == null)
            LoadScene(SCENE_MODE_SELECT);
        else
            EnterHeldScene();
    }

    protected override void OnWake()
    {
        base.OnWake();
        SettingController.SettingDefaultLanguage();
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        SettingController.ApplySetting();
        StartRoutine(PlayTheme());
        if (GameConfig.ENABLE_INTRO_TEXT >= 1)
            textIntroTemplate?.Copy();
        AskForTime();
        StartRoutine(PrepareGame());
        ForgetOldLeaderboard();
    }

    /// <summary>Sets in when it is read: the first picture does not wait for it. A film has music of its own.</summary>
    private IEnumerator PlayTheme()
    {
        var reading = World.Resources.Preload<AudioClip>(Theme);
        yield return Wait.Until(() => reading.IsCompleted);
        yield return Wait.Until(() => GameIntroController.ins is not { IsExpected: true });
        AudioManager2.Instance.PlayBGMusicTemp(World.Resources.Load<AudioClip>(Theme));
    }

    private void EnterHeldScene()
    {
        AudioManager2.Instance.PlaySFX("clickText");
        if (LocalProgressStore.isTutorialGame)
            StartRoutine(EnterSong());
        else
            sceneLoadOperation!.AllowActivation = true;
    }

    /// <summary>Behind the loading overlay, which the song lifts when its stage stands.</summary>
    private IEnumerator EnterSong()
    {
        if (isChangingScene)
            yield break;
        isChangingScene = true;
        yield return CoverScene();
        sceneLoadOperation!.AllowActivation = true;
    }

    private static void AskForTime() =>
        ApplicationClient.Instance.ServerTimeClient.GetServerTime(
            answer =>
            {
                DebugLog.Log(
                    $"Server time: utcTime={answer.utcTime}, utcTimestamp={answer.utcTimestamp}"
                );
                GameTimeUtils.SetServerTimeFromText(answer.utcTime);
            },
            () =>
            {
                DebugLog.LogError("Get server time failed");
                GameTimeManager.Instance.Initialize(GameTimeUtils.Now);
            }
        );

    /// <summary>Once an installation: scores were kept in another way before.</summary>
    private void ForgetOldLeaderboard()
    {
        if (LocalProgressStore.IsRePostStoryModeScoreToServer())
            return;
        LocalProgressStore.SetRePostStoryModeScoreToServer();
        World.Preferences.Delete("Leaderboard" + GameMode.StoryMode);
    }
}
