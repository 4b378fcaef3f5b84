namespace Lanternfall.Game.Songs;

/// <summary>Where a banner of the game's own leads.</summary>
/// <param name="screenType">The part of mode selection that opens.</param>
/// <param name="screenId">A mod or a week.</param>
public sealed record MatchedGameEventModel(string screenType, string screenId);
