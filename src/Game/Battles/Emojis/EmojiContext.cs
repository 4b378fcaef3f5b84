namespace Lanternfall.Game.Battles;

/// <summary>How a battle looks to the foe when a note has come to the hit line.</summary>
/// <param name="playerBoxRun">The notes that the player has had since the foe's last one.</param>
/// <param name="healthRate">The player's share of the health.</param>
public readonly record struct EmojiContext(int playerBoxRun, float healthRate);
