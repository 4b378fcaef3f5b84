using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>Leads from a song that the level state has begun into its scene, behind the loading overlay.</summary>
internal static class GameEntrance
{
    /// <param name="host">Where the way there runs.</param>
    /// <param name="goOn">Opens the scene; none for the one that the level state names.</param>
    public static void Enter(Component host, Action? goOn = null)
    {
        AudioManager2.Instance.StopBGM();
        AudioManager2.Instance.PlaySFX("confirmMenu");
        SceneLoading.Instance.StartLoading();
        host.StartRoutine(WaitThen(() => AfterAd(goOn ?? (() => Load(host)))));
    }

    /// <summary>A routine that shows how much of the scene is there.</summary>
    public static IEnumerator LoadSceneWithProgress(string scene)
    {
        SceneController.SetScreenOrientation(scene);
        var load = World.Current.Scenes.LoadInBackground(scene);
        while (load is { IsDone: false, IsDropped: false })
        {
            SceneLoading.Instance.ShowCustomLoadingText((int)(load.Progress * 100) + "%");
            yield return null;
        }
    }

    /// <summary>Experienced players may see an advert on the way.</summary>
    /// <param name="host">Where the way there runs.</param>
    public static void GoOn(Component host) => AfterAd(() => Load(host));

    private static void AfterAd(Action goOn)
    {
        bool isNew =
            LocalProgressStore.GetNumberTimePlayGame()
            < GameConfig.TIME_PLAY_GAME_SHOW_CHANGE_SCREEN_ADS;
        if (isNew || AdsManager.ins is not { } ads)
            goOn();
        else
            ads.ShowAdsAndLoading(isMain: false, isShown => Unless(isShown), goOn);

        void Unless(bool isShown)
        {
            if (!isShown)
                goOn();
        }
    }

    private static void Load(Component host) =>
        host.StartRoutine(LoadSceneWithProgress(SongScenes.Game));

    private static IEnumerator WaitThen(Action goOn)
    {
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        goOn();
    }
}
