/*
 * Offers coins as an event reward; Claim sends the server a new total and keeps the total that it
 * answers with.
 */
using System.Globalization;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Events;

public sealed class EventCoinReward : EventRewardItem
{
    public EventCoinReward(int amount)
    {
        Amount = amount;
        Title = amount.ToString(CultureInfo.InvariantCulture);
    }

    public int Amount { get; }

    /// <summary>Coins have no icon of their own.</summary>
    public override string IconCachePath => throw new NotSupportedException();

    protected override void Claim(IApplicationServer server, Action? onSuccess, Action? onFailed) =>
        server.CheatCoin(
            new CheatCoinRequest
            {
                playerId = Player.playerId,
                coin = LocalProgressStore.GetPlayerCoin() + Amount,
            },
            answer =>
            {
                // With 50 coins stored and an Amount of 20, the request says 70. The answer is
                // stored before onSuccess, so that whoever is called finds the new total.
                LocalProgressStore.SetPlayerCoin(answer.Coin);
                onSuccess?.Invoke();
            },
            onFailed
        );
}
