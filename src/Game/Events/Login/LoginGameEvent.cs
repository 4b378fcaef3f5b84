/*
 * Makes the day's login reward from the stored count of rewards received and the device's clock.
 * CreateForToday gives a one-day event with a single coin reward, or the completed event once
 * seven are collected. Whether it is collected is read from storage at each call, not kept in the
 * event.
 */
using System.Globalization;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

/// <summary>Coins for coming back, more each time, on seven days of the player's choice. Made on the device every day.</summary>
public class LoginGameEvent : IGameEvent
{
    private const int Days = 7;
    private const int CoinsMoreEachDay = 50;

    public string Title { get; private init; } = "";
    public string PrimaryContent { get; private init; } = "";
    public DateTime LocalPublishedDate { get; private init; }
    public DateTime LocalExpiredDate { get; private init; }
    public List<IEventRewardItem> Rewards { get; private init; } = [];

    /// <summary>Another one each day.</summary>
    public string EventId =>
        string.Format(CultureInfo.CurrentCulture, "Login_{0}", LocalPublishedDate);

    public bool Expired => LocalExpiredDate <= World.Current.Device.Now;

    /// <summary>
    /// With no stored time the left side is null, which equals no date, so nothing counts as
    /// collected.
    /// </summary>
    public bool IsCollected => Storage.GetLastCollectedTime()?.Date == LocalPublishedDate;

    private static ILoginRewardStorage Storage => LocalStoreHub.Instance.GetLoginRewardStorage();

    public static LoginGameEvent CreateForToday()
    {
        int collected = Storage.GetReceivedCount();
        // The completed event keeps its default dates, so it has no rewards and counts as expired.
        if (collected >= Days)
            return new CompletedLoginGameEvent();
        var day = World.Current.Device.Now.Date;
        // With 2 rewards received, the next brings (2 + 1) * 50 = 150 coins; the seventh and last
        // brings 350.
        return new LoginGameEvent
        {
            Title = "Login",
            PrimaryContent = "Login and receive the rewards for the first 7 days",
            LocalPublishedDate = day,
            LocalExpiredDate = day.AddDays(1),
            Rewards = [new EventCoinReward((collected + 1) * CoinsMoreEachDay)],
        };
    }
}

/// <summary>All days are collected.</summary>
public sealed class CompletedLoginGameEvent : LoginGameEvent;
