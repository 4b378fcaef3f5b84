using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Frame;

namespace Lanternfall.Game.Gameplay;

/// <summary>What happens in every frame of a running song.</summary>
public partial class GameController
{
    /// <summary>Seconds that play has lasted, on top of <see cref="timeWaitBeforStart"/>; 0 until the notes set out.</summary>
    private float currentTimeMusic;
    private int timeWaitBeforStart = 4;

    /// <summary>The notes' clock, in seconds: the chart's time of the notes that set out now.</summary>
    internal float playTime;

    /// <inheritdoc cref="playTime"/>
    private float noteGenerationTime;

    /// <summary>Seconds until the music sets in; below 0 while it plays.</summary>
    internal float pauseCountdownLeft;

    /// <summary>The lanes answer to the player.</summary>
    internal bool canTouchedNote = true;

    /// <summary>The notes of this play have set out.</summary>
    internal bool isUnderWay => currentTimeMusic > 0;

    /// <summary>How far the notes' clock is ahead of the chart's, in seconds.</summary>
    public virtual float GetNoteClockLag() => playTime - noteGenerationTime + NoteDelay;

    public float GetCurrentTimePlayNote() => playTime;

    /// <summary>Carries the notes to where their clock wants them.</summary>
    public virtual void MoveBoxesContainer()
    {
        boxsContainer.Transform.LocalPosition = new(0, Path(isNoteDownToUp).ContainerAt(playTime));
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

    /// <summary>By how much notes come later than their chart says, in seconds.</summary>
    private float NoteDelay =>
        GameConfig.DELAY_TIME_PLAY_MUSIC
        + GameConfig.DELAY_TIME_CUSTOM_DEFAULT
        + (noteTimeDelay + (mapData?.DataOffsetTime ?? 0)) / 1000;

    private NotePath Path(bool isRising) => new(boxSpeed, isRising);

    private void PlayOn(float frameTime)
    {
        StagePulse.GoOn();
        ReadTapAreaPositions();
        pauseCountdownLeft -= frameTime;
        currentTimeMusic += frameTime;
        if (currentTimeMusic > timeWaitBeforStart)
            PlayNotes();
        if (gameState == GameState.PLAYING)
            StageFocus.TakeTurns(frameTime);
    }

    private void PlayNotes()
    {
        ReadNoteClock();
        if (isScrollSpeedChanging)
            GoOnChangingSpeed();
        GenerateNextNotes(mirror: false);
        MoveBoxesContainer();
        if (musicController?.CheckEndSong() == true)
            EndSong();
    }

    /// <summary>
    /// The notes follow the music that is heard, a travel time ahead. Before it sets in, they come as if it played already.
    /// </summary>
    protected void ReadNoteClock()
    {
        if (!isUnderWay)
            return;
        float music = musicController?.GetCurrentTimePlay() ?? 0;
        noteGenerationTime = playTime = music - Math.Max(0, pauseCountdownLeft) + timeMoving;
    }

    private void ReadTapAreaPositions()
    {
        if (tTapArea.Exists())
            tTapAreaPosition = tTapArea.Position;
        if (tTapArea2.Exists())
            tTapArea2Position = tTapArea2.Position;
    }
}
