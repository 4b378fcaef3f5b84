/*
 * Checks that a song clock follows what simulated speakers let be heard, without a device or real
 * waiting. Frame moves the shared `now`, lets the speakers ask for their blocks up to it and then
 * ticks the clock with their latest head. Run repeats this and compares the clock with the true
 * sound; the other helpers disturb the speakers, the clock or both in between.
 */
using Lanternfall.Engine.Sound;

namespace Lanternfall.Engine.Tests.Sound;

public class SongClockTests
{
    private readonly SongClock clock = new();
    private readonly SimulatedSpeakers speakers = new();
    private double now;

    [Theory]
    [InlineData(30)]
    [InlineData(60)]
    [InlineData(144)]
    public void StaysWithTheSoundForAnHour(int framesASecond)
    {
        Play(0);
        for (int minute = 0; minute < 60; minute++)
        {
            Run(30, framesASecond);
            // One frame of half a second spans many blocks of about 0.021 seconds, so the clock
            // has to catch up in a single tick.
            if (minute % 3 == 0)
                Frame(0.5);
            if (minute % 10 == 5)
                Pause(minute % 20 == 5 ? 0.3 : 10);
            if (minute == 20)
                Play(5);
            if (minute == 40)
                ChangeSpeakers();
            Run(30, framesASecond);
        }
    }

    [Theory]
    [InlineData(60)]
    [InlineData(144)]
    public void RunsEvenlyBetweenBlocks(int framesASecond)
    {
        Play(0);
        Run(1, framesASecond);
        for (int frame = 0; frame < 60 * framesASecond; frame++)
        {
            double before = clock.Time;
            Frame(1.0 / framesASecond);
            Assert.Equal(1.0 / framesASecond, clock.Time - before, 0.001);
        }
    }

    [Fact]
    public void BlocksThatComeLateDoNotHoldItBack()
    {
        speakers.LatestCall = 0.015;
        Play(0);
        Run(60, 60);
    }

    [Fact]
    public void JumpsAfterSoundThatRanAway()
    {
        Play(0);
        Run(1, 60);
        // The clock is not told: the sound that began a second ago at 30 is near 31 while the
        // clock is near 1, and one tick has to bridge that.
        speakers.Play(now - 1, 30);
        Frame(1.0 / 60);
        Assert.Equal(speakers.Heard(now)!.Value, clock.Time, 0.003);
    }

    private void Run(double seconds, int framesASecond)
    {
        for (int frame = 0; frame < seconds * framesASecond; frame++)
        {
            double before = clock.Time;
            Frame(1.0 / framesASecond);
            Assert.True(clock.Time >= before);
            // While the speakers are silent there is nothing to compare with, but even then the
            // clock may not run back.
            if (speakers.Heard(now) is { } heard)
                Assert.Equal(heard, clock.Time, 0.003);
        }
    }

    private void Frame(double elapsed)
    {
        now += elapsed;
        speakers.RunTo(now);
        clock.Tick(now, speakers.Head);
    }

    private void Play(double place)
    {
        clock.Set(place);
        speakers.Play(now, place);
    }

    private void Pause(double seconds)
    {
        // The clock is not set here, unlike in Play, so it has to learn of the pause from the
        // heads alone.
        double place = speakers.Head.End;
        now += seconds;
        speakers.Play(now, place);
    }

    private void ChangeSpeakers()
    {
        speakers.FallSilent(now + 0.3);
        speakers.BlockLength = 0.01;
    }
}
