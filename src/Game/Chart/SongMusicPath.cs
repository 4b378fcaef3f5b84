namespace Lanternfall.Game.Chart;

/// <summary>Where a song's music lies.</summary>
public sealed class SongMusicPath
{
    public string musicPreviewPath = "";
    public string musicInstPath = "";
    public string musicVoicesPath = "";
    public string extension = "";
}
