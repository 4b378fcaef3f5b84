namespace Lanternfall.Game.Gameplay;

/// <summary>How fast the notes travel. In units a second.</summary>
public partial class GameController
{
    internal float boxSpeed;
    internal float defaultBoxSpeed;

    /// <summary>From where notes set out to the hit line.</summary>
    internal float distanceMoving;

    /// <summary>Seconds that a note needs for it.</summary>
    internal float timeMoving = 1;

    /// <summary>Of everything, the music too.</summary>
    internal float gameSpeed = 1;

    internal bool isScrollSpeedChanging;
    internal float targetBoxSpeed;
    internal float speedChangeStartTime;
    internal float speedChangeDuration;
    internal float speedChangeFromSpeed;

    public float GetStartSpeed() => defaultBoxSpeed;

    public virtual void resetSpeed() { }

    /// <param name="multiplier">Of the speed at which the song began.</param>
    public void ChangeScrollSpeed(float multiplier, float duration) { }

    public void AddScrollSpeed(float delta, float duration) { }

    public void ChangeSpeed(float speed) { }

    /// <summary>Puts every note where the speed and the song clock want it.</summary>
    public virtual void PlaceBoxesContainer() { }

    /// <summary>By the usual speed, cut to one decimal.</summary>
    public float GetSpeedRate() => 1;

    /// <summary>Fast notes can be touched from further away.</summary>
    public float GetTouchAreaSpeedFactor() => 1;
}
