/*
 * One entry of DislikedCloudSongWrapper, which compares songs by this identifier.
 */
namespace Lanternfall.Game.Content;

public sealed class DislikedCloudSong
{
    public string identifier = "";
}
