/*
 * Holds, for one song, the places of its preview, instrumental and voices with an extension, and
 * wraps a list of such records.
 */
namespace Lanternfall.Game.Songs;

/// <summary>Where a song's music lies.</summary>
public sealed class SongMusicPath
{
    public string musicPreviewPath = "";
    public string musicInstPath = "";
    public string musicVoicesPath = "";
    public string extension = "";
}

[Promised]
public sealed class SongMusicPathCollection(List<SongMusicPath> songMusicPaths)
{
    public List<SongMusicPath> SongMusicPaths => songMusicPaths;
}
