using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Online;

/// <summary>A living opponent, and what was agreed with them.</summary>
public sealed class FoundMatchInfo : BaseUser
{
    [Promised]
    public const string defaultCharacter = "default-bf";

    public string id = "";
    public GameDifficulty difficulty;

    /// <summary>1 when the players have swapped sides.</summary>
    public int character;
    public string songId = "";

    public override string Id => id;
    public override string Type => Foe;
}
