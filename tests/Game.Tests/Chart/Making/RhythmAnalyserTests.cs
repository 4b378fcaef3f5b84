/*
 * Feeds the analyser a made-up clip with two fading tones in silence and expects exactly the times
 * at which they start.
 */
using Lanternfall.Engine.Sound;
using Lanternfall.Game.Selection;

namespace Lanternfall.Game.Tests.Chart.Making;

public sealed class RhythmAnalyserTests
{
    [Fact]
    public void HearsWhereSoundsBegin()
    {
        const int rate = 8000;
        var samples = new short[rate * 2];
        // The tones start at 4000 / 8000 = 0.5 s and 10000 / 8000 = 1.25 s, and each has faded to
        // about 2% when its 1500 samples end.
        foreach (var start in new[] { 4000, 10000 })
            for (int i = 0; i < 1500; i++)
                samples[start + i] = (short)(9000 * Math.Sin(i * 0.4) * Math.Exp(-i / 400.0));
        var analyser = new RhythmAnalyser();

        analyser.Analyse(new AudioClip("clicks", rate, 1, samples), sensitivity: 5);
        SpinWait.SpinUntil(() => analyser.IsDone);

        Assert.Equal([0.5f, 1.25f], analyser.Onsets);
    }
}
