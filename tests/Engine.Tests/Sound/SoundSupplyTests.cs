using Lanternfall.Engine.Sound;

namespace Lanternfall.Engine.Tests.Sound;

public sealed class SoundSupplyTests
{
    private const double Buffer = 0.005;

    /// <summary>Seconds between the moments in which the device is kept waiting, how often, and what follows.</summary>
    [Theory]
    [InlineData(1, 2, false)]
    [InlineData(1, 3, true)]
    [InlineData(15, 10, false)]
    public void IsShortWhenTheDeviceOftenRunsDry(double apart, int times, bool isShort)
    {
        var supply = new SoundSupply();
        double now = 100;
        for (int time = 0; time < times; time++)
            KeepWaiting(apart);
        supply.Ask(now, Buffer);
        Assert.Equal(isShort, supply.IsShort);
        // What it has found, it keeps until somebody asks.
        KeepWaiting(60);
        supply.Ask(now, Buffer);
        Assert.Equal(isShort, supply.IsShort);

        void KeepWaiting(double after)
        {
            for (double end = now + after; now < end; now += Buffer)
                supply.Ask(now, Buffer);
            now += 2 * Buffer;
        }
    }
}
