namespace Lanternfall.Engine.Video;

/// <summary>
/// Few films unpack at once: each takes a program of its own. One that plays takes its turn from one that only waits; whoever
/// gets none shows its still picture.
/// </summary>
internal sealed class Projectors
{
    private const int Most = 2;
    private readonly List<VideoPlayer> users = [];

    /// <returns>Whether the player may unpack its film.</returns>
    public bool Take(VideoPlayer player)
    {
        if (users.Contains(player))
            return true;
        if (users.Count == Most && users.Find(one => !one.IsPlaying) is { } waiting)
            waiting.GiveUpProjector();
        if (users.Count == Most)
            return false;
        users.Add(player);
        return true;
    }

    public void GiveBack(VideoPlayer player) => users.Remove(player);
}
