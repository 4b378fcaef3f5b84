/*
 * Takes a chosen goal of a challenge from the map into its song. Play lets a goal that was passed
 * by advert start only through a rewarded advert; either way ends in Start, which sets up
 * PresentPlay, opens the loading screen and runs LoadChallengeScene on the host. That routine
 * fetches the song if the build doesn't hold it, then goes on to the scene.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>From a challenge on the map into its song.</summary>
internal static class ChallengeStart
{
    /// <summary>Whether challenges can be played in this way.</summary>
    public static bool IsOpen(GameMode mode) => GameModes.Of(mode).Challenge != null;

    /// <summary>As the tab of the way to play says it, in English.</summary>
    public static string NameOf(GameMode mode) =>
        GameModes.Of(mode) is var way && way.Challenge == GameScene.Challenge
            ? "Notes down"
            : way.English;

    /// <param name="host">Where the way there runs.</param>
    /// <param name="way">To play it.</param>
    public static void Play(
        Component host,
        BaseChallenge challenge,
        ChallengeAchievement achievement,
        GameMode way
    )
    {
        if (!achievement.IsGotOverByAds(challenge.id))
        {
            Start(host, challenge, achievement, way);
            return;
        }
        DebugLog.Log("REQUIRE ADS!!!");
        // Start runs from the callback, so PresentPlay and the loading screen stay untouched until
        // the advert calls back.
        RewardedAd.Ask(() => Start(host, challenge, achievement, way));
        AnalyticsEvents.Challenge.OnWatchAdsToPlay(challenge.id, achievement.id);
    }

    private static void Start(
        Component host,
        BaseChallenge challenge,
        ChallengeAchievement achievement,
        GameMode way
    )
    {
        // Has to come before the routine starts, which reads its song from PresentPlay. The mode
        // is Challenge for every way to play; the way itself travels in the Challenge property.
        PresentPlay.ins!.Begin(
            new(GameMode.Challenge, achievement.SongId)
            {
                Difficulty = achievement.DifficultMode,
                Challenge = way,
            }
        );
        AudioManager2.Instance.StopBGM();
        AudioManager2.Instance.PlaySFX("confirmMenu");
        SceneLoading.Instance.StartLoading();
        host.StartRoutine(LoadChallengeScene(host, challenge, achievement));
        AnalyticsEvents.Challenge.OnStartedChallenge(challenge.id, achievement.id);
        challenge.SetPlaying(achievement);
    }

    private static IEnumerator LoadChallengeScene(
        Component host,
        BaseChallenge challenge,
        ChallengeAchievement achievement
    )
    {
        // Read before the first wait, so the check, the download and the failure popup all concern
        // the same song.
        var song = PresentPlay.ins!.Song!;
        yield return Wait.Seconds(GameConfig.ANIM_TIME);
        if (!song.isIncludeInBuild)
        {
            var delivery = AssetDeliveryDownload.Instance;
            yield return delivery.CheckAndDownloadMap(song, true, true, null);
            // Success is judged by whether the song is loaded now, not by how the download ended.
            // On failure the loading screen that Start opened has to be closed here, as no scene
            // follows to replace it.
            if (!delivery.IsLoaded(song))
            {
                SceneController.DownloadSongFailPopup(song);
                SceneLoading.Instance.EndLoading();
                yield break;
            }
        }
        // Who has just watched an advert sees no other one.
        if (achievement.IsGotOverByAds(challenge.id))
            host.StartRoutine(GameEntrance.LoadSceneWithProgress(SongScenes.Challenge));
        else
            GameEntrance.GoOn(host);
    }
}
