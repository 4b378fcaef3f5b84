using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Into the songs of a story week, by progress, by an advert or by gems.</summary>
public sealed partial class ModeSelectController
{
    /// <summary>The price of a week is asked for as soon as its first song begins to come.</summary>
    private const float ProgressOfPrice = 0.01f;

    /// <summary>How hard the week is played.</summary>
    public SelectMode? selectMode;

    /// <summary>Opens it for gems.</summary>
    public GameObject? unlockWeek;

    /// <summary>The player is on the way into a song.</summary>
    public bool isLoading { get; private set; }

    private static LevelController Level => LevelController.ins!;

    public void OpenStoryAt(int week)
    {
        Level.Play.Week = week;
        OpenSubScreen(nameof(ModeSelectSubScreen.StoryMode));
        // The story opens at its newest week in place of the first.
        WeekSelect.ins?.SelectWeek(week);
    }

    public void OnClickStartStoryMode()
    {
        if (isLoading || !WeekSelect.CanPlayWeek(Level.Play.Week))
            return;
        StartStoryWeek(isTryWeek: false, isChangeScene: true, null, null);
    }

    /// <summary>Begins the current week with its first song.</summary>
    public void StartStoryWeek(
        bool isTryWeek,
        bool isChangeScene,
        Action? onLoaded,
        Action<float>? onProgress
    )
    {
        var song = LeaveForWeek();
        StartRoutine(Prepare(song, isTryWeek, isChangeScene, onLoaded, onProgress));
        ReportStart(song);
    }

    /// <summary>Opens the current week for good.</summary>
    public void OnClickTryWeekWithAds()
    {
        if (isLoading)
            return;
        AnalyticsEvents.NavigationMenu.OnClick("Unlock week");
        StartRoutine(OpenWeek(WatchAd));
    }

    /// <inheritdoc cref="OnClickTryWeekWithAds"/>
    public void OnClickTryWeekWithGem()
    {
        if (isLoading)
            return;
        ShopConfirmPurchasePopup.Ask(
            unlockWeek ?? GameObject,
            WeekArt.Offer(Level.Play.Week, CurrencyType.Gem, GameConfig.NUM_GEM_UNLOCK_WEEK),
            UnlockWithGem
        );
    }

    private void UnlockWithGem()
    {
        if (!Balance.CanPay(CurrencyType.Gem, GameConfig.NUM_GEM_UNLOCK_WEEK))
        {
            ShopController.OfferMore(CurrencyType.Gem, unlockWeek);
            return;
        }
        AnalyticsEvents.NavigationMenu.OnClick("Unlock week");
        StartRoutine(OpenWeek(PayWithGems));
    }

    protected override void OnStayed()
    {
        isLoading = false;
        AudioManager2.Instance.PlayBGMusic("menuTheme");
    }

    private void WatchAd(Action<bool> finish) =>
        RewardedAd.Ask(
            () =>
            {
                finish(true);
                World.Preferences.Save();
            },
            () => finish(false)
        );

    private static void PayWithGems(Action<bool> finish)
    {
        if (!Balance.Pay(CurrencyType.Gem, GameConfig.NUM_GEM_UNLOCK_WEEK, () => finish(true)))
            finish(false);
    }

    /// <summary>A song that cannot be had costs nothing; where that shows too late, the week stays open.</summary>
    /// <param name="pay">Given what to tell whether it was paid, which opens the week.</param>
    private IEnumerator OpenWeek(Action<Action<bool>> pay)
    {
        // The player may turn to another one while this one comes.
        var (week, mode) = (Level.Play.Week, Level.Play.Mode);
        var song = LeaveForWeek();
        var delivery = AssetDeliveryDownload.Instance;
        bool isAsked = false;
        bool? isPaid = null;
        yield return Prepare(song, false, false, null, AskForPrice);
        if (!isAsked || !delivery.IsLoaded(song))
        {
            isLoading = false;
            yield break;
        }
        yield return Wait.Until(() => isPaid != null);
        if (isPaid == false)
        {
            isLoading = false;
            SceneLoading.Instance.EndLoading();
            AudioManager2.Instance.PlayBGMusic("menuTheme");
            yield break;
        }
        World.Scenes.LoadInBackground(SongScenes.Game);
        ReportStart(song);

        void AskForPrice(float progress)
        {
            bool hasFailed = progress >= 1 && !delivery.IsLoaded(song);
            if (isAsked || progress < ProgressOfPrice || hasFailed)
                return;
            isAsked = true;
            pay(Finish);
        }

        void Finish(bool paid)
        {
            isPaid = paid;
            if (paid)
                UnlockWeek(week, mode);
        }
    }

    private static void UnlockWeek(int week, GameMode mode)
    {
        var rising = mode == GameMode.StoryModeNoteUp ? "NoteUp" : "";
        AnalyticsService.Instance.SendDesignEvent($"WeekSelect:{rising}UnlockWeek:{week}");
        Level.Story.Open(week, mode);
    }

    private Song LeaveForWeek()
    {
        Level.StageAhead.StopLoading();
        AudioManager2.Instance.StopBGM();
        AudioManager2.Instance.PlaySFX("confirmMenu");
        SceneLoading.Instance.StartLoading();
        isLoading = true;
        return Level.Songs.OfWeek(Level.Play.Week)[0];
    }

    private IEnumerator Prepare(
        Song song,
        bool isTryWeek,
        bool isChangeScene,
        Action? onLoaded,
        Action<float>? onProgress
    ) =>
        PrepareAndStartSong(
            song,
            new(Level.Play.Mode, song.id)
            {
                Difficulty = selectMode?.currentDifficultMode,
                IsTryWeek = isTryWeek,
            },
            isShowShortAds: false,
            isChangeScene,
            onLoaded,
            onProgress
        );

    private static void ReportStart(Song song) =>
        AnalyticsService.Instance.SendDesignEvent("StoryMode:PlaySong:" + song.id);
}
