using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Stage;

/// <summary>How hard the song is on this stage, and what the stage shows.</summary>
public partial class MapData
{
    /// <summary>Health that the player loses when the opponent hits a note.</summary>
    public float enemyDamage;

    /// <summary>The opponent's hits never bring the health below this.</summary>
    public int minHPRemainWhenEnemyDamage;

    /// <summary>Health lost by a press where no note is; -1 for the configured loss of a miss.</summary>
    public int hpReduceWhenPressWrong = 1;

    /// <summary>0 for the configured maximum.</summary>
    public int maxHealth;
    public MapDataConfig mapDataConfig = new();
    public MapDataConfigV2 mapDataConfigV2 = new();

    /// <summary>The opponent's notes are seen.</summary>
    public bool isShowOpNote = true;

    /// <summary>Half the width that the stage's camera sees, in units; not above 0 for the configured one.</summary>
    public float cameraWidth = -1;

    /// <summary>What its opponent turns into, where rivals are eaten; none for what suits his colour.</summary>
    public Food.Food? food;

    /// <summary>The stage's own tempo, before the chart gives one.</summary>
    public int bpm = 100;

    [Promised]
    public float CameraWidth => cameraWidth > 0 ? cameraWidth : GameConfig.CAMERA_DEFAULT_WIDTH;

    [Promised]
    public bool HasHellDifficulty => noteDatas.Count > 3;
}
