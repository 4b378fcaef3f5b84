namespace Lanternfall.Game.Battles;

/// <summary>Something that the other player did and that one of their notes here has to show.</summary>
public interface LiveFoeEvent;

public sealed record LiveFoeScoreEvent(int gain) : LiveFoeEvent;

public sealed record LiveFoeMissEvent : LiveFoeEvent;
