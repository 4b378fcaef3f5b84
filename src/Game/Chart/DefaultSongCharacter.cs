namespace Lanternfall.Game.Chart;

/// <summary>The song brings none: the player's own choice sings.</summary>
public sealed class DefaultSongCharacter : SongCharacter
{
    public DefaultSongCharacter() => name = "Default character";
}
