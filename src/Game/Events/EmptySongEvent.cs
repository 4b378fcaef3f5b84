namespace Lanternfall.Game.Events;

/// <summary>No song is left to play.</summary>
public sealed class EmptySongEvent : SongEvent
{
    public override bool Finished => false;
}
