/*
 * Hands out one shared object for each kind of local store, made by the first getter call that
 * needs it and kept in a field for later calls. When the process state is reset, the whole hub is
 * replaced, so the next calls make new stores. Callers should therefore go through Instance each
 * time, since a store held across a reset belongs to the old hub.
 */
using Lanternfall.Engine;
using Lanternfall.Game.Content;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>Where everybody gets the stores of the player's local state. Each is made when it is first asked for.</summary>
public sealed class LocalStoreHub
{
    private ILoginRewardStorage? loginReward;
    private IChallengeStorage? challenge;
    private IAchievementStorage? achievement;
    private IAdsBannerStorage? adsBanner;
    private IPlayerDataStorage? playerData;
    private ICachedAssetDataStorage? cachedAsset;
    private RecentResourceTracker? recentResource;
    private IFileStorage? file;
    private IGameIntroStorage? gameIntro;
    private IHardModeUnlockStorage? hardModeUnlock;

    /// <summary>
    /// Replacing the hub drops all the cached fields together, so a newly added store needs no
    /// reset code of its own.
    /// </summary>
    static LocalStoreHub() => ProcessState.OnReset(() => Instance = new LocalStoreHub());

    private LocalStoreHub() { }

    public static LocalStoreHub Instance { get; private set; } = new();

    public ILoginRewardStorage GetLoginRewardStorage() => loginReward ??= new LoginRewardStorage();

    public IChallengeStorage GetChallengeStorage() => challenge ??= new ChallengeStorage();

    public IAchievementStorage GetAchievementStorage() => achievement ??= new AchievementStorage();

    public IAdsBannerStorage GetAdsBannerStorage() => adsBanner ??= new AdsBannerStorage();

    public IPlayerDataStorage GetPlayerDataStorage() => playerData ??= new PlayerDataStorage();

    public ICachedAssetDataStorage GetCachedAssetDataStorage() =>
        cachedAsset ??= new CachedAssetDataStorage();

    /// <summary>
    /// The first call also makes the player data and file stores if they are not there yet. The
    /// collection of recent resources is fetched just once, when the tracker is made.
    /// </summary>
    public RecentResourceTracker GetRecentResourceTracker() =>
        recentResource ??= new RecentResourceTracker(
            GetPlayerDataStorage().GetRecentResourceCollection(),
            GetFileStorage(),
            GetPlayerDataStorage()
        );

    public IFileStorage GetFileStorage() => file ??= new LocalFileStorage();

    public IGameIntroStorage GetGameIntroStorage() => gameIntro ??= new GameIntroStorage();

    public IHardModeUnlockStorage GetHardModeUnlockStorage() =>
        hardModeUnlock ??= new HardModeUnlockStorage();

    /// <summary>All stores, in this order.</summary>
    [Promised]
    public IEnumerable<IApplicationStorage> EnumerateStorages()
    {
        // Runs only while somebody iterates, and makes each missing store on the way. The file
        // store and the resource tracker are not handed out here, and a new storage has to be
        // added by hand to be included.
        yield return GetLoginRewardStorage();
        yield return GetChallengeStorage();
        yield return GetAchievementStorage();
        yield return GetAdsBannerStorage();
        yield return GetPlayerDataStorage();
        yield return GetCachedAssetDataStorage();
        yield return GetGameIntroStorage();
        yield return GetHardModeUnlockStorage();
    }
}
