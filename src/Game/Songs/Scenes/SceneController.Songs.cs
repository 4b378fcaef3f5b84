using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Songs;

/// <summary>The way into a song, from wherever it is chosen.</summary>
public partial class SceneController
{
    /// <summary>
    /// A routine that sees to it that the song can be played and then begins it. It does nothing while the player is on the
    /// way out already.
    /// </summary>
    /// <param name="isChangeSceneAfterLoaded">Otherwise the song is only prepared.</param>
    /// <param name="onLoadedSceneCb">Called when the game has begun, before the scene changes.</param>
    /// <param name="isShowShortAds">There may be an advertisement meanwhile.</param>
    /// <param name="onProgress">Told the part that is there, from 0 to 1.</param>
    public IEnumerator PrepareAndStartSong(
        Song song,
        SongStart start,
        bool isShowShortAds = true,
        bool isChangeSceneAfterLoaded = true,
        Action? onLoadedSceneCb = null,
        Action<float>? onProgress = null
    )
    {
        if (isChangingScene)
            yield break;
        isChangingScene = isChangeSceneAfterLoaded;
        yield return CoverScene();
        PresentPlay.ins!.BeginLoading(start.Difficulty);
        bool isLeft = false;
        yield return FetchStage(song, isShowShortAds, onProgress, () => isLeft = true);
        if (isLeft)
        {
            isChangingScene = false;
            OnStayed();
            yield break;
        }
        if (!AssetDeliveryDownload.Instance.IsLoaded(song))
        {
            SceneLoading.Instance.EndLoading();
            DownloadSongFailPopup(song);
            yield break;
        }
        PresentPlay.ins.Begin(start);
        onLoadedSceneCb?.Invoke();
        if (isChangeSceneAfterLoaded)
            yield return EnterSong();
    }

    /// <summary>The player was on the way into a song and would not wait for it: everything here can be pressed again.</summary>
    protected virtual void OnStayed() { }

    /// <summary>Begins the song that follows another one, in the same way as that one.</summary>
    internal void GoOnWith(Song song)
    {
        var level = LevelController.ins!;
        if (level.Play.Mode == GameMode.FreePlayNoteUp && !song.IsNoteUpUnlocked(GameMode.FreePlay))
            level.Play.PlayListAs(GameMode.FreePlay);
        if (level.Play.OpensSongs)
            LocalProgressStore.SetSongUnlock(GameMode.FreePlay, song.id, 1);
        StartRoutine(PrepareAndStartSong(song, level.Play.LikeThis(song.id)));
    }

    /// <summary>Ends as soon as it is clear that the stage cannot be had, or when the advertisement is over too.</summary>
    /// <param name="onLeft">The player would not wait for the download. What came of it stays for the next time.</param>
    private IEnumerator FetchStage(Song song, bool hasAd, Action<float>? onProgress, Action onLeft)
    {
        var ad = new AdBreak(hasAd);
        if (song.isIncludeInBuild)
        {
            ad.Begin(null);
            onProgress?.Invoke(1);
        }
        else
        {
            var delivery = AssetDeliveryDownload.Instance;
            var download = delivery.CheckAndDownloadMap(song, true, true, onProgress);
            var downloading = StartRoutine(download);
            SceneLoading.Instance.OnSkip = () =>
            {
                onLeft();
                downloading.Stop();
            };
            ad.Begin(() => SceneLoading.Instance.ShowCustomLoadingText("100%"));
            yield return downloading;
            if (!delivery.IsLoaded(song))
                yield break;
        }
        yield return Wait.Until(() => ad.IsOver);
        double since = PresentPlay.ins!.AskedAt;
        DebugLog.Log($"Time CheckAndDownloadMapData : {Clock.RealTime - since}");
    }

    /// <summary>The overlay stays: the scene of the song hides it when it is ready.</summary>
    private IEnumerator EnterSong()
    {
        var scene = SongScenes.Game;
        SetScreenOrientation(scene);
        AudioManager2.Instance.PlaySFX("confirmMenu");
        yield return World.Scenes.LoadInBackground(scene);
    }

    /// <summary>The time in which an advertisement may be shown. It is over at once when there is none.</summary>
    private sealed class AdBreak(bool isWanted)
    {
        public bool IsOver { get; private set; }

        public void Begin(Action? onClosed)
        {
            if (!isWanted)
                IsOver = true;
            else
                ShowAd(
                    isMain: true,
                    isShown => IsOver = !isShown,
                    () =>
                    {
                        IsOver = true;
                        onClosed?.Invoke();
                    }
                );
        }
    }
}
