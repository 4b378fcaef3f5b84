/*
 * Runs a world's sound against SDL audio drivers chosen by a hint: "dummy" opens a device without
 * hardware, and a name that no driver has leaves the world without one. The hint has to be set
 * before OpenDevice, or before the frames that look for a device again. The tests play a silent
 * clip, drive it with RunFrame and judge by the source's time.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Engine.Sound;
using static SDL.SDL3;

namespace Lanternfall.Engine.Tests.Sound;

public sealed class SoundDeviceTests : IDisposable
{
    private readonly World world = new();
    private readonly AudioSource source;

    public SoundDeviceTests()
    {
        source = new GameObject("source").Add<AudioSource>();
        source.clip = TestClips.Silence(10);
    }

    public void Dispose()
    {
        // Two of the tests have closed the world themselves by now, so Close has to bear a second
        // call.
        world.Close();
        // Hints hold for the whole process, so one left behind would choose the driver for later
        // tests.
        SDL_ResetHint(SDL_HINT_AUDIO_DRIVER);
    }

    [Fact]
    public void WithoutADeviceTheFramesKeepTheTime()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "none of this name"u8);
        world.Sound.OpenDevice();
        source.Play();
        world.RunFrame(0.5);
        Assert.Equal(0.5, source.Time, 0.0001);
    }

    [Fact]
    public void TakesALargerBufferWhenTheSmallOneRanDryAndTheMusicCanWait()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        world.Sound.OpenDevice();
        double latency = world.Sound.Latency;
        Assert.Equal(256 / 48000.0, latency, 0.0001);
        source.Play();
        int? buffer;
        // Null means that no larger buffer is due yet. Each round holds up the mixing for four
        // buffer lengths, about 21 ms, so that the device runs dry once more.
        while ((buffer = world.Sound.EnlargeBuffer()) == null)
        {
            // Nothing is mixed meanwhile.
            using (world.Sound.Together())
                Thread.Sleep(TimeSpan.FromSeconds(4 * latency));
            world.RunFrame(0.01);
            Assert.Equal(latency, world.Sound.Latency);
        }
        Assert.Equal(2 * latency, world.Sound.Latency, 0.0001);
        double before = source.Time;
        while (source.Time == before)
            world.RunFrame(0.01);

        world.Close();
        using var next = new SoundSystem();
        // The number handed back gives a new sound system the larger buffer from the start.
        next.OpenDevice(buffer.Value);
        Assert.Equal(2 * latency, next.Latency, 0.0001);
    }

    [Fact]
    public void ADeviceThatComesLaterTakesOverWhereTheSoundIs()
    {
        int changes = 0;
        world.Sound.DeviceChanged += () => changes++;
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "none of this name"u8);
        world.Sound.OpenDevice();
        Assert.True(world.Sound.IsWithoutDevice);
        source.Play();
        world.RunFrame(1.5);
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        // Up to five frames of a second may pass until the device is found, hence the limit of 1.5
        // + 5 = 6.5 below.
        for (int i = 0; i < 5 && world.Sound.IsWithoutDevice; i++)
            world.RunFrame(1);
        Assert.False(world.Sound.IsWithoutDevice);
        double before = source.Time;
        Assert.InRange(before, 1.5, 6.5);
        while (source.Time == before)
            world.RunFrame(0.01);
        Assert.InRange(source.Time, before, before + 1);
        Assert.Equal(1, changes);
    }

    [Fact]
    public void TheGameCanCloseWhileADevicePlays()
    {
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        world.Sound.OpenDevice();
        source.Play();
        while (source.Time == 0)
            world.RunFrame(0.01);
        world.Close();
    }
}
