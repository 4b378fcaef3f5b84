using Lanternfall.Game.Frame;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Stage;

/// <summary>How hard a stage is at each difficulty: a record for each, easy first.</summary>
public sealed class MapDataConfigV2
{
    public List<MapConfig> difficultyConfigs = [];

    /// <summary>The record of the chosen difficulty, or else of the nearest one that there is.</summary>
    public MapConfig GetConfigForDifficulty()
    {
        var difficulty = PresentPlay.ins?.Difficulty ?? GameDifficulty.normal;
        int last = difficultyConfigs.Count - 1;
        var config =
            last < 0 ? new MapConfig() : difficultyConfigs[Math.Clamp((int)difficulty, 0, last)];
        if (difficulty == GameDifficulty.hell && config.enemyDamage == -1)
            config.MakeHell();
        return config;
    }
}

/// <summary>-1 stands for what the stage or the configuration says.</summary>
public sealed class MapConfig
{
    public float enemyDamage = -1;
    public int minHPRemainWhenEnemyDamage = -1;

    /// <summary>The notes are at least so many times as fast as usual; not above 0 for any speed.</summary>
    public float minSpeed = -1;

    public void ApplyTo(MapData stage)
    {
        if (enemyDamage != -1)
            stage.enemyDamage = enemyDamage;
        if (minHPRemainWhenEnemyDamage != -1)
            stage.minHPRemainWhenEnemyDamage = minHPRemainWhenEnemyDamage;
    }

    internal void MakeHell()
    {
        enemyDamage = GameConfig.HELL_MODE_ENEMY_DAMAGE;
        minHPRemainWhenEnemyDamage = GameConfig.HELL_MODE_ENEMY_DAMAGE_MIN_HEALTH;
        minSpeed = GameConfig.HELL_MODE_MIN_SPEED;
    }
}
