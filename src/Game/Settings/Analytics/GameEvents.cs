/*
 * Turns happenings in the game into analytics events, with a class for each topic's interface. The
 * classes keep no state: a method joins a fixed prefix with its arguments and hands the result to
 * the shared AnalyticsService. Songs, opened menus and found cloud songs go as progression events
 * with a status, the others as design events. Arguments go in as they come, so a colon inside one
 * adds a part to the id, and a null string leaves its part empty.
 */
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Settings;

public sealed class MatchEvents : IMatchEvent
{
    /// <summary>
    /// The tab goes in by its enum name, so renaming a member of that enum changes the ids that are
    /// sent.
    /// </summary>
    public void OnCloudMatch(string songId, CloudSongHeaderType tab) =>
        Send($"Cloud:{tab}:{songId}");

    public void OnTrainingMatch(int number) => Send($"Training:{number}");

    public void OnFreePlayMatch(string songId) => Send($"FreePlay:{songId}");

    public void OnLiveGame(string songId, string opponentType) =>
        Send($"LiveGame:{opponentType}:{songId}");

    /// <summary>
    /// Keeps the shape of OnLiveGame with "FakeFoe" in the opponent's place, so both kinds stand
    /// under "IMatchEvent:LiveGame".
    /// </summary>
    public void OnFakeFoeGame(string songId) => Send($"LiveGame:FakeFoe:{songId}");

    private static void Send(string game) =>
        AnalyticsService.Instance.SendDesignEvent("IMatchEvent:" + game);
}

public sealed class ProgressEvents : IProgressEvent
{
    /// <summary>
    /// Sends the enum's name as the only level: CloudSongs becomes a Start of ["CloudSongs"].
    /// </summary>
    public void OnMenuOpened(NavigationMenuItemType item) =>
        AnalyticsService.Instance.SendProgressionEvent(ProgressionStatus.Start, [item.ToString()]);

    public void OnSearchedCloudSong(string text) =>
        AnalyticsService.Instance.SendDesignEvent("IProgressEvent:OnSearchedCloudSong:" + text);

    /// <summary>
    /// Sent as a completion with three levels, the song last. The texts are literals, so renaming
    /// the method leaves the event as it is.
    /// </summary>
    public void OnPlayedFoundCloudSong(string songId) =>
        AnalyticsService.Instance.SendProgressionEvent(
            ProgressionStatus.Complete,
            ["CloudSongs", "OnPlayedFoundedCloudSong", songId]
        );
}

public sealed class CustomGameEvents : ICustomGameEvent
{
    private static AnalyticsService Service => AnalyticsService.Instance;

    public void OnSongStarted(string level) =>
        Service.SendProgressionEvent(ProgressionStatus.Start, [level]);

    /// <summary>
    /// The level must be the same text that OnSongStarted got, or the start and the end of a song
    /// do not match.
    /// </summary>
    public void OnSongCompleted(string level, int score) =>
        Service.SendProgressionEvent(ProgressionStatus.Complete, [level], score);

    public void OnSongFailed(string level, int score) =>
        Service.SendProgressionEvent(ProgressionStatus.Fail, [level], score);

    public void OnCollectedAchievement(string achievementId) =>
        Service.SendDesignEvent("ICustomGameEvent:OnCollectedAchievement:" + achievementId);

    public void OnCollectedLoginReward(int day) =>
        Service.SendDesignEvent($"ICustomGameEvent:OnCollectedLoginReward:{day}");

    public void OnViewEvent(string eventId, string title) =>
        Service.SendDesignEvent($"ICustomGameEvent:OnViewEvent:{title}:{eventId}");

    /// <summary>
    /// The title leads, then the event, then the song: ("e7", "Spring", "s3") ends in
    /// "Spring:e7:s3".
    /// </summary>
    public void OnPlaySongEvent(string eventId, string title, string songId) =>
        Service.SendDesignEvent($"ICustomGameEvent:OnPlaySongEvent:{title}:{eventId}:{songId}");

    public void OnDownloadSongDataFromBackup(string fileName) =>
        Service.SendDesignEvent("Download:SongData:FromBackup:" + fileName);

    /// <summary>
    /// The only method here that takes a finished id; it adds no prefix.
    /// </summary>
    public void SendDesignEvent(string id, float value) => Service.SendDesignEvent(id, value);
}

public sealed class BannerAdsEvents : IBannerAdsEvent
{
    public void OnClick(string adsId) =>
        AnalyticsService.Instance.SendDesignEvent("BannerAds:Click-" + adsId);
}

public sealed class ChallengeEvents : IChallengeEvent
{
    public void OnStartedChallenge(string challengeId, string achievementId) =>
        Send("OnStartedChallenge", challengeId, achievementId);

    public void OnWatchAdsToPlay(string challengeId, string achievementId) =>
        Send("OnWatchAdsToPlay", challengeId, achievementId);

    public void OnWatchAdsToGetOver(string challengeId, string achievementId) =>
        Send("OnWatchAdsToGetOver", challengeId, achievementId);

    public void OnChallengeCollected(string challengeId, string achievementId) =>
        Send("OnChallengeCollected", challengeId, achievementId);

    public void OnBrokeChallengePlaying(string challengeId, string achievementId) =>
        Send("OnBrokeChallenge", challengeId, achievementId + ":playing");

    /// <summary>
    /// Differs from OnBrokeChallengePlaying only in the last part of the id, since both send
    /// "OnBrokeChallenge".
    /// </summary>
    public void OnBrokeChallengeEndGame(string challengeId, string achievementId) =>
        Send("OnBrokeChallenge", challengeId, achievementId + ":endGame");

    /// <summary>
    /// Fixes the order of the parts for the whole class: the happening, the challenge, then the
    /// achievement.
    /// </summary>
    private static void Send(string what, string challengeId, string achievementId) =>
        AnalyticsService.Instance.SendDesignEvent(
            $"IChallengeEvent:{what}:{challengeId}:{achievementId}"
        );
}

public sealed class FreePlayEvents : IFreePlayEvent;

public sealed class NavigationMenuEvents : INavigationMenu
{
    public void OnClick(string name) =>
        AnalyticsService.Instance.SendDesignEvent("INavigationMenu:click:" + name);
}
