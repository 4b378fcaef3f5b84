using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>
/// Sees what the player reaches, in every scene from the first song on. He has his rewards at once, in one piece with the
/// goal; the news of them waits until no song is in the way.
/// </summary>
[ActivityHandles(
    typeof(FinishedSongActivity),
    typeof(LostSongActivity),
    typeof(ActionEventActivity)
)]
public sealed class AchievementEventHandler : Component, IGameActivityHandler
{
    private const float SecondsBeforeRewards = 4;

    private static AchievementEventHandler? instance;

    public AchievementNotificationController? achievementNotificationController;
    public AchievementCollection? achievementCollection;

    private readonly List<RewardPopupEntry> news = [];

    static AchievementEventHandler() => ProcessState.OnReset(() => instance = null);

    public string Id { get; } = Guid.NewGuid().ToString();

    /// <summary>Lets achievements see what happens from now on.</summary>
    public static void Begin()
    {
        if (instance.OrNone() != null)
            return;
        var owner = new GameObject("Achievements");
        owner.KeepAcrossScenes();
        instance = owner.Add<AchievementEventHandler>();
    }

    public void Handle(IGameActivity activity)
    {
        if (IsForNothing)
            return;
        // Not at the start: all goals and their pictures take long, and songs read them beside their own.
        achievementCollection ??= World.Resources.Load<AchievementCollection>(
            AchievementCollection.Path
        );
        if (achievementCollection != null)
            World.Preferences.SaveTogether(() => Collect(activity));
    }

    public void Dispose() => GameActivityCenter.Instance.Unregister(this);

    protected override void OnFirstFrame() => GameActivityCenter.Instance.Register(this);

    protected override void OnDestroyed() => Dispose();

    /// <summary>Songs that play themselves, songs for practice and parts of songs reach nothing.</summary>
    private static bool IsForNothing =>
        LevelController.ins
            is { isBotPlay: true }
                or { startTimeCustom: > 0 }
                or { endTimeCustom: > 0 }
        || LevelController.ins?.IsPracticeMode() == true;

    private static bool IsSongInTheWay => GameStatic.ins?.gameController.Exists() == true;

    private void Collect(IGameActivity activity)
    {
        var achieved = achievementCollection!.Evaluate(activity);
        if (achieved.Count > 0)
            ShowNews(achieved);
        if (GameConfig.IS_REWARD_ACHIEVEMENT_ENABLED < 1)
            return;
        bool isWaiting = news.Count > 0;
        foreach (var reward in Together(achieved.SelectMany(one => one.Rewards)))
            news.AddRange(RewardSystem.ins.GrantQuietly(reward));
        if (news.Count > 0 && !isWaiting)
            StartRoutine(TellLater());
    }

    private void ShowNews(IReadOnlyList<IAchievement> achieved)
    {
        if (!achievementNotificationController.Exists())
            achievementNotificationController = AchievementNews.Add(GameObject);
        achievementNotificationController.Show(achieved);
    }

    /// <summary>All coins are one piece of news, as all gems are, and all tickets.</summary>
    private static IEnumerable<RewardData> Together(IEnumerable<RewardData> rewards) =>
        from reward in rewards
        let isAmount = reward.rewardType
            is RewardType.GET_COIN
                or RewardType.GET_GEM
                or RewardType.GET_ITEM
        group reward by (
            reward.rewardType,
            isAmount ? reward.specialRewardId : reward.id
        ) into alike
        let first = alike.First()
        select alike.Count() == 1
            ? first
            : new RewardData(first.id, first.rewardType, alike.Sum(one => one.num))
            {
                icon = first.icon,
                title = first.title,
                specialRewardId = first.specialRewardId,
            };

    private IEnumerator TellLater()
    {
        yield return Wait.Seconds(SecondsBeforeRewards);
        yield return Wait.Until(() => !IsSongInTheWay);
        RewardSystem.ins.Tell(news);
        news.Clear();
    }
}
