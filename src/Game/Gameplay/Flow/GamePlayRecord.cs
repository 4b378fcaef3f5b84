using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Gameplay;

/// <summary>What became of one play of a song.</summary>
public class GamePlayRecord
{
    public int score { get; set; }
    public int perfectCount { get; set; }
    public int goodCount { get; set; }
    public int coolCount { get; set; }

    /// <summary>Missed notes and presses on empty lanes.</summary>
    public int missCount { get; set; }

    /// <summary>How few players do better, from 1 to 99.</summary>
    public int topPercent { get; set; }

    /// <summary>Local time.</summary>
    public DateTime date { get; set; }
    public GameDifficulty difficulty { get; set; }
    public int week { get; set; }
    public string weekId { get; set; } = "";
    public GameMode gameMode { get; set; }
    public bool isClearWeek { get; set; }
    public bool isTryWeek { get; set; }
    public string songId { get; set; } = "";

    /// <summary>In percent.</summary>
    public float accuracy { get; set; }
    public bool isWin { get; set; } = true;

    /// <summary>Each lane that the player pressed, once.</summary>
    public List<int> pressedLanes { get; } = [];

    public void AddPressedLane(int lane)
    {
        if (!pressedLanes.Contains(lane))
            pressedLanes.Add(lane);
    }

    public int GetPressedLaneCount() => pressedLanes.Count;

    public void SetGameMode(GameMode mode) => gameMode = mode;

    public virtual GameMode GetGameMode() => gameMode;

    public override string ToString() =>
        $"accuracy: {accuracy}, miss {missCount}, rating {topPercent}, date {date}, difficulty {difficulty}, "
        + $"week {week}, game mode {gameMode}, clear week {isClearWeek}, song id {songId}, "
        + $"pressed lane {GetPressedLaneCount()}, try week {isTryWeek}";
}

/// <summary>Of two players on one screen: no measure of either against others.</summary>
public sealed class DuelGamePlayRecord : GamePlayRecord
{
    public override GameMode GetGameMode() => GameMode.TwoBrawler;
}
