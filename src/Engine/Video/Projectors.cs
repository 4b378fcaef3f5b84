namespace Lanternfall.Engine.Video;

/// <summary>
/// Few films unpack at once: each takes a program of its own, and a large one as much as two others. One that plays takes its
/// turn from one that only waits; whoever gets none shows its still picture.
/// </summary>
internal sealed class Projectors
{
    private const int Most = 2;
    private readonly Dictionary<VideoPlayer, int> users = [];

    /// <returns>Whether the player may unpack its film.</returns>
    public bool Take(VideoPlayer player)
    {
        users.Remove(player);
        int size = player.clip!.IsLarge ? Most : 1;
        while (IsFullFor(size) && users.Keys.FirstOrDefault(one => !one.IsPlaying) is { } waiting)
            waiting.GiveUpProjector();
        if (IsFullFor(size))
            return false;
        users.Add(player, size);
        return true;
    }

    public void GiveBack(VideoPlayer player) => users.Remove(player);

    private bool IsFullFor(int size) => users.Values.Sum() + size > Most;
}
