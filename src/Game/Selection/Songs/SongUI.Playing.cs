using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>From a press on play into the song.</summary>
public partial class SongUI
{
    private const float SecondsBeforeDownload = 0.5f;

    /// <summary>Whether nothing leaves the screen once the song is there.</summary>
    protected virtual bool EndsLoadingAfterAssets => false;

    /// <summary>The way to play, as analytics know it.</summary>
    protected virtual string ReportName => "FreePlay";

    public virtual void Play()
    {
        if (song == null)
            return;
        if (song.songType == SongType.ADS)
            SongLinks.Open(song);
        else if (song.IsGameModeSkipped(gameMode))
            ToastManager.Instance.Refuse(WhyNotIn(gameMode));
        else
            StartRoutine(EnsureSongAssetsThen(BeginAfterDownload));
    }

    public void PlayIfSongSet()
    {
        if (song != null)
            StartSong();
        else
            Log.Error($"Song :: {songID} undefined!!!");
    }

    public virtual void StartSong()
    {
        Begin(IsRising ? WithRisingNotes(gameMode) : gameMode);
        ReportStart();
    }

    /// <summary>Songs follow the direction of the settings, where rising notes cost nothing.</summary>
    protected virtual bool IsRising =>
        SettingController.CurrentNoteDirection == (int)NoteDirection.DOWN_TO_UP
        && song!.CanRise
        && LocalProgressStore.IsSongOptionUnlocked(gameMode, songID);

    /// <summary>Most ways to play know one direction only.</summary>
    internal static GameMode WithRisingNotes(GameMode mode) => GameModes.Of(mode).Rising ?? mode;

    protected virtual void ReportStart() => AnalyticsEvents.Match.OnFreePlayMatch(songID);

    protected void Begin(GameMode mode)
    {
        PresentPlay.ins!.Begin(ChooseStart(mode));
        GameEntrance.Enter(this);
    }

    /// <summary>All that was chosen on the entry, or for all songs.</summary>
    protected virtual SongStart ChooseStart(GameMode mode) =>
        new(mode, songID)
        {
            Difficulty =
                GameModes.Of(mode).Difficulty
                ?? selectMode?.currentDifficultMode
                ?? PresentPlay.ins!.Difficulty,
            IsSwapped = swapCharacterSelect?.isSwapCharacter == true,
        };

    /// <summary>A routine that calls when the song's stage is on the device, and tells the player when it cannot be had.</summary>
    protected IEnumerator EnsureSongAssetsThen(Action? callback)
    {
        PresentPlay.ins!.BeginLoading(ChooseStart(gameMode).Difficulty);
        if (song!.isIncludeInBuild)
        {
            callback?.Invoke();
            yield break;
        }
        SceneLoading.Instance.StartLoading();
        // Whoever will not wait stays here. What has come is kept for the next time.
        SceneLoading.Instance.OnSkip = StopRoutines;
        yield return Wait.Seconds(SecondsBeforeDownload);
        var delivery = AssetDeliveryDownload.Instance;
        var isAdOver = AdsManager.ins == null || song.HasCachedAsset || HasNoAds;
        var download = StartRoutine(delivery.CheckAndDownloadMap(song, true, true, null));
        if (!isAdOver)
            AdsManager.ins!.ShowAdsAndLoading(
                isMain: true,
                isShown => isAdOver = !isShown,
                () => isAdOver = true
            );
        yield return download;
        yield return Wait.Until(() => isAdOver);
        if (!delivery.IsLoaded(song))
        {
            SceneController.DownloadSongFailPopup(song);
            SceneLoading.Instance.EndLoading();
            yield break;
        }
        callback?.Invoke();
        if (EndsLoadingAfterAssets)
            SceneLoading.Instance.EndLoading();
    }

    private static bool HasNoAds => GameConfig.IS_SHOW_ADS_WHEN_DOWNLOAD_SONG < 1;

    private void BeginAfterDownload()
    {
        double since = PresentPlay.ins!.AskedAt;
        DebugLog.Log($"Time CheckAndDownloadMapData : {Clock.RealTime - since}");
        PlayIfSongSet();
    }

    private static string WhyNotIn(GameMode mode) =>
        mode == GameMode.Online
            ? "This song cannot be played in Online mode due to unbalanced note distribution.".Translated()
            : string.Format(
                "This song cannot be played in {0} mode.".Translated(),
                GameModes.NameOf(mode)
            );
}
