using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Hud;

/// <summary>Shows the player films about the game, one a start, until he has seen them all.</summary>
public sealed class GameIntroController : Component
{
    private static GameIntroController? instance;

    /// <summary>In the order in which they are shown.</summary>
    public List<GameIntroData> listGameIntroData = [];

    /// <summary>What shows the film; inside the container.</summary>
    public VideoPlayer? videoPlayer;

    /// <summary>Seen while there is a film to show.</summary>
    public GameObject? gameIntroContainer;

    /// <summary>Hidden meanwhile.</summary>
    public List<GameObject> objectsDisableWhenPlay = [];

    private GameIntroData? currentIntro;
    private Routine? finishRoutine;
    private bool isPlaying;

    static GameIntroController() => ProcessState.OnReset(() => instance = null);

    /// <summary>None outside the first scene.</summary>
    public static GameIntroController? ins => instance.OrNone();

    public bool HasGameIntroAvailable => currentIntro != null;

    private static IGameIntroStorage Seen => LocalStoreHub.Instance.GetGameIntroStorage();

    public void PreloadGameIntro()
    {
        currentIntro = listGameIntroData.Find(film => !Seen.IsGameIntroShown(film));
        if (currentIntro == null)
            return;
        Show(true);
        if (videoPlayer == null)
            return;
        videoPlayer.clip = World.Resources.Load<VideoClip>(currentIntro.url);
        videoPlayer.Time = currentIntro.startTime;
    }

    public bool IsPreloaded() =>
        currentIntro == null || videoPlayer?.clip == null || videoPlayer.IsPrepared;

    /// <summary>From now on it counts as seen.</summary>
    public void PlayGameIntro()
    {
        if (currentIntro == null || videoPlayer?.clip == null)
            return;
        isPlaying = true;
        videoPlayer.Play();
        Seen.SetGameIntroShown(currentIntro);
        finishRoutine = StartRoutine(
            FinishGameIntro(currentIntro.endTime - currentIntro.startTime)
        );
    }

    public void SkipGameIntro()
    {
        finishRoutine?.Stop();
        finishRoutine = null;
        End();
    }

    protected override void OnWake() => instance = this;

    protected override void OnApplicationPaused()
    {
        if (isPlaying)
            videoPlayer?.Pause();
    }

    protected override void OnApplicationResumed()
    {
        if (isPlaying)
            videoPlayer?.Play();
    }

    private IEnumerator FinishGameIntro(double seconds)
    {
        yield return Wait.Seconds(seconds);
        End();
    }

    private void End()
    {
        isPlaying = false;
        Show(false);
    }

    private void Show(bool isShown)
    {
        gameIntroContainer?.SetActive(isShown);
        foreach (var other in objectsDisableWhenPlay)
            other.SetActive(!isShown);
    }
}

/// <summary>A film that introduces the game.</summary>
public sealed class GameIntroData
{
    /// <summary>Names the film: what was shown once is known by it.</summary>
    public string url = "";

    /// <summary>In seconds.</summary>
    public float startTime;
    public float endTime;
}
