/*
 * Plays an emitter in the studio's world, lets time pass with Run, and checks how many particles
 * are out or what colours they leave. Emitter fixes the lifetime at exactly 1, so that counts and
 * places can be worked out by hand.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Drawing;

public sealed class ParticleEmitterTests : IDisposable
{
    private readonly Studio studio = new();

    public void Dispose() => studio.Dispose();

    [Fact]
    public void ThrowsOutWhatItIsToldTo()
    {
        var emitter = Emitter();
        emitter.burst = 3;
        emitter.rate = 10;
        emitter.duration = 0.5f;
        emitter.Play();
        Assert.Equal(3, emitter.Count);
        // The burst of 3 is out before any frame; 0.25 at a rate of 10 makes 2.5 more, of which 2
        // are whole.
        Run(0.25f);
        Assert.Equal(5, emitter.Count);
        Run(0.5f);
        Assert.False(emitter.IsPlaying);
        Run(1.1f);
        Assert.Equal(0, emitter.Count);
    }

    [Fact]
    public void NeverFillsTheMemory()
    {
        var emitter = Emitter();
        emitter.burst = int.MaxValue;
        emitter.rate = 1e30f;
        emitter.Play();
        Run(0.1f);
        Assert.InRange(emitter.Count, 100, 10_000);
    }

    [Fact]
    public void LetsThemFlyShrinkAndFade()
    {
        var emitter = Emitter();
        emitter.burst = 1;
        emitter.speed = new Vector2(4, 4);
        emitter.direction = default;
        emitter.gravity = new Vector2(0, 8);
        emitter.endSize = 0;
        emitter.startColor = Studio.Red;
        emitter.Play();
        emitter.startColor = Studio.Blue;
        Assert.Equal("red red", studio.ColorsAt(default, new(0.9f, 0)));
        Run(0.5f);
        // Half its lifetime is over: it is 4 * 0.5 = 2 to the right and only 1 wide, so 2.9 is
        // black, which the full width of 2 would reach. It keeps the red it had at Play, half
        // faded over black.
        Assert.Equal("black #ff800000 black", studio.ColorsAt(default, new(2, 2), new(2.9f, 2)));
    }

    private ParticleEmitter Emitter()
    {
        var emitter = new GameObject("emitter").Add<ParticleEmitter>();
        emitter.sprite = Studio.Plain(Studio.White);
        emitter.lifetime = new Vector2(1, 1);
        return emitter;
    }

    private void Run(float time) => studio.World.RunFrame(time);
}
