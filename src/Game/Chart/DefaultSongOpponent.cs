namespace Lanternfall.Game.Chart;

/// <summary>The song brings none: that of the game is used.</summary>
public sealed class DefaultSongOpponent : SongOpponent;
