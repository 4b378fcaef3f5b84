/*
 * Hands out the very list it was given, so later changes to it show here.
 */
namespace Lanternfall.Game.Chart;

public sealed class SongMusicPathCollection(List<SongMusicPath> songMusicPaths)
{
    public List<SongMusicPath> SongMusicPaths => songMusicPaths;
}
