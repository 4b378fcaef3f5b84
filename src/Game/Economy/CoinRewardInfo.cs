using System.Globalization;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Economy;

/// <summary>What a song earned, and the offer to multiply it for an advert by as much as a moving meter shows.</summary>
public sealed class CoinRewardInfo : Component
{
    private const float MeterTime = 1.5f;

    public Label? coinText;

    /// <summary>Beside the coins of the song, until an advert has added others.</summary>
    public GameObject? vipBadge;
    public Label? boostCoinText;
    public GameObject? boostCoinButton;

    /// <summary>The meter.</summary>
    public Slider? boostCoinSlider;

    /// <summary>One for each factor along the meter; the one that counts now is lit.</summary>
    public List<Button> chimes = [];

    /// <summary>For items that came with the coins.</summary>
    public List<PlayerItemInfoUI> listItemReward = [];

    /// <summary>Leads to where the items are spent.</summary>
    public GameObject? buttonGacha;

    /// <summary>The player has got <see cref="numCoinBoosted"/> coins more.</summary>
    public Signal OnBoostCoinCallback = new();
    public int numCoinBoosted;

    private bool isBoosted;
    private int baseCoin;
    private float meterValue = -1;

    private static float[] Rates => GameConfig.LIST_COIN_BOOST_RATE_BY_ADS;
    private int Place => Math.Clamp((int)(meterValue * Rates.Length), 0, Rates.Length - 1);
    private float Rate => Rates[Place];

    /// <summary>Opens with coins that fly into the purse, now and after an advert. Stays closed when there are none.</summary>
    /// <param name="coins">The player has them already.</param>
    public void Pay(int coins, CurrencyAnimationController? purse)
    {
        if (purse != null)
        {
            OnlyOne(OnBoostCoinCallback, () => FlyAtOnce(numCoinBoosted, purse));
            if (Get<LogicTrigger>() is { } trigger)
                OnlyOne(trigger.OnEnableEvent, () => purse.ShowCoinAnimation(coins));
        }
        GameObject.SetActive(coins >= 1);
        if (coins >= 1)
            SetInfo(coins);
    }

    /// <param name="coins">The player has them already.</param>
    public void SetInfo(int coins)
    {
        baseCoin = isBoosted ? Multiply(coins, GameConfig.COIN_BOOST_RATE_BY_ADS) : coins;
        coinText!.Text = Write(baseCoin);
        vipBadge?.SetActive(true);
        bool canBoost = !isBoosted && GameConfig.GET_MORE_COIN_BY_ADS_ENABLE >= 1;
        boostCoinButton?.SetActive(canBoost);
        if (canBoost)
            StartBoostMeter();
    }

    /// <param name="items">The player has them already.</param>
    public void SetItemRewardInfo(List<GachaItemData> items)
    {
        for (int i = 0; i < listItemReward.Count; i++)
        {
            listItemReward[i].GameObject.SetActive(i < items.Count);
            if (i < items.Count)
                listItemReward[i].SetItemInfo(items[i]);
        }
        buttonGacha?.SetActive(items.Count > 0);
    }

    public void OnBoostCoin()
    {
        numCoinBoosted = Multiply(baseCoin, Rate) - baseCoin;
        StopMeter();
        if (AdsManager.ins is { } ads)
            ads.ShowRewardedAd(Boost, TellAdFailed, StartBoostMeter, isHideLoading: true);
        else
            TellAdFailed();
    }

    /// <summary>Others, which are to fly later, go on waiting.</summary>
    private static void FlyAtOnce(int coins, CurrencyAnimationController purse)
    {
        purse.WithholdCoins(coins);
        purse.ShowCoinAnimation(coins);
    }

    private static void OnlyOne(Signal signal, Action listener)
    {
        signal.Clear();
        signal.Add(listener);
    }

    private void StartBoostMeter()
    {
        StopMeter();
        if (boostCoinSlider == null)
            return;
        boostCoinSlider.SetSilently(0);
        boostCoinSlider.ValueTo(1, MeterTime).Ease(Easing.InOutSine).Yoyo().OnStep(OnMeterChanged);
    }

    private void StopMeter()
    {
        if (boostCoinSlider != null)
            World.Tweens.Kill(boostCoinSlider);
    }

    private void OnMeterChanged()
    {
        if (boostCoinSlider!.Value == meterValue)
            return;
        meterValue = boostCoinSlider.Value;
        boostCoinText!.Text = "x" + Rate.ToString(CultureInfo.CurrentCulture);
        for (int i = 0; i < chimes.Count; i++)
        {
            chimes[i].IsSelected = i == Place;
            chimes[i].Transform.LocalScale = new(1, i == Place ? 1.3f : 1);
        }
    }

    private void Boost()
    {
        isBoosted = true;
        Balance.Add(CurrencyType.Coin, numCoinBoosted);
        boostCoinButton?.SetActive(false);
        coinText!.Text = Write(numCoinBoosted + baseCoin);
        vipBadge?.SetActive(false);
        CommonPopup.ins.Hide();
        AnalyticsService.Instance.SendDesignEvent("Coin:GetMore:WatchAds", 1);
        OnBoostCoinCallback.Raise();
    }

    private void TellAdFailed()
    {
        ToastManager.Instance.Refuse(
            "No ads or network is not available, please try again later".Translated()
        );
        StartBoostMeter();
    }

    /// <summary>In decimals: 1.4 times 50 are 70, and not a coin less.</summary>
    private static int Multiply(int coins, float rate) => (int)((decimal)rate * coins);

    private static string Write(int coins) => coins.ToString(CultureInfo.InvariantCulture);
}
