namespace Lanternfall.Engine.Sound;

/// <summary>Notices when a device often asks for sound so late that it must have run dry. All times are in seconds.</summary>
internal sealed class SoundSupply
{
    /// <summary>A gap alone may come from anything, such as a window that is moved.</summary>
    private const int MostGaps = 3;

    private const double Forgotten = 10;

    private double lastCall = double.PositiveInfinity;
    private double lastGap;
    private int gaps;

    /// <summary>Its buffer is too small for this machine.</summary>
    public bool IsShort { get; private set; }

    /// <summary>To be called when the device stands still.</summary>
    public void Rest() => lastCall = double.PositiveInfinity;

    /// <summary>The device asks for its next buffer while it plays the one before.</summary>
    public void Ask(double now, double buffer)
    {
        if (now - lastCall > 2 * buffer)
        {
            gaps = now - lastGap > Forgotten ? 1 : gaps + 1;
            lastGap = now;
            IsShort |= gaps >= MostGaps;
        }
        lastCall = now;
    }
}
