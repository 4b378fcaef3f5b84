namespace Lanternfall.Game.Gameplay;

/// <summary>
/// Where a play can go from where it is. Each step answers whether it may be taken now, and then has been: whatever the
/// player presses in whatever order, a song is counted once, and one that is over never starts again.
/// </summary>
internal sealed class PlayFlow
{
    private bool isReviving;
    public GameState State { get; private set; }

    /// <summary>The song is counted in for the first time, or was before.</summary>
    public bool IsStarted { get; private set; }

    /// <summary>The player is on the way out of the song.</summary>
    public bool isLeaving { get; private set; }

    /// <summary>The song is being counted in, or may be.</summary>
    public bool CanBegin => !isLeaving && (State == GameState.PREPARING || isReviving);

    /// <summary>It runs or is being counted in, so that a pause holds it.</summary>
    public bool CanBeHeld =>
        State == GameState.PLAYING || State == GameState.PREPARING && IsStarted;

    /// <summary>From its opening to its last note: the keys belong to the lanes.</summary>
    public bool IsSung =>
        State is GameState.PREPARING or GameState.PLAYING or GameState.PAUSE_TUTORIAL;

    public void Start() => IsStarted = true;

    /// <summary>The countdown is over.</summary>
    public bool Begin()
    {
        if (!CanBegin)
            return false;
        isReviving = false;
        IsStarted = true;
        State = GameState.PLAYING;
        return true;
    }

    /// <summary>Only a song that has begun is paused. Before it and after it, the pause merely covers what is shown.</summary>
    public bool Pause()
    {
        if (!CanBeHeld)
            return false;
        State = GameState.PAUSE;
        return true;
    }

    /// <summary>Where notes wait for the player, a song that stands still for him is held too.</summary>
    public bool PauseWaiting()
    {
        if (!CanBeHeld && State != GameState.PAUSE_TUTORIAL)
            return false;
        State = GameState.PAUSE;
        return true;
    }

    /// <summary>A paused song goes on waiting for the player.</summary>
    public bool WaitOn() => Go(GameState.PAUSE, GameState.PAUSE_TUTORIAL);

    /// <summary>A paused song is counted in again.</summary>
    public bool Resume() => Go(GameState.PAUSE, GameState.PREPARING);

    /// <summary>The song is counted in from its start, however far it has come.</summary>
    public bool Restart()
    {
        if (isLeaving || State is not (GameState.PREPARING or GameState.PLAYING or GameState.PAUSE))
            return false;
        State = GameState.PREPARING;
        return true;
    }

    public bool PauseTutorial() => Go(GameState.PLAYING, GameState.PAUSE_TUTORIAL);

    public bool ResumeTutorial() => Go(GameState.PAUSE_TUTORIAL, GameState.PLAYING);

    /// <summary>The last note has gone.</summary>
    public bool End() => Go(GameState.PLAYING, GameState.PRE_GAME_OVER);

    /// <summary>Whatever the song is at, it is over: in a battle, others decide when.</summary>
    public void Stop() => State = GameState.PRE_GAME_OVER;

    /// <summary>Health is used up.</summary>
    public bool Lose()
    {
        if (State is GameState.GAME_OVER or GameState.PRE_GAME_OVER)
            return false;
        State = GameState.GAME_OVER;
        return true;
    }

    /// <summary>The song stays lost until it has been counted in again.</summary>
    public bool Revive()
    {
        if (State != GameState.GAME_OVER || isReviving || isLeaving)
            return false;
        return isReviving = true;
    }

    /// <summary>The song goes to its result, won or lost.</summary>
    public bool Decide()
    {
        if (
            isLeaving
            || isReviving
            || State is not (GameState.GAME_OVER or GameState.PRE_GAME_OVER)
        )
            return false;
        return isLeaving = true;
    }

    /// <summary>The player leaves for another song, the same one again or the menus, from wherever the play is.</summary>
    public bool Leave()
    {
        if (isLeaving)
            return false;
        isReviving = false;
        State = GameState.PRE_GAME_OVER;
        return isLeaving = true;
    }

    /// <summary>Another song follows in the same scene, for ways to play that sing several.</summary>
    public void StartOver()
    {
        State = GameState.PREPARING;
        IsStarted = isReviving = isLeaving = false;
    }

    private bool Go(GameState from, GameState to)
    {
        if (State != from || isLeaving)
            return false;
        State = to;
        return true;
    }
}
