/*
 * One entry of LikedCloudSongWrapper, which compares songs by this identifier.
 */
namespace Lanternfall.Game.Content;

public sealed class LikedCloudSong
{
    public string identifier = "";
}
