using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>
/// Shows how coins and gems come and go. A balance changes once, before anything flies; the counters of all screens follow
/// when it arrives. Whatever happens on the way, nothing is lost and nothing counts twice.
/// </summary>
public sealed partial class CurrencyAnimationController : Component
{
    /// <summary>Of what the player has, what no counter shows yet; below 0 for what is spent and still shown.</summary>
    private readonly float[] unseen = new float[2];

    /// <summary>The part of <see cref="unseen"/> that waits to fly.</summary>
    private readonly int[] withheld = new int[2];

    /// <summary>Gives coins, and lets them fly.</summary>
    public void PlayCoinAnimation(int amount)
    {
        Balance.Add(CurrencyType.Coin, amount);
        ShowCoinAnimation(amount);
    }

    /// <summary>Gives gems, and lets them fly.</summary>
    public void PlayGemAnimation(int amount)
    {
        Balance.Add(CurrencyType.Gem, amount);
        ShowGemAnimation(amount);
    }

    /// <inheritdoc cref="PlayCoinAnimation(int)"/>
    /// <param name="target">Pulses when they arrive.</param>
    public void PlayCoinAnimation(Vector2 from, Vector2 to, int amount, Transform? target = null)
    {
        Balance.Add(CurrencyType.Coin, amount);
        Fly(CurrencyType.Coin, amount, from, to, target);
    }

    /// <inheritdoc cref="PlayGemAnimation(int)"/>
    /// <param name="target">Pulses when they arrive.</param>
    public void PlayGemAnimation(Vector2 from, Vector2 to, int amount, Transform? target = null)
    {
        Balance.Add(CurrencyType.Gem, amount);
        Fly(CurrencyType.Gem, amount, from, to, target);
    }

    /// <summary>Lets coins fly that the player has got already.</summary>
    public void ShowCoinAnimation(int amount) =>
        Fly(CurrencyType.Coin, amount, fromPosition, toPosition);

    /// <summary>Lets gems fly that the player has got already.</summary>
    public void ShowGemAnimation(int amount) =>
        Fly(CurrencyType.Gem, amount, gemFromPosition, gemToPosition);

    /// <summary>Takes coins away, but never more than there are, and counts down.</summary>
    public void SpendCoinAnimation(int amount) =>
        ShowSpent(CurrencyType.Coin, Balance.Spend(CurrencyType.Coin, amount));

    /// <summary>Takes gems away, but never more than there are, and counts down.</summary>
    public void SpendGemAnimation(int amount) =>
        ShowSpent(CurrencyType.Gem, Balance.Spend(CurrencyType.Gem, amount));

    /// <summary>Counts down what the player has paid already.</summary>
    public void ShowSpent(CurrencyType currency, int amount)
    {
        if (amount < 1)
            return;
        Hide(currency, -amount);
        Count(currency, -amount);
    }

    /// <summary>Keeps coins that the player has got already from the counters until they fly, or until this closes.</summary>
    public void WithholdCoins(int amount)
    {
        withheld[(int)CurrencyType.Coin] += amount;
        Hide(CurrencyType.Coin, amount);
    }

    protected override void OnDisabled()
    {
        World.Tweens.Kill(this);
        foreach (var currency in Enum.GetValues<CurrencyType>())
        {
            Hide(currency, -unseen[(int)currency]);
            withheld[(int)currency] = 0;
        }
    }

    private void Hide(CurrencyType currency, float amount)
    {
        unseen[(int)currency] += amount;
        PlayerInfoController.Instance.Hide(currency, amount);
    }

    /// <summary>Lets the counters come to what was hidden from them.</summary>
    private void Count(CurrencyType currency, int amount)
    {
        float counted = 0;
        World.Tweens.Number(0, amount, coinCounterDuration, Show).Ease(Easing.Linear).Tagged(this);

        void Show(float part)
        {
            Hide(currency, counted - part);
            counted = part;
        }
    }
}
