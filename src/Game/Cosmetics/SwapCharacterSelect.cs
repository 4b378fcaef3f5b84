using System.Collections.Immutable;

namespace Lanternfall.Game.Cosmetics;

/// <summary>Lets the player choose whose part to sing.</summary>
public partial class SwapCharacterSelect
{
    /// <summary>The songs that can be sung as the opponent from the start.</summary>
    public static readonly ImmutableArray<string> defaultUnlockSongIds = ["tutorial", "marrowbeat"];
}
