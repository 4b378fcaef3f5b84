/*
 * Runs a BPMTick with frames of chosen length and counts the beats that reach a Listener. Make
 * joins the two, and the tests then either let frames bring the beats or call FireTick directly to
 * look at the list of listeners alone.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Audio;

namespace Lanternfall.Game.Tests.Audio;

public sealed class BPMTickTests : GameTest
{
    [Fact]
    public void BeatsAfterTheirTimesAndSkipsWhatALongFrameMissed()
    {
        var (ticker, listener) = Make(bpm: 120);
        var frames = new List<int>();
        for (int frame = 1; frame <= 12; frame++)
        {
            int before = listener.Beats;
            World.RunFrame(frame == 9 ? 2 : 0.25);
            if (listener.Beats > before)
                frames.Add(frame);
        }
        // At 120 a minute beats lie 0.5 seconds apart, so quarter-second frames beat every other
        // time. Frame 9 lasts 2 seconds yet gives a single beat; the index still moves past the
        // missed ones, reaching 10 with only 6 heard.
        Assert.Equal([1, 3, 5, 7, 9, 12], frames);
        Assert.Equal(10, ticker.beatIndex);
    }

    [Fact]
    public void ASlowerTempoBeatsOnAtOnce()
    {
        var (ticker, listener) = Make(bpm: 240);
        World.RunFrame(20);
        int before = listener.Beats;

        // After 20 seconds at 240 the index is near 80. Read as beats of one second it would mean
        // silence until second 80, so the place must be worked out again; 3.25 seconds then bring
        // 4 beats.
        ticker.bpm = 60;
        for (int frame = 0; frame < 13; frame++)
            World.RunFrame(0.25);

        Assert.Equal(4, listener.Beats - before);
    }

    [Fact]
    public void AListenerThatSleepsKeepsItsPlaceAndAStrangerGetsNone()
    {
        var (ticker, listener) = Make(bpm: 60);
        ticker.Add(listener.GameObject);
        // The ticker's own object has no BeatTickListener, so it is not taken in, nor is the
        // listener a second time.
        ticker.Add(ticker.GameObject);
        Assert.Single(ticker.ListTick);

        listener.GameObject.SetActive(false);
        ticker.FireTick(60);
        Assert.Equal(0, listener.Beats);

        listener.GameObject.SetActive(true);
        ticker.FireTick(60);
        Assert.Equal(1, listener.Beats);

        listener.GameObject.Destroy();
        // No frame runs after Destroy, so FireTick itself has to pass over the destroyed listener.
        ticker.FireTick(60);
        Assert.Equal(1, listener.Beats);
    }

    private static (BPMTick, Listener) Make(int bpm)
    {
        var listener = new GameObject("listener").Add<Listener>();
        var ticker = new GameObject("ticker").Add(new BPMTick { bpm = bpm });
        ticker.Add(listener.GameObject);
        return (ticker, listener);
    }

    private sealed class Listener : Component, BeatTickListener
    {
        public int Beats { get; private set; }

        public void Tick(int bpm) => Beats++;
    }
}
