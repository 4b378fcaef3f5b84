namespace Lanternfall.Game.Chart;

/// <summary>A chart in the section format, as its file has it.</summary>
public sealed class LevelSong
{
    public Level? song;
}
