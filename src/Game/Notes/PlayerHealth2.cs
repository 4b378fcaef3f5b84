using Lanternfall.Engine;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Notes;

/// <summary>Something that happens while the second health is in a range.</summary>
public sealed class PlayerHealthChange
{
    /// <summary>Both ends belong to the range.</summary>
    public int minHealth;

    /// <inheritdoc cref="minHealth"/>
    public int maxHealth;
    public DoTrigger? animationTrigger;
}

/// <summary>A second, smaller health that only the stage's animations change.</summary>
public sealed class PlayerHealth2 : Component
{
    private static PlayerHealth2? instance;
    public int maxHealth = 20;
    public int currentHealth = 20;
    public PlayerHealthChange[] listHealthChangeTrigger = [];

    static PlayerHealth2() => ProcessState.OnReset(() => instance = null);

    public static PlayerHealth2? ins => instance.OrNone();

    public void Change(int delta) => SetHP(currentHealth + delta);

    /// <summary>Only while the song is played. Without health it is lost.</summary>
    public void SetHP(int value)
    {
        if (GameStatic.Game is not { } game || !game.isPlaying())
            return;
        SetAndTell(value);
        if (currentHealth < 1)
            game.PreGameOver();
    }

    public void RecoverFull() => SetAndTell(maxHealth);

    protected override void OnFirstFrame()
    {
        instance = this;
        SetAndTell(currentHealth);
    }

    private void SetAndTell(int value)
    {
        currentHealth = Math.Clamp(value, 0, maxHealth);
        foreach (var change in listHealthChangeTrigger)
            if (change.minHealth <= currentHealth && currentHealth <= change.maxHealth)
                change.animationTrigger?.Trigger();
    }
}
