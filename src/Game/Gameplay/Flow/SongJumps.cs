using Lanternfall.Game.Frame;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Goes to other places in the song. The stage then looks as if everything in between had happened.</summary>
internal sealed class SongJumps(GameController game)
{
    /// <summary>In seconds. At a standstill the frames themselves take none.</summary>
    private const float ShortestStep = 1 / 60f;

    /// <summary>In seconds: what covered the song is gone by then.</summary>
    private const float BeforeRewind = 0.5f;

    /// <summary>Where the song starts. Until the stage is ready, nobody is there who could answer to its events.</summary>
    private float skippedWhileLoading;

    /// <summary>Jumps forward. The notes in between are gone.</summary>
    public void Skip(float seconds)
    {
        if (game.musicController is not { } clock)
            return;
        float time = clock.GetCurrentTimePlay() + seconds;
        JumpTo(time);
        clock.SkipNoteToTime(time);
        if (game.Loading.IsDone)
            ReplaySkipped(time);
        else
            skippedWhileLoading = time;
    }

    public void ReplaySkippedWhileLoading() => ReplaySkipped(skippedWhileLoading);

    /// <summary>Jumps anywhere in the song. All notes from there on come again.</summary>
    public void Seek(float time)
    {
        if (game.musicController is not { } clock)
            return;
        JumpTo(time);
        game.ForgetNotes();
        clock.DebugSeekNoteToTime(time);
        Replay(time, static (trigger, moment) => trigger.DebugCheckAndTrigger(moment));
    }

    /// <summary>Begins the song anew in the same scene. One that is over stays so.</summary>
    public void Restart()
    {
        if (game.musicController is not { } clock || !game.Flow.Restart())
            return;
        clock.PauseMusic();
        game.ResetGame();
        game.healthBar?.Reset(game.mapData!);
        Seek(clock.currentSong.startTime);
        clock.SetCanStartGame(true);
        game.canTouchedNote = true;
        game.Countdown.Start(isResume: false);
    }

    /// <summary>The song goes on at a note that is on its way. The others stay where they are beside it.</summary>
    public void GoOnTo(float time)
    {
        game.musicController!.SetTimePlayMusic(time);
        game.NoteClock.ReadAtOnce();
        game.Travel.Carry();
    }

    /// <summary>To the moment in which a note that has gone by met its line.</summary>
    public void GoBackTo(BoxBase note)
    {
        if (note.PastLine > 0)
            GoOnTo(game.musicController!.GetCurrentTimePlay() - note.PastLine / game.Travel.Speed);
    }

    /// <summary>After an interruption, the song starts early enough for the player to find back into it.</summary>
    public void GoBack()
    {
        var clock = game.musicController!;
        float time = clock.GetCurrentTimePlay();
        float back = Math.Min(GameConfig.TIME_MUSIC_ROLLBACK_AFTER_REVIVAL, time);
        clock.SetTimePlayMusic(time - back);
        game.StageMotion.Films.GoBack(back);
        game.TapAreas.Rest();
        game.StartRoutine(CoroutineUtils.WaitAndCall(BeforeRewind, Rewind));
    }

    /// <summary>Notes on their way slide back. Those that were hit or missed do not come again.</summary>
    private void Rewind()
    {
        LetJudgedNotesGo();
        game.NoteClock.SetOut();
        game.Travel.Carry();
        game.Health.Protect(game.musicController!.GetCurrentTimePlay());
        game.Countdown.Start(isResume: false);
    }

    public void LetJudgedNotesGo()
    {
        foreach (var box in game.NotePools.OnTheirWay().ToArray())
        {
            if (box.isTouched && box.IsLongNote())
                box.touchEnd();
            if (box.isTouched || box.isTriggerMissed)
                box.endMoving();
        }
        game.TapAreas.Rest();
    }

    private void JumpTo(float time)
    {
        game.musicController!.SetTimePlayMusic(time);
        game.NotePools.Clear(destroy: false);
        game.TapAreas.Rest();
        if (!game.NoteClock.IsRunning)
            return;
        game.NoteClock.Read();
        game.Travel.Carry();
    }

    private void ReplaySkipped(float time) =>
        Replay(time, static (trigger, moment) => trigger.CheckAndTrigger(moment));

    private void Replay(float time, Action<TimeMusicTrigger, float> check)
    {
        var triggers = game.World.FindAll<TimeMusicTrigger>();
        float step = Math.Max(game.World.Clock.FrameTime, ShortestStep);
        for (float moment = 0; moment < time; moment += step)
        {
            foreach (var trigger in triggers)
                check(trigger, moment);
            DataEventHandler.ins?.TriggerEvent(moment);
        }
    }
}
