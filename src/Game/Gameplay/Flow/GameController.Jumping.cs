using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Notes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Gameplay;

/// <summary>Jumps through the song. The stage then looks as if everything in between had happened.</summary>
public partial class GameController
{
    /// <summary>In seconds. At a standstill the frames themselves take none.</summary>
    private const float ShortestStep = 1 / 60f;

    /// <summary>Where the song starts. Until the stage is ready, nobody is there who could answer to its events.</summary>
    private float skippedWhileLoading;

    /// <summary>Jumps forward. The notes in between are gone.</summary>
    public virtual void SkipTime(float seconds)
    {
        if (musicController is not { } clock)
            return;
        float time = clock.GetCurrentTimePlay() + seconds;
        JumpTo(time);
        clock.SkipNoteToTime(time);
        if (Loading.IsDone)
            ReplaySkipped(time);
        else
            skippedWhileLoading = time;
    }

    /// <summary>Jumps anywhere in the song. All notes from there on come again.</summary>
    public void SeekToTime(float time)
    {
        if (musicController is not { } clock)
            return;
        JumpTo(time);
        ForgetNotes();
        clock.DebugSeekNoteToTime(time);
        Replay(time, static (trigger, moment) => trigger.DebugCheckAndTrigger(moment));
    }

    /// <summary>The song goes on at a note that is on its way. The others stay where they are beside it.</summary>
    protected void GoOnTo(float time)
    {
        musicController!.SetTimePlayMusic(time);
        NoteClock.ReadAtOnce();
        Travel.Carry();
    }

    /// <summary>To the moment in which a note that has gone by met its line.</summary>
    internal void GoBackTo(BoxBase note)
    {
        if (note.PastLine > 0)
            GoOnTo(musicController!.GetCurrentTimePlay() - note.PastLine / Travel.Speed);
    }

    internal void ReplaySkippedWhileLoading() => ReplaySkipped(skippedWhileLoading);

    private void ReplaySkipped(float time) =>
        Replay(time, static (trigger, moment) => trigger.CheckAndTrigger(moment));

    private void JumpTo(float time)
    {
        musicController!.SetTimePlayMusic(time);
        NotePools.Clear(destroy: false);
        if (!NoteClock.IsRunning)
            return;
        NoteClock.Read();
        Travel.Carry();
    }

    private void Replay(float time, Action<TimeMusicTrigger, float> check)
    {
        var triggers = World.FindAll<TimeMusicTrigger>();
        float step = Math.Max(Clock.FrameTime, ShortestStep);
        for (float moment = 0; moment < time; moment += step)
        {
            foreach (var trigger in triggers)
                check(trigger, moment);
            DataEventHandler.ins?.TriggerEvent(moment);
        }
    }
}
