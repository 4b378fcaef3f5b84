/*
 * Moves a running song on by one frame. OnFrame lets PlayOn advance stage, tap areas and clock,
 * and PlayNotes the notes, before touches are handled; OnLateFrame then moves the camera's focus.
 * The state is asked anew at each stage, since the song can end in between.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Gameplay;

/// <summary>What happens in every frame of a running song.</summary>
public partial class GameController
{
    internal NoteClock NoteClock => field ??= new(this);
    private Countdown Countdown => field ??= new(this);

    /// <summary>The lanes answer to the player.</summary>
    internal bool canTouchedNote = true;

    protected override void OnFrame()
    {
        WindowFit.Follow();
        if (gameState == GameState.PLAYING)
            PlayOn(Clock.FrameTime);
        // The && covers both states, so canTouchedNote can shut out touches while playing too.
        if (gameState is GameState.PLAYING or GameState.PAUSE_TUTORIAL && canTouchedNote)
            HandleTouch();
    }

    protected override void OnLateFrame()
    {
        if (gameState is GameState.PLAYING or GameState.PAUSE_TUTORIAL)
            StageFocus.GoOnFollowing(Clock.FrameTime);
    }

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
        Travel.GoOnChanging();
        GenerateNextNotes(mirror: false);
        Travel.Carry();
        // Takes the travel time off the clock: at 10 seconds, with 2 of travel, it gets 8.
        Moment.GoOn(NoteClock.Time - Travel.Time);
        if (musicController?.CheckEndSong() == true)
            EndSong();
    }
}
