using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Achievements;

/// <summary>
/// Sees what the player reaches, in every scene from the first song on. He has his rewards at once, in one piece with the
/// goal; the news of both waits until he is back on the menu.
/// </summary>
[ActivityHandles(
    typeof(FinishedSongActivity),
    typeof(LostSongActivity),
    typeof(ActionEventActivity)
)]
public sealed class AchievementEventHandler : Component, IGameActivityHandler
{
    private const int FramesBeforeNews = 8;

    private static AchievementEventHandler? instance;

    public AchievementNotificationController? achievementNotificationController;
    public AchievementCollection? achievementCollection;

    private readonly List<IAchievement> reached = [];

    /// <summary>Coins, gems and items, which are added up.</summary>
    private readonly List<RewardData> amounts = [];
    private readonly List<(RewardPopupEntry News, string Name)> things = [];

    /// <summary>The song that counted last, of which there is news once more when its result opens.</summary>
    private GamePlayRecord? counted;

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

    /// <summary>Takes news of a song at once, so that goals are saved in one piece with all else that it has brought.</summary>
    public static void Count(IGameActivity activity)
    {
        if (instance.OrNone() is { } present)
            Guard.Run(present.Handle, activity);
    }

    /// <summary>
    /// Keeps all goals and their pictures, which take long, from the time when they were read beside a song: its end must not
    /// wait for them.
    /// </summary>
    public static void Prepare() => instance.OrNone()?.FindGoals();

    public void Handle(IGameActivity activity)
    {
        if (IsForNothing)
            return;
        if (activity.CreateContext() is SongPlayContext { Record: var song })
        {
            if (song == counted)
                return;
            counted = song;
        }
        if (FindGoals() != null)
            World.Preferences.SaveTogether(() => Collect(activity));
    }

    public void Dispose() => GameActivityCenter.Instance.Unregister(this);

    protected override void OnFirstFrame() => GameActivityCenter.Instance.Register(this);

    protected override void OnDestroyed() => Dispose();

    /// <summary>Songs that play themselves, songs for practice and parts of songs reach nothing.</summary>
    private static bool IsForNothing =>
        PresentPlay.ins is { Start.PlaysItself: true } or { IsPart: true } or { IsPractice: true };

    /// <summary>
    /// On the menu: neither a song nor its result is in the way, nor a question, a popup or the lantern. Whoever was greeted
    /// with a bonus wants to play now; he is told after his next song.
    /// </summary>
    private bool IsCalm =>
        ModeSelectController.ins != null
        && LoginBonusController.ins?.HasGreeted != true
        && !CommonPopup.ins.IsOpen
        && World.FindAll<Veil>().Count == 0
        && World.FindAll<GachaPopup>().TrueForAll(box => !box.content.IsActive);

    private AchievementCollection? FindGoals()
    {
        if (achievementCollection != null)
            return achievementCollection;
        achievementCollection = World.Resources.Load<AchievementCollection>(
            AchievementCollection.Path
        );
        // Some goals count until the game ends. Whoever shows how far they are must not read them anew.
        if (achievementCollection != null)
            World.Resources.Put(AchievementCollection.Path, achievementCollection);
        return achievementCollection;
    }

    private void Collect(IGameActivity activity)
    {
        var achieved = achievementCollection!.Evaluate(activity);
        if (achieved.Count == 0)
            return;
        if (reached.Count == 0)
            StartRoutine(TellLater());
        reached.AddRange(achieved);
        if (GameConfig.IS_REWARD_ACHIEVEMENT_ENABLED < 1)
            return;
        foreach (var reward in achieved.SelectMany(one => one.Rewards))
        {
            var news = RewardSystem.ins.GrantQuietly(reward);
            if (IsAmount(reward))
                amounts.Add(reward);
            else
                things.AddRange(news.Select(one => (one, reward.title.Translated())));
        }
    }

    private static bool IsAmount(RewardData reward) =>
        reward.rewardType is RewardType.GET_COIN or RewardType.GET_GEM or RewardType.GET_ITEM;

    private IEnumerable<(RewardPopupEntry News, string Name)> AddUp() =>
        from reward in amounts
        group reward by (reward.rewardType, reward.specialRewardId) into alike
        let first = alike.First()
        select (
            new RewardPopupEntry
            {
                rewardType = first.rewardType,
                icon = first.icon,
                amountText = "x" + alike.Sum(one => one.num),
            },
            first.title.Translated()
        );

    private IEnumerator TellLater()
    {
        // Counted in frames: the first ones of a scene are long, and what it has to show opens in them.
        for (int calm = 0; calm < FramesBeforeNews; calm = IsCalm ? calm + 1 : 0)
            yield return null;
        if (!achievementNotificationController.Exists())
            achievementNotificationController = AchievementNotificationController.Add(GameObject);
        achievementNotificationController.Show(
            reached,
            [.. AddUp(), .. things.Where(one => one.News.look == null)],
            [.. things.Select(one => one.News).Where(news => news.look != null)]
        );
        reached.Clear();
        amounts.Clear();
        things.Clear();
    }
}
