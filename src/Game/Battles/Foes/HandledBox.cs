namespace Lanternfall.Game.Battles;

/// <summary>A note of either side that has come to the hit line.</summary>
public sealed class HandledBox(int boxId, bool isOpponent)
{
    public readonly int boxId = boxId;
    public readonly bool isOpponent = isOpponent;

    /// <summary>The foe has thought about it.</summary>
    public bool reacted;
}
