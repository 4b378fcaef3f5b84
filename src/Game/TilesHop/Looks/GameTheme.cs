/*
 * Holds the colour of the run; SetTheme changes index and colour together, so they keep matching.
 */
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.TilesHop;

/// <summary>Gives every run other colours than the one before.</summary>
public sealed class GameTheme : Singleton<GameTheme>
{
    private int currentTheme;

    public GameColor currentGameColor { get; private set; } = HopLevelTuning.ThemeColors[0];

    public void RandomTheme()
    {
        int next = currentTheme;
        // Draws until the index differs from the current one, which needs at least two colours in
        // the table.
        while (next == currentTheme)
            next = World.Random.Next(HopLevelTuning.ThemeColors.Length);
        SetTheme(next);
    }

    public void SetTheme(int index) =>
        (currentTheme, currentGameColor) = (index, HopLevelTuning.ThemeColors[index]);
}
