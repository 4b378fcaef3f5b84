/*
 * Plays frames on a simulated clock to see whether FramePace starts them late enough to show fresh
 * input, yet early enough to miss no refresh. Frame asks for the next start, moves now to the
 * refresh that shows the picture and reports that back through Shown, from which the pace can
 * learn.
 */
using Lanternfall.Engine.Platform;

namespace Lanternfall.Engine.Tests.Platform;

public sealed class FramePaceTests
{
    private readonly FramePace pace = new();
    private double now;

    /// <summary>Milliseconds of the processor's and the graphics card's work, then what the player gets.</summary>
    [Theory]
    [InlineData(60, 60, 1.5, 0.5, 60, 6)]
    [InlineData(144, 144, 1.5, 0.5, 144, 5)]
    [InlineData(144, 60, 1.5, 0.5, 72, 5)]
    [InlineData(60, 30, 1.5, 0.5, 30, 6)]
    [InlineData(60, 60, 1.5, 14, 60, 17)]
    [InlineData(60, 60, 15, 0.5, 60, 17)]
    public void ShowsWhatThePlayerDidJustBeforeAndMissesNoPicture(
        double refreshRate,
        double frameRate,
        double work,
        double drawing,
        double pictures,
        double age
    )
    {
        double refresh = 1 / refreshRate;
        // A hundred seconds to settle in, which are not measured.
        Play(refresh, 1 / frameRate, work / 1000, drawing / 1000, seconds: 100);
        double begun = now;
        int count = 0;
        double ages = 0;
        for (; now < begun + 100; count++)
            ages += Frame(refresh, 1 / frameRate, work / 1000, drawing / 1000);
        // At 144 Hz and a wish for 60, a picture would be due every 2.4 refreshes; 72 means every
        // second one.
        Assert.Equal(pictures, count / 100.0, 0.1);
        Assert.InRange(1000 * ages / count, 0, age);
    }

    private void Play(double refresh, double interval, double work, double drawing, double seconds)
    {
        for (double end = now + seconds; now < end; )
            Frame(refresh, interval, work, drawing);
    }

    /// <summary>Answers how old the player's last deed is that the picture shows.</summary>
    private double Frame(double refresh, double interval, double work, double drawing)
    {
        double start = Math.Max(now, pace.NextStart(refresh, interval));
        double ready = start + work + drawing;
        // Pictures appear only at whole refreshes: at 60 Hz, work that is ready at 14 ms shows at
        // 16.7.
        now = Math.Ceiling(ready / refresh) * refresh;
        pace.Shown(now, work, refresh, interval);
        return now - start;
    }
}
