using Lanternfall.Game.Backend;
using Lanternfall.Serving.Players;

namespace Lanternfall.Serving.Battles;

/// <summary>A player whose game is running.</summary>
/// <param name="start">Names this start of his game.</param>
internal sealed class Guest(KnownPlayer player, string start)
{
    public string Start => start;
    public KnownPlayer Player => player;
    public string Id => player.playerId;

    /// <summary>Takes what he is told, without waiting. Each time that he comes, it is another one.</summary>
    public Action<LiveMessage>? Line { get; set; }

    /// <summary>His line is broken. He may be back in a moment.</summary>
    public bool IsAway { get; set; }

    /// <summary>What he looks for.</summary>
    public FoeSearch? Search { get; set; }

    /// <summary>Where he plays, or is about to.</summary>
    public Room? Room { get; set; }

    /// <summary>What he misses is lost: no battle depends on it.</summary>
    public void Tell(LiveMessage message) => Line?.Invoke(message);
}
