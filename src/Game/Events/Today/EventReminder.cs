using Lanternfall.Engine;
using Lanternfall.Game.Backend;

namespace Lanternfall.Game.Events;

/// <summary>
/// Knows whether something is left to collect or to sing among the events. Those with shared songs count once the player has
/// seen them.
/// </summary>
internal static class EventReminder
{
    private static ModeGameEvent[] seen = [];

    static EventReminder() => ProcessState.OnReset(() => seen = []);

    public static bool HasSomethingLeft =>
        HasCoins || Array.Exists(seen, live => live.Published && !live.Finished);

    /// <summary>Those for coming back are the server's.</summary>
    private static bool HasCoins =>
        ApplicationMonoServer.Instance?.Server != null
        && LoginGameEvent.CreateForToday()
            is { IsCollected: false }
                and not CompletedLoginGameEvent;

    public static void Remember(ModeGameEvent[] events) => seen = events;
}
