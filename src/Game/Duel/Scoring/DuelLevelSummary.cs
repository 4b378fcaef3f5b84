using System.Globalization;
using Lanternfall.Game.Chart;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Duel;

/// <summary>
/// How many notes each side of a chart has. Who has fewer gets more for each, so that both can come to the same score.
/// </summary>
public sealed class DuelLevelSummary
{
    public readonly LevelData levelData;

    /// <summary>A long one counts as many as it covers.</summary>
    public readonly int totalNotes;
    public readonly int totalBoxes;

    /// <inheritdoc cref="totalNotes"/>
    public readonly int playerNotes;
    public readonly int playerBoxes;

    /// <inheritdoc cref="totalNotes"/>
    public readonly int opponentNotes;
    public readonly int opponentBoxes;

    /// <summary>With two decimals. Both together are 2.</summary>
    public readonly float playerScoreMultiplier = 1;

    /// <inheritdoc cref="playerScoreMultiplier"/>
    public readonly float opponentScoreMultiplier = 1;

    /// <summary>What a point counts to the last decimal, so that two who hit everything end in a draw.</summary>
    public readonly double playerWorth = 1;

    /// <inheritdoc cref="playerWorth"/>
    public readonly double opponentWorth = 1;

    public DuelLevelSummary(LevelData levelData)
    {
        this.levelData = levelData;
        float speed = GameStatic.Game?.Travel.Speed ?? GameConfig.DEFAULT_BOX_SPEED;
        foreach (var box in levelData.boxes)
        {
            // Nobody sings those, and a duel has none.
            if (levelData.mapData?.noteMappingData?.IsLoose(box) == true)
                continue;
            int notes = CountNotes(box, speed);
            totalNotes += notes;
            totalBoxes++;
            if (box.mustHitSection)
            {
                playerNotes += notes;
                playerBoxes++;
            }
            else
            {
                opponentNotes += notes;
                opponentBoxes++;
            }
        }
        if (totalBoxes == 0)
            return;
        // A long note pays once, however long it is.
        playerScoreMultiplier = Round(2f * opponentBoxes / totalBoxes);
        opponentScoreMultiplier = Round(2 - playerScoreMultiplier);
        double players = DuelPlayerState.MostPoints(playerBoxes);
        double opponents = DuelPlayerState.MostPoints(opponentBoxes);
        playerWorth = 2 * opponents / (players + opponents);
        opponentWorth = 2 * players / (players + opponents);
    }

    private static int CountNotes(BoxBaseData box, float speed)
    {
        float size = GameConfig.DEFAULT_BOX_SIZE;
        return BoxBase.IsLongNote(box.length)
            ? (int)MathF.Ceiling(MathF.Max(box.length * speed, size) / size)
            : 1;
    }

    private static float Round(float number)
    {
        var culture = CultureInfo.InvariantCulture;
        return float.Parse(number.ToString("0.00", culture), culture);
    }
}
