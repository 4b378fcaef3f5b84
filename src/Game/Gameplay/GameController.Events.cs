using Lanternfall.Game.Chart.Events;

namespace Lanternfall.Game.Gameplay;

/// <summary>What the chart's events do.</summary>
public partial class GameController
{
    public void HandleEvent(NoteEventItem item) { }

    /// <summary>Keeps events from happening at touches and misses, for modes that have their own.</summary>
    public virtual void PrepareNoteEvents() { }
}
