namespace Lanternfall.Game.Songs;

/// <summary>What became of one play of a song.</summary>
public class GamePlayRecord
{
    public int score { get; set; }
    public int perfectCount
    {
        get => Tally.Perfect;
        set => Tally = Tally with { Perfect = value };
    }
    public int goodCount
    {
        get => Tally.Good;
        set => Tally = Tally with { Good = value };
    }
    public int coolCount
    {
        get => Tally.Cool;
        set => Tally = Tally with { Cool = value };
    }

    /// <summary>Missed notes and presses on empty lanes.</summary>
    public int missCount
    {
        get => Tally.Miss;
        set => Tally = Tally with { Miss = value };
    }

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

    internal Tally Tally { get; set; }

    /// <summary>Each lane that the player pressed, once.</summary>
    public List<int> pressedLanes { get; } = [];

    public void AddPressedLane(int lane)
    {
        if (!pressedLanes.Contains(lane))
            pressedLanes.Add(lane);
    }

    public int GetPressedLaneCount() => pressedLanes.Count;

    [Promised]
    public void SetGameMode(GameMode mode) => gameMode = mode;

    [Promised]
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
