/*
 * Holds one id, which RecentResourceTracker compares and turns into a folder.
 */
namespace Lanternfall.Game.Cosmetics;

public sealed class RecentResource
{
    public string id = "";

    public string Id => id;
}
