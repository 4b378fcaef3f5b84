using System.Globalization;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;

namespace Lanternfall.Game.Battles;

/// <summary>Shows how the sides of a battle share one health. Only the battle moves it: nothing else gives or costs health.</summary>
public sealed class BattleHealthBar : HealthBar
{
    public Label? opponentHealth;
    public Label? playerHealth;

    public override void Increase(int amount) { }

    public override void Decrease(float amount, int minimum) { }

    public override void Decrease(float amount) { }

    public override void Init()
    {
        base.Init();
        txtHealth?.Text = "";
    }

    /// <summary>The shares stay where the battle has put them.</summary>
    public override void UpdateBar(bool flag = false)
    {
        ShowIcons();
        Controller?.LoadCustomCharacterHealthBar(
            mapData?.CurrentMyPlayer,
            mapData?.CurrentOpPlayer
        );
    }

    /// <param name="rate">The player's share, from 0 to 1.</param>
    public void UpdateBar(float rate)
    {
        MAX_HEALTH = GameConfig.Online.MAX_HEALTH;
        currentHealth = (int)(MAX_HEALTH * rate);
        MoveShares(fill: 1 - rate, split: rate);
        UpdateBar();
        UpdateHealthText(rate);
    }

    public void UpdateHealthText(float rate)
    {
        rate = MathF.Round(rate, 2);
        opponentHealth?.Text = (1 - rate).ToString("F2", CultureInfo.CurrentCulture);
        playerHealth?.Text = rate.ToString("F2", CultureInfo.CurrentCulture);
    }

    /// <summary>Takes the parts of an ordinary bar, and the numbers of the battle's last one.</summary>
    public void Save(HealthBar source, BattleHealthBar? battleBar)
    {
        (opHealthImage, opIcon) = (source.opHealthImage, source.opIcon);
        (myHealthImage, myIcon) = (source.myHealthImage, source.myIcon);
        (iconSlider, fillImage) = (source.iconSlider, source.fillImage);
        (mapData, cloth) = (source.mapData, source.cloth);
        (playerHealth, opponentHealth) = (battleBar?.playerHealth, battleBar?.opponentHealth);
        txtHealth = source.txtHealth;
        txtHealth?.GameObject.SetActive(false);
    }

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        UpdateHealthText(0.5f);
    }
}
