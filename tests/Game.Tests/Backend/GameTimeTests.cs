/*
 * Checks the game's clock, which takes its time from the server, goes on from there by itself, and
 * falls back on the device's time until then. Tests set a start with Initialize or from text, run
 * frames of chosen lengths and compare GameTimeUtils.Now.
 */
using Lanternfall.Game.Backend;
using Lanternfall.Game.Frame;
using Lanternfall.Game.Profile;

namespace Lanternfall.Game.Tests.Backend;

public sealed class GameTimeTests : GameTest
{
    /// <summary>
    /// It has no kind, which does no harm here: comparing two DateTime values looks at their ticks
    /// alone.
    /// </summary>
    private static readonly DateTime Noon = new(2026, 5, 17, 12, 0, 0);

    private static GameTimeManager Clock => GameTimeManager.Instance;

    [Fact]
    public void GoesOnFromTheServersTime()
    {
        GameTimeUtils.SetServerTimeFromText("yesterday");
        Assert.False(Clock.IsInitialized());
        GameTimeUtils.SetServerTimeFromText("2026-05-17T12:00:00.000Z");
        // Neither a time scale of zero nor the pause may hold the clock: 60 and 30 seconds make
        // 90.
        World.Clock.TimeScale = 0;
        World.RunFrame(60);
        World.Pause();
        World.RunFrame(30);
        Assert.Equal(Noon.AddSeconds(90), GameTimeUtils.Now);
    }

    [Fact]
    public void IsUtcBeforeTheServerAnswers()
    {
        TravelTo(9);
        Assert.Equal(World.Device.UtcNow, GameTimeUtils.Now);
        Assert.Equal(DateTimeKind.Utc, GameTimeUtils.Now.Kind);
    }

    /// <summary>
    /// A drift of 3 seconds and one of -6 are logged in different words, but the new time is taken
    /// in both cases.
    /// </summary>
    [Theory]
    [InlineData(3, "Synchronized")]
    [InlineData(-6, "detected: -6 seconds")]
    public void TakesTheServersTimeHoweverFarItIs(int drift, string told)
    {
        Clock.Initialize(Noon);
        Clock.SynchronizeTime(Noon.AddSeconds(drift));
        Assert.Equal(Noon.AddSeconds(drift), GameTimeUtils.Now);
        Assert.Contains(Logged, line => line.Contains(told));
    }

    [Fact]
    public void TravelsOnlyInDebugMode()
    {
        Clock.Initialize(Noon);
        GameTimeUtils.SetDebugTimeOffset(Noon.AddDays(-2));
        Assert.Equal(Noon, GameTimeUtils.Now);
        LocalProgressStore.isDebugMode = true;
        Assert.Equal(Noon.AddDays(-2), GameTimeUtils.Now);
        GameTimeUtils.ResetDebugTimeOffset();
        Assert.Equal(Noon, GameTimeUtils.Now);
    }

    [Fact]
    public void AsksAgainEveryHalfMinuteOnceAnHourHasPassed()
    {
        GameConfig.IS_CALL_API_REQUEST = 1;
        Clock.Initialize(Noon);
        LocalProgressStore.isDebugMode = true;
        // 370 frames of 10 seconds make 3700. With the hour over at 3600, requests at 3600, 3630,
        // 3660 and 3690 give the four lines.
        for (int i = 0; i < 370; i++)
            World.RunFrame(10);
        Assert.Equal(4, Logged.Count(line => line.EndsWith("[DEBUG] /now")));
    }
}
