using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>What happens in every frame of a running song.</summary>
public partial class GameController
{
    /// <summary>Seconds that play has lasted, with the time before it: notes move once it is past <see cref="timeWaitBeforStart"/>.</summary>
    internal float currentTimeMusic;
    internal int timeWaitBeforStart = 4;

    /// <summary>The time on the notes' own clock, in seconds since they began to move.</summary>
    internal float playTime;

    /// <summary>The time of the chart whose notes set out now.</summary>
    internal float noteGenerationTime;

    /// <summary>Seconds until the music sets in; below 0 while it plays.</summary>
    internal float pauseCountdownLeft;

    /// <summary>The lanes answer to the player.</summary>
    internal bool canTouchedNote = true;

    /// <summary>The map camera grows by this part of its size on the beat.</summary>
    internal float backgroundZoomDivisor = 30;
    internal float backgroundZoomMinute = 60;
    internal bool isBackgroundZooming;

    public virtual IEnumerator StartBackgroundZoom()
    {
        yield break;
    }

    /// <summary>Brings the notes to where the song clock wants them.</summary>
    public virtual void MoveBoxesContainer() { }

    /// <summary>How far the notes' clock is ahead of the chart's, in seconds.</summary>
    public virtual float GetNoteClockLag() => 0;

    public float GetCurrentTimePlayNote() => playTime;

    /// <summary>To be called when the hit line has moved.</summary>
    public void RecomputeTravelTime() { }

    /// <summary>Lets everybody on the stage hear the beats.</summary>
    public virtual void AddTick(MapData stage) { }

    public void RemoveTick(MapData stage) { }
}
