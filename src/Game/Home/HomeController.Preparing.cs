/*
 * Prepares the game as one routine, PrepareGame, whose steps run in order behind the overlay:
 * choose the next scene, wait for songs and character resources, load that scene without letting
 * it start, then lift the overlay and play the intro. The loaded scene is held in
 * sceneLoadOperation until the player enters. Questions to the player, the open advert and the
 * country answer through callbacks, which talk to the routine only through fields and stored
 * progress. BeginRun does its work just on the first visit of a run.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Battles;
using Lanternfall.Game.Cosmetics;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Home;

/// <summary>What happens behind the loading overlay before the player may enter.</summary>
public sealed partial class HomeController
{
    /// <summary>So long the loading screen waits for it.</summary>
    private const double MostSecondsForFilm = 3;

    private bool isShowingDialogConfirmSkipDownloadSong;
    private bool isSkipDownloadSongData;

    private static SceneLoading Overlay => SceneLoading.Instance;

    private IEnumerator PrepareGame()
    {
        Overlay.ShowCustomLoadingText("Loading Config".Translated());
        var nextSceneName = SCENE_MODE_SELECT;
        if (LocalProgressStore.isFirstHomeVisit)
            nextSceneName = BeginRun();
        // Asked only while no country is stored, and not waited for, so a slow answer does not
        // hold up the loading.
        if (LocalProgressStore.GetCountryCode() == "")
            StartRoutine(GeoCountry.GetCurrentGeoCountry(KeepCountry));
        yield return Wait.EndOfFrame;
        ContextScreenManager.ins?.Init();
        yield return WaitForSongs();
        SelectedCharacterResource.ResetResourceLoadedState();
        yield return SelectedCharacterResource.Instance.CheckAndDownloadResources(null);
        yield return CoroutineFunction.Instance.StartRoutine(
            CustomObjectCacheManager.Instance.PreloadAll()
        );
        // The rest has a frame of its own.
        yield return null;
        // The scene is read but not entered; EnterGame allows that later. From here on,
        // isNextSceneLoading also keeps a late open advert from appearing.
        sceneLoadOperation = World.Scenes.LoadInBackground(nextSceneName, allowActivation: false);
        isNextSceneLoading = true;
        // Otherwise the curtain would rise before an empty screen. A film that is late has a still picture there.
        double latest = Clock.RealTime + MostSecondsForFilm;
        // Without an intro controller the left side is null, which differs from false, so the wait
        // ends at once. Otherwise it ends when the film is ready or three seconds have gone by.
        yield return Wait.Until(() =>
            GameIntroController.ins?.IsPreloaded() != false || Clock.RealTime >= latest
        );
        Overlay.EndLoading();
        // The songs may arrive while the question about skipping is still open. It has lost its
        // point then and is closed for the player.
        if (isShowingDialogConfirmSkipDownloadSong)
            CommonPopup.ins.Hide();
        if (!LocalProgressStore.CheckAndLogAppVersion())
            AnalyticsService.Instance.SendDesignEvent(
                "Application:Version:" + GameConfig.GAME_VERSION_STR
            );
        yield return PlayIntro();
    }

    /// <summary>The steps that are taken once a run. Answers where the player goes first.</summary>
    private string BeginRun()
    {
        // Counted before the comparison below, so the first game ever reads as 1.
        LocalProgressStore.IncreaseNumberTimePlayGame();
        ActiveBoosts.GiveBackUnused();
        WeekPurchase.GiveBack();
        bool goesToSong =
            LocalProgressStore.GetNumberTimePlayGame() == 1
            && GameConfig.IS_GO_TO_SCENE_GAME_IN_FIRST_TIME == 1;
        if (goesToSong)
            ChooseTutorial();
        // Cleared here so that a return to the first scene in the same run skips all these steps.
        LocalProgressStore.isFirstHomeVisit = false;
        AppOpenAdsManager.Instance.AppOpen_LoadAds(OnOpenAdLoaded);
        GameIntroController.ins?.PreloadGameIntro();
        return goesToSong ? SongScenes.Game : SCENE_MODE_SELECT;
    }

    private static void ChooseTutorial()
    {
        var song = GameConfig.TUTORIAL_SONG_ID;
        // With no song configured, no level controller or no match in the list, progress stays
        // untouched and no tutorial is marked.
        if (song == "" || LevelController.ins is not { } level)
            return;
        int index = level.Songs.IndexOfPart(song);
        if (index < 0)
            return;
        level.Play.Begin(new(GameMode.FreePlay, level.Songs.Listed[index].id));
        // EnterHeldScene reads this to cover the screen before it lets the song scene in.
        LocalProgressStore.isTutorialGame = true;
        LocalProgressStore.SetLessonOpen(1);
    }

    /// <summary>The player need not wait for the newest catalogue.</summary>
    private IEnumerator WaitForSongs()
    {
        var loader = World.FindFirst<SongDataLoaderController>(includeInactive: true);
        if (loader == null)
            yield break;
        Overlay.ShowCustomLoadingTextWithSkipButton(
            "Loading Song Data".Translated(),
            AskToSkipSongs,
            endOnSkip: false
        );
        // Two ways out: the catalogue has arrived, or the player has confirmed the skip. Opening
        // the question alone does not end the wait.
        yield return Wait.Until(() => isSkipDownloadSongData || loader.isDownloadedSongData);
        // What comes now can't be left out.
        Overlay.btnSkip?.SetActive(false);
    }

    private void AskToSkipSongs()
    {
        isShowingDialogConfirmSkipDownloadSong = true;
        CommonPopup.ins.Show(
            "",
            "Skip download data will be missing latest song or character data, are you sure?".Translated(),
            "Yes".Translated(),
            () =>
            {
                Answer();
                Overlay.EndLoading();
                isSkipDownloadSongData = true;
            },
            "No".Translated(),
            Answer,
            close: true
        );

        // Shared by both answers. The flag must fall with the popup, or PrepareGame would later
        // hide a popup that is not this one.
        void Answer()
        {
            CommonPopup.ins.Hide();
            isShowingDialogConfirmSkipDownloadSong = false;
        }
    }

    private IEnumerator PlayIntro()
    {
        if (GameIntroController.ins is not { HasGameIntroAvailable: true } intro)
            yield break;
        // A request to enter also ends the wait, so a film that is not ready can't hold this
        // routine for good.
        yield return Wait.Until(() => intro.IsPreloaded() || isEnterRequested);
        intro.PlayGameIntro();
    }

    private void OnOpenAdLoaded()
    {
        // The advert may load late. It is shown only while the first scene is active and the next
        // one has not begun to load; otherwise this answer is dropped.
        if (World.Scenes.Active.Name == SCENE_HOME && !isNextSceneLoading)
            AppOpenAdsManager.Instance.AppOpen_ShowAdIfAvailable(false);
    }

    private static void KeepCountry(bool isFound, string code)
    {
        // On failure nothing is stored, so a later visit asks again.
        if (isFound)
            LocalProgressStore.SetCountryCode(code);
    }
}
