using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Engine.Video;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;

namespace Lanternfall.Game.Hud;

/// <summary>Shows the player films about the game, one a start, until he has seen them all.</summary>
public sealed class GameIntroController : Component
{
    /// <summary>What the name of a film ends in that was composed for a wide window.</summary>
    private const string Wide = "-wide";

    private static GameIntroController? instance;

    /// <summary>In the order in which they are shown.</summary>
    public List<GameIntroData> listGameIntroData = [];

    /// <summary>What plays the film; inside the container.</summary>
    public VideoPlayer? videoPlayer;

    /// <summary>What shows it; there too.</summary>
    public FilmScreen? screen;

    /// <summary>Seen while there is a film to show.</summary>
    public GameObject? gameIntroContainer;

    /// <summary>Hidden meanwhile.</summary>
    public List<GameObject> objectsDisableWhenPlay = [];

    private GameIntroData? currentIntro;
    private Routine? finishRoutine;
    private bool isRead;
    private bool isPlaying;

    static GameIntroController() => ProcessState.OnReset(() => instance = null);

    /// <summary>None outside the first scene.</summary>
    public static GameIntroController? ins => instance.OrNone();

    public bool HasGameIntroAvailable => currentIntro != null;

    /// <summary>A film is still to come, or is being shown.</summary>
    public bool IsExpected { get; private set; }

    /// <summary>How much the film hides of all that lies under it, from 0 to 1.</summary>
    public float Cover => gameIntroContainer is { IsActive: true } ? screen?.Opacity ?? 1 : 0;

    private static IGameIntroStorage Seen => LocalStoreHub.Instance.GetGameIntroStorage();

    public void PreloadGameIntro()
    {
        currentIntro = listGameIntroData.Find(film => !Seen.IsGameIntroShown(film));
        if (currentIntro == null)
            return;
        Show(true);
        StartRoutine(Prepare(currentIntro));
    }

    public bool IsPreloaded() =>
        currentIntro == null
        || videoPlayer == null
        || isRead && (videoPlayer.clip == null || videoPlayer.IsReady);

    /// <summary>From now on it counts as seen. One that this machine cannot show waits for a later start.</summary>
    public void PlayGameIntro()
    {
        if (currentIntro == null || !IsExpected)
            return;
        if (videoPlayer is not { clip: not null, IsStill: false })
        {
            End();
            return;
        }
        isPlaying = true;
        if (videoPlayer.Get<AudioSource>() is { } sound)
            sound.volume = SettingController.CurrentVolume;
        videoPlayer.Play();
        Seen.SetGameIntroShown(currentIntro);
        finishRoutine = StartRoutine(FinishGameIntro(currentIntro));
    }

    /// <summary>Whoever does not even wait for its beginning does not want to see it later either.</summary>
    public void SkipGameIntro()
    {
        if (currentIntro != null)
            Seen.SetGameIntroShown(currentIntro);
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

    /// <summary>Reads it beside the running game.</summary>
    private IEnumerator Prepare(GameIntroData film)
    {
        // As the scene that follows it, which begins with its last picture.
        bool isWide = World.Screen.WindowOrientation == ScreenOrientation.Landscape;
        string path = isWide ? film.url + Wide : film.url;
        var reading = World.Resources.Preload<VideoClip>(path);
        yield return Wait.Until(() => reading.IsCompleted);
        isRead = true;
        if (videoPlayer == null)
            yield break;
        videoPlayer.clip = World.Resources.Load<VideoClip>(path);
        videoPlayer.Prepare();
        if (film.startTime > 0)
            videoPlayer.Time = film.startTime;
    }

    /// <summary>Its own time counts: it stands still while the game does.</summary>
    private IEnumerator FinishGameIntro(GameIntroData film)
    {
        double end = film.endTime > 0 ? film.endTime : videoPlayer!.Length;
        yield return Wait.Until(() => videoPlayer!.Time >= end);
        End();
    }

    private void End()
    {
        isPlaying = IsExpected = false;
        videoPlayer?.Pause();
        foreach (var other in objectsDisableWhenPlay)
            other.SetActive(true);
        AdsManager.ins?.showBannerView(checkInGame: false);
        StartRoutine(Leave());
    }

    private IEnumerator Leave()
    {
        screen?.Leave();
        yield return Wait.Until(() => screen is not { IsGone: false });
        gameIntroContainer?.SetActive(false);
    }

    private void Show(bool isShown)
    {
        IsExpected = isShown;
        gameIntroContainer?.SetActive(isShown);
        foreach (var other in objectsDisableWhenPlay)
            other.SetActive(!isShown);
    }
}
