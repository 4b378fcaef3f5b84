using Lanternfall.Engine.Sound;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class SongInStepTests : SongClockTest
{
    private const int SampleRate = 4000;
    private const int Hour = 3600;

    /// <summary>When in its second a click comes: as far as possible from the borders of frames.</summary>
    private const float Moment = 0.0035f;

    [Fact]
    public void NotesStayWithTheSoundForAnHour()
    {
        AddNotes(Enumerable.Range(0, Hour).Select(second => second + Moment));
        Start(ClickEachSecond());
        for (int minute = 0; minute < 59; minute++)
        {
            Run(29.4);
            if (minute % 3 == 0)
                Frame(0.5);
            if (minute % 10 == 5)
                Pause(10);
            if (minute == 20)
                Seek(Clock.GetCurrentTimePlay() - 300.25f);
            if (minute == 40)
                ChangeSpeakers();
            Run(29.4);
        }
        Assert.InRange(Clock.GetCurrentTimePlay(), 3100, 3300);
    }

    private void Run(double seconds)
    {
        for (int frame = 0; frame < seconds * 60; frame++)
            Frame(1.0 / 60);
    }

    /// <summary>Each click is heard when the clock says so, and its note comes in the same frame.</summary>
    private void Frame(double elapsed)
    {
        World.RunFrame(elapsed);
        float time = Clock.GetCurrentTimePlay();
        if (HeardAgo() is { } ago)
        {
            float click = MathF.Round((float)(time - ago)) + Moment;
            Assert.Equal(click, time - ago, 0.003);
            Assert.Equal(click, Clock.GetNextNote(time)?.start_time);
        }
        Assert.Null(Clock.GetNextNote(time));
    }

    /// <summary>How many seconds before the frame's end a click is in its sound.</summary>
    private double? HeardAgo()
    {
        var mix = World.Sound.Mixed;
        int loudest = 0;
        for (int i = 0; i < mix.Length; i += 2)
            if (mix[i] > mix[loudest])
                loudest = i;
        return mix.Length > 0 && mix[loudest] > 0.3f ? (mix.Length - loudest) / 2 / 48000.0 : null;
    }

    private void Pause(double seconds)
    {
        Clock.PauseMusic();
        Run(seconds);
        Clock.PlayMusic();
    }

    private void Seek(float time)
    {
        Clock.SetTimePlayMusic(time);
        Clock.DebugSeekNoteToTime(time);
    }

    /// <summary>Frames go on while the old ones are gone and the new ones do not play yet.</summary>
    private void ChangeSpeakers()
    {
        World.Sound.IsPaused = true;
        Run(0.3);
        World.Sound.IsPaused = false;
    }

    private static AudioClip ClickEachSecond()
    {
        var samples = new short[Hour * SampleRate];
        for (int second = 0; second < Hour; second++)
            samples[(int)((second + Moment) * SampleRate)] = 30000;
        return new AudioClip("clicks", SampleRate, 1, samples);
    }
}
