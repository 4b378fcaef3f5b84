/*
 * Finds where a thing without a price can be won now and packs the place's name, a hint and the
 * way there into one record. Find asks the running event, the achievements, the login bonus and
 * the shop in that order, and returns null if none has it. The event is found by the id in the
 * thing's own record, the other three by comparing their rewards through Gives. Hint and Go are
 * functions, so text and navigation are worked out only when asked for.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Achievements;
using Lanternfall.Game.Content;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Events;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Where something is won that has no price.</summary>
/// <param name="English">The name of the place.</param>
/// <param name="Hint">What has to be done there, in the player's language.</param>
/// <param name="Go">Leads there.</param>
internal sealed record WayToWin(string English, Func<string> Hint, Action Go)
{
    /// <summary>The first that is open; none where nobody gives it now.</summary>
    public static WayToWin? Find(SkinKind kind, CharacterResource one)
    {
        // The first hit ends the search, and later collections are not loaded. A skin that is in a
        // running event and also in the shop leads to the event.
        return OfEvent() ?? OfAchievement() ?? OfLogin() ?? OfShop();

        // Type and id must both match, as an id alone does not say which kind of thing it belongs
        // to.
        bool Gives(RewardData reward) =>
            reward.rewardType == kind.Reward && reward.specialRewardId == one.Id;

        WayToWin? OfEvent() =>
            LevelController.ins?.eventService.FindRunningEvent(one.avaiableInEventId) is { } live
                ? To(
                    "Events",
                    () => live.eventName.Translated(),
                    () => FromMenu(_ => EventWays.Open(live))
                )
                : null;

        // Only achievements not yet collected count, so the player is not sent to a reward he
        // already took.
        WayToWin? OfAchievement() =>
            World
                .Current.Resources.Load<AchievementCollection>(AchievementCollection.Path)
                ?.UncollectedAchievements.Find(goal => goal.Rewards.Exists(Gives))
                is { } goal
                ? To(
                    "Achievements",
                    () => goal.Content,
                    () => FromMenu(menu => menu.OnClickAchievements())
                )
                : null;

        // Only the first active bonus is searched, for the first unclaimed day that gives the
        // thing. If days 3 and 7 both do and day 3 is claimed, the hint names day 7.
        WayToWin? OfLogin() =>
            World
                .Current.Resources.Load<LoginBonusCollection>(LoginBonusCollection.Path)
                ?.GetActiveLoginBonuses()
                .FirstOrDefault()
                is { } bonus
            && bonus.days.Find(day => day.rewards.Exists(Gives) && !day.IsClaimed(bonus.id))
                is { } day
                ? To(
                    "Login bonus",
                    () => string.Format("Login Day: {0}".Translated(), day.day),
                    () => LoginBonusController.ins?.ShowLoginBonusPopup()
                )
                : null;

        // Packs without a reward are passed over, and missing shop data counts as no offer.
        WayToWin? OfShop() =>
            World
                .Current.Resources.Load<ShopData>(ShopData.Path)
                ?.characterPacks.Exists(pack => pack.reward is { } reward && Gives(reward)) == true
                ? To(
                    "Shop",
                    () => one.Title.Translated(),
                    static () => ShopController.Instance.OpenShop()
                )
                : null;
    }

    private static WayToWin To(string english, Func<string> hint, Action go) =>
        new(english, hint, go);

    /// <summary>Whoever comes back from there finds the menu.</summary>
    private static void FromMenu(Action<ModeSelectController> open)
    {
        // Without a menu, nothing is opened.
        if (ModeSelectController.ins is not { } menu)
            return;
        // Closed first, so that it is the earlier screen that goes and not the one opened next.
        menu.CloseSubScreen();
        open(menu);
    }
}
