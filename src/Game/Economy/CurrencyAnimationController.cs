using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Economy;

/// <summary>
/// Shows on a counter how coins come and go. The balance itself has changed before: whatever happens to the animation,
/// nothing is lost and nothing counts twice.
/// </summary>
public sealed class CurrencyAnimationController : Component
{
    private const int MostCoins = 20;

    /// <summary>A coin that flies, switched off.</summary>
    public GameObject? coinTemplate;

    /// <summary>Shows the balance.</summary>
    public Label? counter;
    public Transform? fromPosition;
    public Transform? toPosition;

    /// <summary>Seconds from one coin to the next.</summary>
    public float spawnInterval = 0.01f;

    /// <summary>How far the coins fly apart before they set out, in units.</summary>
    public float scatterRadius = 90;
    public float scatterDuration = 0.35f;
    public float waitBeforeCollect = 0.2f;
    public float collectDuration = 0.5f;
    public float coinCounterDuration = 0.5f;

    private readonly ObjectPool coinPool = new();

    /// <summary>Coins of the balance that another screen will present.</summary>
    public int withheld;

    /// <summary>Gained and not shown yet; below 0 for what is spent and still shown.</summary>
    private float pending;
    private int shown = -1;

    /// <param name="amount">The player has it already.</param>
    public void PlayCoinAnimation(int amount)
    {
        if (amount <= 0)
            return;
        pending += amount;
        StartRoutine(Fly(amount));
    }

    /// <summary>Takes coins away, but never more than there are.</summary>
    public void SpendCoinAnimation(int amount)
    {
        int balance = LocalProgressStore.GetPlayerCoin();
        int spent = Math.Min(amount, balance);
        if (spent <= 0)
            return;
        LocalProgressStore.SetPlayerCoin(balance - spent);
        PlayerInfoController.Instance.UpdatePlayerCoin();
        pending -= spent;
        Count(-spent);
    }

    protected override void OnFrame()
    {
        int value = LocalProgressStore.GetPlayerCoin() - withheld - (int)MathF.Round(pending);
        if (value == shown || counter == null)
            return;
        shown = value;
        counter.Text = TextFormatUtil.FormatThousands(value);
    }

    private IEnumerator Fly(int amount)
    {
        int coins = Math.Min(amount, MostCoins);
        for (int i = 0; i < coins; i++)
        {
            LaunchCoin();
            yield return Wait.Seconds(spawnInterval);
        }
        yield return Wait.Seconds(scatterDuration + waitBeforeCollect + collectDuration);
        toPosition?.PunchScale(new(0.25f), coinCounterDuration, vibrato: 4);
        Count(amount);
    }

    private void LaunchCoin()
    {
        if (coinTemplate == null || fromPosition == null || toPosition == null)
            return;
        coinPool.templateObject = coinTemplate;
        if (coinPool.Get(createWhenEmpty: true) is not { } coin)
            return;
        var (sin, cos) = MathF.SinCos((float)World.Random.NextDouble() * MathF.Tau);
        float distance = scatterRadius * MathF.Sqrt(0.1f + 0.9f * World.Random.NextSingle());
        var place = coin.Transform;
        place.Position = fromPosition.Position;
        place.LocalScale = default;
        place.ScaleTo(1, scatterDuration).Ease(Easing.OutBack);
        var apart = place.LocalPosition + distance * new Vector2(cos, sin);
        place
            .LocalMoveTo(apart, scatterDuration)
            .OnComplete(() =>
                place
                    .MoveTo(toPosition.Position, collectDuration)
                    .Delay(waitBeforeCollect)
                    .Ease(Easing.InBack)
                    .OnComplete(() => coinPool.Release(coin, active: false))
            );
    }

    private void Count(float amount)
    {
        float counted = 0;
        World.Tweens.Number(0, amount, coinCounterDuration, Show).Tagged(GameObject);

        void Show(float part)
        {
            pending -= part - counted;
            counted = part;
        }
    }
}
