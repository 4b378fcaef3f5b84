using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Profile;

/// <summary>Shows how many coins and gems the player has, and nothing where the game has no coins.</summary>
public sealed class PlayerInfo : Component
{
    public Label? coinText;
    public Label? gemText;

    /// <summary>Leads to the shop, until the day's coins for adverts are taken.</summary>
    public GameObject? getMoreCoinButton;

    public void UpdateCoinInfo()
    {
        getMoreCoinButton?.SetActive(
            GameConfig.GET_MORE_COIN_BY_ADS_ENABLE >= 1
                && LocalProgressStore.GetAdCoinCountToday()
                    < GameConfig.NUM_TIME_GET_MORE_COIN_BY_ADS_PER_DAY
        );
        Show(coinText, CurrencyType.Coin);
    }

    public void UpdateGemInfo() => Show(gemText, CurrencyType.Gem);

    public void UpdateInfo()
    {
        UpdateCoinInfo();
        UpdateGemInfo();
    }

    protected override void OnFirstFrame()
    {
        PlayerInfoController.Instance.Register(this);
        GameObject.SetActive(GameConfig.IS_COIN_SYSTEM_ENABLED > 0);
        if (GameConfig.IS_COIN_SYSTEM_ENABLED > 0)
            BeginDay();
        UpdateInfo();
    }

    protected override void OnDestroyed() => PlayerInfoController.Instance.Unregister(this);

    /// <summary>Coins for adverts are counted anew each day, also after one on which the clock was wrong.</summary>
    private static void BeginDay()
    {
        var today = GameTimeUtils.Now.Date;
        if (today == LocalProgressStore.GetLastTimeGetMoreCoin().Date)
            return;
        LocalProgressStore.SetAdCoinCountToday(0);
        LocalProgressStore.SetLastTimeGetMoreCoin(
            today.ToString("yyyy-MM-dd", CultureInfo.InvariantCulture)
        );
    }

    private static void Show(Label? label, CurrencyType currency) =>
        label?.Text = TextFormatUtil.FormatThousands(
            PlayerInfoController.Instance.GetShown(currency)
        );
}
