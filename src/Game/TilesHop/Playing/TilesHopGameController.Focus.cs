using Lanternfall.Game.Frame;
using Lanternfall.Game.Gameplay;

namespace Lanternfall.Game.TilesHop;

/// <summary>Whoever sings is seen in the gate.</summary>
public partial class TilesHopGameController
{
    /// <summary>A note is heard. Before the other side begins, the stage looks there.</summary>
    public virtual void OnBoxTriggerPrefectLine(NoteData note)
    {
        if (note.isTriggerPerfect)
            return;
        note.isTriggerPerfect = true;
        bool isRested = StageFocus.TimeSinceNote > GameConfig.MIN_TIME_CHANGE_FOCUS;
        bool isHandedOver = note.nextNote is { } next && next.mustHit != note.mustHit && isRested;
        if (isHandedOver || note.previousNote == null)
            StageFocus.TurnTo(!(note.nextNote ?? note).mustHit, note.tag);
        else if (StageFocus.IsOnOpponent == note.mustHit && isRested)
            StageFocus.TurnTo(!note.mustHit, note.tag);
    }

    /// <summary>The camera has no way to go from the singers to the lanes.</summary>
    public override IEnumerator LockFocusAtStart()
    {
        yield break;
    }

    private protected override StageFocus MakeStageFocus() => new GateFocus(this);
}
