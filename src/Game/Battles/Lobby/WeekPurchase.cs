using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Storage;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Battles;

/// <summary>
/// A battle week that the player pays for, until the server has opened it. It is stored together with the coins: whoever leaves
/// before the answer is there, or whose game crashes, has them back, and pays should the week be open after all.
/// </summary>
internal sealed class WeekPurchase
{
    private const string Key = "OpenWeekPurchase";

    public int week;
    public int price;

    /// <summary>The coins are taken.</summary>
    public bool isPaid;

    private static Preferences Preferences => World.Current.Preferences;

    private static WeekPurchase? Open =>
        JsonRecords.ReadOrNull<WeekPurchase>(Preferences.GetText(Key));

    /// <summary>To be called, and saved, before the server is asked for the week.</summary>
    /// <returns>Whether the player could pay.</returns>
    public static bool Begin(int week, int price) =>
        Balance.Pay(
            CurrencyType.Coin,
            price,
            () =>
                Keep(
                    new WeekPurchase
                    {
                        week = week,
                        price = price,
                        isPaid = true,
                    }
                )
        );

    /// <summary>Nobody waits for the server any more.</summary>
    public static void GiveBack()
    {
        if (Open is not { isPaid: true } open)
            return;
        open.isPaid = false;
        Preferences.SaveTogether(() =>
        {
            Balance.Add(CurrencyType.Coin, open.price);
            Keep(open);
        });
    }

    /// <summary>The server has opened this week, and all before it.</summary>
    public static void End(int week) =>
        Preferences.SaveTogether(() =>
        {
            SoloServer.KeepWeek(week);
            if (Open is not { } open || open.week > week)
                return;
            if (!open.isPaid)
                Balance.Spend(CurrencyType.Coin, open.price);
            Preferences.Delete(Key);
        });

    /// <summary>The game has begun anew, and the server tells how far weeks are open that were bought: that is final.</summary>
    public static void Settle(int openWeek)
    {
        End(openWeek);
        GiveBack();
        Preferences.Delete(Key);
    }

    private static void Keep(WeekPurchase open) =>
        Preferences.SetText(Key, JsonRecords.Write(open, indented: false));
}
