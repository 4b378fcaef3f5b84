using Lanternfall.Engine;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Settings;

/// <summary>What players do, by topic. Every event keeps one form, wherever it is sent from.</summary>
public static class AnalyticsEvents
{
    static AnalyticsEvents()
    {
        Restore();
        ProcessState.OnReset(Restore);
    }

    public static IPurchaseEvent Purchase { get; set; } = null!;
    public static IMatchEvent Match { get; set; } = null!;
    public static IProgressEvent Progress { get; set; } = null!;
    public static ICustomGameEvent CustomGame { get; set; } = null!;
    public static IBannerAdsEvent BannerAds { get; set; } = null!;
    public static IChallengeEvent Challenge { get; set; } = null!;
    public static IFreePlayEvent FreePlay { get; set; } = null!;
    public static INavigationMenu NavigationMenu { get; set; } = null!;

    private static void Restore()
    {
        Purchase = new PurchaseEvents();
        Match = new MatchEvents();
        Progress = new ProgressEvents();
        CustomGame = new CustomGameEvents();
        BannerAds = new BannerAdsEvents();
        Challenge = new ChallengeEvents();
        FreePlay = new FreePlayEvents();
        NavigationMenu = new NavigationMenuEvents();
    }
}

/// <summary>What players buy.</summary>
public interface IPurchaseEvent
{
    void OnBoosterBoughtWithCoins(string boosterId, int quantity, int coins);
    void OnGachaBoughtWithCoins(string packId, int coins, string rewardId);
    void OnLockedWeekUnlockedWithCoins(int week, int coins);
    void OnCoinPackBought(string productId);
    void OnCharacterPackBought(string productId);
    void OnGachaPackBought(string productId, string rewardId);
}

/// <summary>Which kinds of games players begin.</summary>
public interface IMatchEvent
{
    void OnCloudMatch(string songId, CloudSongHeaderType tab);
    void OnTrainingMatch(int number);
    void OnFreePlayMatch(string songId);
    void OnLiveGame(string songId, string opponentType);
    void OnFakeFoeGame(string songId);
}

/// <summary>How players find their way.</summary>
public interface IProgressEvent
{
    void OnMenuOpened(NavigationMenuItemType item);
    void OnSearchedCloudSong(string text);
    void OnPlayedFoundCloudSong(string songId);
}

/// <summary>Songs, rewards and whatever has no topic of its own.</summary>
public interface ICustomGameEvent
{
    /// <param name="level">The game mode's name, "_song_index_" and the song's index.</param>
    void OnSongStarted(string level);

    /// <inheritdoc cref="OnSongStarted"/>
    void OnSongCompleted(string level, int score);

    /// <inheritdoc cref="OnSongStarted"/>
    void OnSongFailed(string level, int score);
    void OnCollectedAchievement(string achievementId);
    void OnCollectedLoginReward(int day);
    void OnViewEvent(string eventId, string title);

    void OnPlaySongEvent(string eventId, string title, string songId);

    [Promised]
    void OnDownloadSongDataFromBackup(string fileName);
    void SendDesignEvent(string id, float value);
}

/// <summary>The game's own banners.</summary>
public interface IBannerAdsEvent
{
    void OnClick(string adsId);
}

/// <summary>How players fare on the challenge map. A challenge has several achievements.</summary>
public interface IChallengeEvent
{
    void OnStartedChallenge(string challengeId, string achievementId);
    void OnWatchAdsToPlay(string challengeId, string achievementId);
    void OnWatchAdsToGetOver(string challengeId, string achievementId);
    void OnChallengeCollected(string challengeId, string achievementId);
    void OnBrokeChallengePlaying(string challengeId, string achievementId);
    void OnBrokeChallengeEndGame(string challengeId, string achievementId);
}

/// <summary>Free play. Nothing of it is told yet beyond what <see cref="IMatchEvent"/> tells.</summary>
public interface IFreePlayEvent;

/// <summary>The buttons that lead from screen to screen.</summary>
public interface INavigationMenu
{
    void OnClick(string name);
}
