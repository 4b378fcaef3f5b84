using Lanternfall.Engine;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Network;
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>
/// Lets players listen to songs, one after the other: to what the network has of them, or else to the files that they are sung
/// to. Meanwhile the menus are silent; the music goes on when the screen is closed.
/// </summary>
public sealed partial class MusicPlayerScreen : Component
{
    private const float SlideSeconds = 0.3f;
    private const float Edge = 10;
    private const float DegreesASecond = -40;

    private static MusicPlayerScreen? instance;

    /// <summary>Slides in from the left.</summary>
    public Rectangle container = null!;
    public AudioSource audioSource = null!;

    /// <summary>Sings along, where a song's files have its voices apart.</summary>
    public AudioSource voiceSource = null!;
    public Label? songNameTxt;
    public Label? songTimeTxt;
    public Image? cover;

    /// <summary>Turns with the music, and stands when that does.</summary>
    public GameObject? record;

    /// <summary>In seconds.</summary>
    public Slider? songPlayProgress;

    private Song? currentSong;
    private Routine? streaming;
    private Transfer? arriving;

    /// <summary>The player has paused a song that was still on its way.</summary>
    private bool isHeldBack;

    static MusicPlayerScreen() => ProcessState.OnReset(() => instance = null);

    /// <summary>None outside the menus.</summary>
    public static MusicPlayerScreen? ins => instance.OrNone();

    /// <summary>False while a song is still on its way.</summary>
    public bool IsPlaying { get; private set; }

    public static bool CanPlay(Song song) =>
        song.MusicPreviewAssetUrl.Length > 0 || MusicFiles.Find(song.GetInstAudioName()) != null;

    /// <summary>The song that the menus hear now; none while they have their own music.</summary>
    internal static Song? Heard => ins is { IsPlaying: true } player ? player.currentSong : null;

    private float Outside => -Edge - container.Width;

    /// <summary>The same song again changes nothing, unless it didn't come.</summary>
    public void Play(Song song)
    {
        if (song == currentSong && (IsOnItsWay || audioSource.clip != null))
            return;
        currentSong = song;
        AudioManager2.Instance.PauseBGM();
        audioSource.clip = voiceSource.clip = null;
        IsPlaying = isHeldBack = false;
        songNameTxt?.Text = song.songName;
        cover?.Sprite = SongPictures.CoverOf(song) ?? SongDiscAvatar.ins?.getAvatar(song.id);
        ShowTime(0);
        ShowButtons(isPlaying: true);
        StopStreaming();
        streaming = StartRoutine(Stream(song));
    }

    public void OnClickButtonShow()
    {
        if (!container.GameObject.IsSwitchedOn)
            container.AnchoredPosition = new(Outside, 0);
        container.GameObject.SetActive(true);
        World.Tweens.Kill(container);
        container.MoveTo(default, SlideSeconds);
    }

    public void OnClickButtonHide()
    {
        World.Tweens.Kill(container);
        container
            .MoveTo(new(Outside, 0), SlideSeconds)
            .OnComplete(() => container.GameObject.SetActive(false));
        if (!IsPlaying)
            AudioManager2.Instance.PlayBGM();
    }

    /// <summary>Ends the music too, and gives the menus theirs back.</summary>
    [Promised]
    public void Hide()
    {
        IsPlaying = false;
        StopStreaming();
        container.GameObject.SetActive(false);
        PauseMusic();
        AudioManager2.Instance.PlayBGM();
        currentSong = null;
    }

    /// <param name="volume">From 0 to 1.</param>
    public void ChangeVolume(float volume) => audioSource.volume = voiceSource.volume = volume;

    protected override void OnWake()
    {
        instance = this;
        AudioManager2.Instance.listenedTo = audioSource;
        container.GameObject.SetActive(false);
        FollowVolume();
        SettingController.VolumeChanged += FollowVolume;
        ShowRandom();
        ShowRepeat();
    }

    protected override void OnDestroyed() => SettingController.VolumeChanged -= FollowVolume;

    private void FollowVolume() => ChangeVolume(SettingController.CurrentVolume);

    protected override void OnFixedStep()
    {
        if (!IsPlaying || audioSource.clip is not { } clip)
            return;
        ShowTime((float)audioSource.Time);
        if (audioSource.Time >= clip.Length - EndOfSong)
            OnSongEnded();
    }

    private void StopStreaming()
    {
        streaming?.Stop();
        arriving?.Cancel();
    }

    private IEnumerator Stream(Song song)
    {
        songNameTxt?.Text = "Loading...".Translated();
        if (song.MusicPreviewAssetUrl is { Length: > 0 } address)
            yield return Fetch(address);
        else
            yield return ReadFiles(song);
        songNameTxt?.Text = song.songName;
        if (audioSource.clip is not { } clip)
        {
            ToastManager.Instance.Refuse(
                "No ads or network is not available, please try again later".Translated()
            );
            ShowButtons(isPlaying: false);
            AudioManager2.Instance.PlayBGM();
            yield break;
        }
        songPlayProgress?.most = (float)clip.Length;
        if (!isHeldBack)
            Begin();
    }

    private IEnumerator Fetch(string address)
    {
        DebugLog.Log("Start play streaming audio: " + address);
        var path = DataPaths.OfId("cache", "preview");
        // The song before holds the file until it has really given up.
        if (arriving != null)
            yield return arriving;
        var transfer = arriving = World.Web.Fetch(address, path);
        yield return transfer;
        if (transfer.Failure == null && transfer.Status < FirstErrorStatus)
            yield return Read(audioSource, path);
        if (audioSource.clip == null)
            Log.Warning("There is nothing to listen to: " + (transfer.Failure ?? "no sound came"));
    }

    private IEnumerator ReadFiles(Song song)
    {
        yield return Read(audioSource, MusicFiles.Find(song.GetInstAudioName()));
        if (song.hasVocal)
            yield return Read(voiceSource, MusicFiles.Find(song.GetVoiceAudioName()));
    }

    private IEnumerator Read(AudioSource source, string? path)
    {
        if (path == null)
            yield break;
        var reading = World.Resources.Read(() => AudioClip.Load(path));
        yield return Wait.Until(() => reading.IsCompleted);
        source.clip = reading.Result;
    }

    private void ShowTime(float seconds)
    {
        songPlayProgress?.Value = seconds;
        record?.Transform.LocalRotation = seconds * DegreesASecond % 360;
        songTimeTxt?.Text = $"{(int)seconds / 60:00}:{(int)seconds % 60:00}";
    }
}
