namespace Lanternfall.Game.Events;

public sealed class ModeGameEvent(RawEvent raw) : GameEvent(raw)
{
    public override string Type => ModeEvent;
}
