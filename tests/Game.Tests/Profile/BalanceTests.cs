/*
 * Pays with coins, gems, tickets and energy through Balance and checks that the price is taken
 * only when the thing is given. Purses describes the four alike, as a payment of two and a count,
 * so that one theory serves them. Another fact searches the source code for payments that ask no
 * question.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Profile;

public sealed class BalanceTests : GameTest
{
    private static readonly ItemMaster Oil = new() { id = "oil", maxNum = 3 };

    /// <summary>All that one can pay with, and how many there are of it.</summary>
    private static readonly Dictionary<
        string,
        (Func<Action, bool> PayTwo, Func<int> Count)
    > Purses = new()
    {
        ["coins"] = (
            give => Balance.Pay(CurrencyType.Coin, 2, give),
            LocalProgressStore.GetPlayerCoin
        ),
        ["gems"] = (
            give => Balance.Pay(CurrencyType.Gem, 2, give),
            LocalProgressStore.GetPlayerGem
        ),
        ["tickets"] = (
            give => Balance.PayTickets("ticket", 2, give),
            () => LocalProgressStore.GetGachaItemCount("ticket")
        ),
        ["energy"] = (
            give => Balance.PayEnergy(Oil, 2, give),
            () => LocalProgressStore.GetPlayerItem("oil")
        ),
    };

    public BalanceTests()
    {
        GameTimeManager.Instance.Initialize(new DateTime(2026, 5, 1));
        LocalProgressStore.SetPlayerCoin(3);
        LocalProgressStore.SetPlayerGem(3);
        LocalProgressStore.AddGachaItem("ticket", 3);
        LocalProgressStore.SetPlayerItem("oil", 3);
        // Now comes from the clock set above, so the oil counts as used at this very moment.
        LocalProgressStore.SetLastTimeUseItem("oil", GameTimeUtils.Now);
    }

    /// <summary>
    /// The theory is fed from the keys, so an entry added to Purses is tested too.
    /// </summary>
    public static TheoryData<string> Names => [.. Purses.Keys];

    /// <summary>As <see cref="Economy.Seller"/> tries it with each of them.</summary>
    [Fact]
    public void WhoeverTakesCoinsOrGemsAsksFirst()
    {
        string[] areAskedFor =
        [
            // The offer to sing on is a question itself.
            "Economy/Currency/GemButtonUI.cs",
            // The lobby asks.
            "Battles/Lobby/WeekPurchase.cs",
        ];
        // The parenthesis matters to the search: PayTickets and PayEnergy aren't found by it.
        var silent =
            from file in SourceCode.Files()
            let code = File.ReadAllText(file)
            where code.Contains("Balance.Pay(")
            where
                !code.Contains("ShopConfirmPurchasePopup.Ask(")
                && !code.Contains("AskBefore(")
                && !code.Contains("SongPurchase.Ask(")
            select SourceCode.NameOf(file);
        // A listed file that begins to ask fails this as well, so the list can't grow stale.
        Assert.Equal(areAskedFor.Order(), silent.Order());
    }

    [Theory]
    [MemberData(nameof(Names))]
    public void GivesWhatIsPaidAndNothingElse(string name)
    {
        var (payTwo, count) = Purses[name];
        int given = 0;
        // The exception of a failed gift must come through, and the 3 must still be there.
        Assert.Throws<InvalidOperationException>(() =>
            payTwo(() => throw new InvalidOperationException("sold out"))
        );
        Assert.Equal(3, count());
        // 3 less 2 leaves 1, too few for the second payment, which must return false without
        // giving.
        Assert.True(payTwo(() => given++));
        Assert.False(payTwo(() => given++));
        Assert.Equal((1, 1), (given, count()));
    }
}
