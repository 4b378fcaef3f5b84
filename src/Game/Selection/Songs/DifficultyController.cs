using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Selection;

/// <summary>The difficulty of a battle, which counts for nothing else.</summary>
public sealed class DifficultyController : Component
{
    public Label? txtDifficulty;

    private GameDifficulty currentDifficulty;

    /// <summary>Those that may be chosen. A step goes to the next number, even if that one is missing between others.</summary>
    private GameDifficulty[] difficulties =
    [
        GameDifficulty.easy,
        GameDifficulty.normal,
        GameDifficulty.hard,
    ];

    [Promised]
    public void SetVisibility(bool visible) => GameObject.SetActive(visible);

    public GameDifficulty GetDifficulty() => currentDifficulty;

    public void SetDifficulty(GameDifficulty difficulty)
    {
        currentDifficulty = difficulty;
        if (txtDifficulty != null)
            txtDifficulty.Text = difficulty.ToString().ToUpperInvariant();
    }

    [Promised]
    public void SetAllDifficulties(GameDifficulty[] allowed)
    {
        difficulties = allowed;
        SetDifficulty(allowed.Contains(GameDifficulty.normal) ? GameDifficulty.normal : allowed[0]);
    }

    [Promised]
    public void NextDifficulty()
    {
        var next = currentDifficulty + 1;
        SetDifficulty(next > difficulties.Max() ? difficulties.Min() : next);
    }

    [Promised]
    public void PreviousDifficulty()
    {
        var previous = currentDifficulty - 1;
        SetDifficulty(previous < difficulties.Min() ? difficulties.Max() : previous);
    }
}
