namespace Lanternfall.Engine.Platform;

/// <summary>
/// Says when a frame begins on a display that waits for its pictures: so late that it is only just ready in time, and shows
/// what the player did until then. All times are in seconds.
/// </summary>
internal sealed class FramePace
{
    private const double Reserve = 0.002;
    private const double Caution = 1.3;

    /// <summary>What each frame leaves of the longest work and of the missed pictures before it.</summary>
    private const double Remembered = 0.98;

    /// <summary>One at a time may be missed: on a busy machine that happens to everybody.</summary>
    private const double MostMissed = 2.5;

    private const double ShortestPenance = 1;
    private const double LongestPenance = 300;

    /// <summary>Who does well for so long begins anew.</summary>
    private const double Probation = 20;

    private double shown;
    private double longestWork = 1;
    private double missed;
    private double penance = ShortestPenance;
    private double earlyUntil;
    private bool isLate;

    /// <summary>When the next frame begins; that may be over.</summary>
    /// <param name="refresh">From one picture of the display to the next.</param>
    /// <param name="interval">From one frame to the next, as the game wants it; no shorter than the refresh.</param>
    public double NextStart(double refresh, double interval)
    {
        double skipped = Math.Round(interval / refresh) - 1;
        double rest = refresh - Caution * longestWork - Reserve;
        isLate = rest > 0 && shown >= earlyUntil;
        if (isLate)
            return shown + skipped * refresh + rest;
        // Once the last skipped picture has surely gone by.
        return skipped > 0 ? shown + (skipped + 0.25) * refresh : shown;
    }

    /// <summary>To be called when the display has taken a picture.</summary>
    /// <param name="work">What the processor did for it.</param>
    public void Shown(double now, double work, double refresh, double interval)
    {
        missed *= Remembered;
        // When the processor was quick enough, the graphics card was not.
        if (
            isLate
            && work <= longestWork
            && now - shown > interval + refresh / 2
            && ++missed > MostMissed
        )
            BeEarly(now);
        shown = now;
        longestWork = Math.Min(refresh, Math.Max(work, longestWork * Remembered));
    }

    private void BeEarly(double now)
    {
        penance =
            now - earlyUntil > Probation ? ShortestPenance : Math.Min(2 * penance, LongestPenance);
        earlyUntil = now + penance;
        missed = 0;
    }
}
