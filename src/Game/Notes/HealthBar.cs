using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Profile;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Notes;

/// <summary>
/// The health that both sides share: full is the player winning, none is the player losing. The bar on the screen follows it.
/// </summary>
public partial class HealthBar : Component, IHealingSkillObject
{
    public float currentHealth = 30;

    /// <summary>Raised whenever no health is left.</summary>
    public Signal onDie = new();

    /// <summary>Of this song.</summary>
    internal float MAX_HEALTH;

    /// <summary>Health for one step up.</summary>
    internal float healthIncreaseRatio = GameConfig.HEALTH_INCREASE_AMOUNT;
    internal MapData? mapData;

    private protected static GameController? Controller => GameStatic.Game;

    /// <summary>Begins a song with half of its health.</summary>
    public void Reset(MapData? mapData)
    {
        FindIconAnimations();
        this.mapData = mapData;
        MAX_HEALTH = UsualHealth() * ActiveBoosts.GetHealthRate();
        currentHealth = MAX_HEALTH * 0.5f;
        mapData?.CurrentMyPlayer?.PrepareCharacterIcon();
        mapData?.CurrentOpPlayer?.PrepareCharacterIcon();
        mapData?.CurrentGirlFriendPlayer?.PrepareCharacterIcon();
        ShowAndTell();
    }

    /// <summary>For screens that only show what a bar looks like.</summary>
    public virtual void Init()
    {
        MAX_HEALTH = GameConfig.MAX_HEALTH;
        currentHealth = MAX_HEALTH * 0.5f;
        ShowShare();
    }

    public virtual void Increase(int amount) =>
        SetPlayerHealth(currentHealth + healthIncreaseRatio * amount);

    /// <param name="amount">Below 0 it heals.</param>
    /// <param name="minimum">Health does not fall below it; where it is lower already, it stays.</param>
    public virtual void Decrease(float amount, int minimum)
    {
        float floor = Math.Min((int)currentHealth, minimum);
        float left = MathF.Max(currentHealth - SoftenDamage(amount), floor);
        currentHealth = MathF.Min(left, MAX_HEALTH);
        ShowOrDie();
    }

    [Promised]
    public virtual void Decrease(float amount)
    {
        currentHealth = Math.Clamp(currentHealth - amount, 0, MAX_HEALTH);
        ShowOrDie();
    }

    public void SetPlayerHealth(float value)
    {
        currentHealth = Math.Clamp(value, 0, MAX_HEALTH);
        ShowAndTell();
    }

    public void SetMaxHealth(float value)
    {
        MAX_HEALTH = value;
        currentHealth = Math.Clamp(currentHealth, 0, value);
        UpdateBar();
    }

    [Promised]
    public void RefillFull() => SetPlayerHealth(MAX_HEALTH);

    /// <summary>Heals by a part of the whole health, as many steps as that is.</summary>
    public virtual void RefillHealth(int percent)
    {
        Engine.Log.Info("REFILL HEALTH");
        Increase((int)(MAX_HEALTH * percent / 100));
    }

    [Promised]
    public void ChangeHealthIncreaseRatio(float ratio) => healthIncreaseRatio = ratio;

    public void ResetHealthIncreaseRatio() =>
        healthIncreaseRatio = GameConfig.HEALTH_INCREASE_AMOUNT;

    /// <summary>Takes over from the bar that this one replaces.</summary>
    public virtual void Copy(HealthBar other)
    {
        (currentHealth, MAX_HEALTH) = (other.currentHealth, other.MAX_HEALTH);
        UpdateBar();
    }

    private float UsualHealth()
    {
        if (Controller is { Health.Most: > 0 } game)
            return game.Health.Most;
        return mapData is { maxHealth: > 0 } stage ? stage.maxHealth : GameConfig.MAX_HEALTH;
    }

    /// <summary>Without the damage mechanism, nothing costs more than a miss or a wrong press.</summary>
    private static float SoftenDamage(float amount)
    {
        if (
            Controller is not { } game
            || LocalStoreHub.Instance.GetPlayerDataStorage().IsMechanismEnabled()
        )
            return amount;
        float miss = game.Health.LostByMiss;
        float wrongPress = game.Health.LostByWrongPress;
        return amount > MathF.Max(miss, wrongPress) ? MathF.Min(miss, wrongPress) : amount;
    }

    private void ShowOrDie()
    {
        if (currentHealth <= 0)
            onDie.Raise();
        else
            UpdateBar();
        Controller?.Health.TellStage();
    }

    private void ShowAndTell()
    {
        UpdateBar();
        Controller?.Health.TellStage();
    }
}
