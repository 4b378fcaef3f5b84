using Lanternfall.Engine;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Achievements;

/// <summary>Something that a player reaches by playing, once. All of its conditions have to hold.</summary>
public abstract class BaseAchievement : Asset, IAchievement
{
    public string id = "";
    public Sprite? icon;
    public List<RewardData> rewards = [];

    /// <summary>Shows whose song or week it is about, if a condition knows.</summary>
    public bool usedSongOrWeekSprite;
    public string title = "";
    public string content = "";

    /// <summary>One for each language, by its number; else the table of texts has it.</summary>
    public List<string> contents = [];
    public BaseAchievementFilter[] filters = [];

    public virtual string Id => id;
    public virtual Sprite? Icon => icon;
    public virtual string Title => ReplaceKeywords(title.Translated());
    public virtual string Content => ReplaceKeywords(ContentByLanguage);
    public virtual List<RewardData> Rewards => rewards;

    public virtual bool Collected => LocalStoreHub.Instance.GetAchievementStorage().IsCollected(id);

    /// <summary>The list has it.</summary>
    public abstract bool Show { get; }

    public string ContentByLanguage =>
        GameConfig.SETTING_LANGUAGE_ENABLE != 0 && Language.Index < contents.Count
            ? contents[Language.Index]
            : content.Translated();

    [Promised]
    public string ContentOriginal
    {
        get => content;
        set => content = value;
    }

    [Promised]
    public IReadOnlyList<BaseAchievementFilter> Filters => filters;

    public virtual IEnumerable<IKeywordFilter> KeyworkFilters => filters.OfType<IKeywordFilter>();

    public virtual bool UseAvatarAchievementFilter =>
        usedSongOrWeekSprite && filters.Any(filter => filter.IsAvatarAchievementFilter);

    public virtual Sprite? SecondaryIcon =>
        UseAvatarAchievementFilter
            ? filters.First(filter => filter.IsAvatarAchievementFilter) switch
            {
                IIconFilter known => known.Icon,
                TargetsFilter several => several.Icon,
                _ => null,
            }
            : throw new InvalidOperationException(
                $"Achievement {id} doesn't have any avatar achievement filter"
            );

    public virtual AchievementProgress Progress
    {
        get
        {
            var sum = AchievementProgress.None;
            foreach (var filter in filters)
            {
                filter.achievementId = id;
                sum += filter.Progress;
            }
            return sum;
        }
    }

    public virtual bool Evaluate(IGameActivity? activity)
    {
        if (activity == null || !Concerns(activity) || !AllHold(activity))
            return false;
        LocalStoreHub.Instance.GetAchievementStorage().SetCollected(id);
        return true;
    }

    /// <summary>Whether news of this kind can reach the goal at all.</summary>
    protected abstract bool Concerns(IGameActivity activity);

    /// <summary>Asks every condition, also after one that does not hold: some of them count.</summary>
    protected bool AllHold(IGameActivity activity)
    {
        bool all = true;
        foreach (var filter in filters)
        {
            filter.achievementId = id;
            all &= filter.Evaluate(activity.CreateContext());
        }
        return all;
    }

    private string ReplaceKeywords(string text) =>
        KeyworkFilters.Aggregate(text, (result, filter) => filter.ReplaceKeywords(result));
}
