/*
 * Fills the view of one reward with its title and icon; the two subclasses add no behaviour and
 * differ only in type.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Content;

namespace Lanternfall.Game.Events;

/// <summary>Shows what can be won in a live event.</summary>
public abstract class BaseRewardItem : Component
{
    public ImageLoader? iconImageLoader;
    public Label? txtTitle;

    /// <summary>The one that is shown.</summary>
    protected IEventRewardItem? Reward { get; private set; }

    public void Show(IEventRewardItem reward)
    {
        Reward = reward;
        // The address is tested first because a reward without an icon may throw when asked for
        // its cache path, as EventCoinReward does.
        if (reward.IconUrl.Length > 0)
            iconImageLoader?.LoadFromUrl(reward.IconUrl, reward.IconCachePath, cacheHours: 1);
        txtTitle?.Text = reward.Title;
    }
}

public sealed class CoinRewardItem : BaseRewardItem;

public sealed class CharacterRewardItem : BaseRewardItem;
