using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>What happens in every frame of a running song.</summary>
public partial class GameController
{
    internal NoteClock NoteClock => field ??= new(this);

    /// <summary>How far the notes' clock is ahead of the chart's, in seconds.</summary>
    public virtual float GetNoteClockLag() => NoteClock.Delay;

    public float GetCurrentTimePlayNote() => NoteClock.Time;

    /// <summary>Carries the notes to where their clock wants them.</summary>
    public virtual void MoveBoxesContainer()
    {
        boxsContainer.Transform.LocalPosition = new(
            0,
            Path(isNoteDownToUp).ContainerAt(NoteClock.Time)
        );
        boxesContainerPosition = boxsContainer.Transform.Position;
    }

    /// <summary>To be called when the hit line has moved. Notes on their way keep their time.</summary>
    public void RecomputeTravelTime()
    {
        BringHeldNotesAlong();
        CalculateDistanceMoving();
        FollowSpeed();
    }

    protected override void OnFrame()
    {
        FollowScreen();
        if (gameState == GameState.PLAYING)
            PlayOn(Clock.FrameTime);
        if (gameState is GameState.PLAYING or GameState.PAUSE_TUTORIAL && canTouchedNote)
            HandleTouch();
    }

    protected override void OnLateFrame()
    {
        if (gameState is GameState.PLAYING or GameState.PAUSE_TUTORIAL)
            StageFocus.FollowFocusedObject(Clock.FrameTime);
    }

    private NotePath Path(bool isRising) => new(boxSpeed, isRising);

    private void PlayOn(float frameTime)
    {
        StagePulse.GoOn();
        foreach (var area in TapAreas.Both)
            area.ReadPosition();
        NoteClock.GoOn(frameTime);
        if (NoteClock.IsRunning)
            PlayNotes();
        if (gameState == GameState.PLAYING)
            StageFocus.TakeTurns(frameTime);
    }

    private void PlayNotes()
    {
        NoteClock.Read();
        if (isScrollSpeedChanging)
            GoOnChangingSpeed();
        GenerateNextNotes(mirror: false);
        MoveBoxesContainer();
        Moment.GoOn(NoteClock.Time - timeMoving);
        if (musicController?.CheckEndSong() == true)
            EndSong();
    }
}
