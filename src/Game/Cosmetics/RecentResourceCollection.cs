namespace Lanternfall.Game.Cosmetics;

/// <summary>What shared songs brought and what is kept of it, the last used first.</summary>
public sealed class RecentResourceCollection
{
    public RecentResource[] songs = [];
    public RecentResource[] characters = [];
    public RecentResource[] opponents = [];
    public RecentResource[] girlfriends = [];
    public RecentResource[] stages = [];
}
