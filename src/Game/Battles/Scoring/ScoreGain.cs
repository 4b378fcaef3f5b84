namespace Lanternfall.Game.Battles;

/// <summary>What a judged note was worth.</summary>
public readonly record struct ScoreGain(int rewardScore);
