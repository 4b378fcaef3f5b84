using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.WordGame;

/// <summary>
/// Fires only while the player has nothing to sing: not when he sings the opponent's part, or another song on this stage. A
/// song that begins or goes on behind its moment does not catch up on it.
/// </summary>
public sealed class RestTrigger : LogicTrigger
{
    /// <summary>Seconds that have to be left until his next note.</summary>
    public float seconds;

    public override void Trigger()
    {
        if (IsResting())
            base.Trigger();
    }

    private bool IsResting() =>
        GameStatic.Game is { AreLanesParted: false, Flow.IsStarted: true } game
        && PresentPlay.ins is not { PlayedTraits.HasQuietLanes: false }
        && game.IsResting(seconds);
}
