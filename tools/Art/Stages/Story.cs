/*
 * Ties each week of the story to its opponent and its stage.
 */
using Lanternfall.Art.Characters;
using Lanternfall.Art.Characters.Lanterns;
using Lanternfall.Art.Stages.Places;

namespace Lanternfall.Art.Stages;

/// <summary>A week of the story: its stage, and the opponent who rules there.</summary>
public sealed record Week(int Number, Character Opponent, Stage Stage);

public static class Story
{
    /// <summary>
    /// The array is in story order, so week n stands at index n - 1; keep Number and place in step
    /// when adding or moving a week.
    /// </summary>
    public static readonly Week[] Weeks =
    [
        new(1, BaronGloam.Character, MarketSquare.Stage),
        new(2, SisterTallow.Character, Harbour.Stage),
        new(3, MossyJack.Character, RooftopGarden.Stage),
        new(4, OldBellows.Character, RailwayDepot.Stage),
        new(5, TinTwins.Character, PaperTheatre.Stage),
        new(6, MadameLustre.Character, MoonGate.Stage),
    ];
}
