using System.Runtime.InteropServices;
using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>
/// Throws out small sprites that live for a moment. They belong to the object and move with it. Settings with two numbers
/// are ranges: each particle gets something in between.
/// </summary>
public sealed class ParticleEmitter : Drawable
{
    public Sprite? sprite;

    /// <summary>Only its way of mixing counts here, not its shader.</summary>
    public Material material = Material.Plain;

    /// <summary>Of those that come from now on.</summary>
    public SKColorF startColor = new(1, 1, 1);

    /// <summary>Play whenever the object is switched on.</summary>
    public bool playsOnEnable;

    /// <summary>Start again at the end of the duration.</summary>
    public bool loops;

    /// <summary>Seconds for which it plays.</summary>
    public float duration = 1;

    /// <summary>How many come at once at the start.</summary>
    public int burst = 10;

    /// <summary>How many a second follow.</summary>
    public float rate;

    /// <summary>How far from the middle they may begin, in units.</summary>
    public float radius;

    /// <summary>In seconds.</summary>
    public Vector2 lifetime = new(0.5f, 1);

    /// <summary>In units a second.</summary>
    public Vector2 speed = new(1, 3);

    /// <summary>Where they fly, in degrees, anticlockwise from the right.</summary>
    public Vector2 direction = new(0, 360);

    /// <summary>How they are turned at the start, in degrees.</summary>
    public Vector2 rotation;

    /// <summary>In degrees a second.</summary>
    public Vector2 spin;

    /// <summary>The scale of the sprite.</summary>
    public Vector2 size = Vector2.One;

    /// <summary>The parts of size and alpha that are left at the end of a life.</summary>
    public float endSize = 1;
    public float endAlpha;

    /// <summary>Added to the speed every second.</summary>
    public Vector2 gravity;

    /// <summary>More are not seen one by one, but cost as much as a whole stage.</summary>
    private const int Most = 2000;

    private readonly List<Particle> particles = [];
    private float playedFor;
    private float owed;

    public bool IsPlaying { get; private set; }

    /// <summary>How many are in the air.</summary>
    public int Count => particles.Count;

    /// <summary>Plays from the beginning. What is in the air flies on.</summary>
    public void Play()
    {
        IsPlaying = true;
        playedFor = 0;
        owed = 0;
        Emit((int)MathF.Ceiling(burst * World.Renderer.ParticleShare));
    }

    /// <summary>Lets no more out.</summary>
    public void Stop() => IsPlaying = false;

    protected internal override void OnEnabled()
    {
        if (playsOnEnable)
            Play();
    }

    protected internal override void OnFrame()
    {
        float time = Clock.FrameTime;
        foreach (ref var particle in CollectionsMarshal.AsSpan(particles))
            particle.Fly(time, gravity);
        particles.RemoveAll(static particle => particle.IsOver);
        if (IsPlaying)
            GoOn(time);
    }

    protected internal override void OnDisabled()
    {
        IsPlaying = false;
        particles.Clear();
    }

    internal override void Draw(Painter painter, in Matrix3x2 placement)
    {
        if (sprite == null)
            return;
        foreach (ref readonly var particle in CollectionsMarshal.AsSpan(particles))
        {
            float scale = float.Lerp(1, endSize, particle.PartLived);
            float alpha = float.Lerp(1, endAlpha, particle.PartLived);
            painter.Draw(
                sprite,
                particle.Placement(scale) * placement,
                particle.Color.WithAlpha(particle.Color.Alpha * alpha),
                material.Blend
            );
        }
    }

    private void GoOn(float time)
    {
        playedFor += time;
        owed += rate * time * World.Renderer.ParticleShare;
        Emit((int)owed);
        owed -= (int)owed;
        if (playedFor < duration)
            return;
        Stop();
        if (loops)
            Play();
    }

    private void Emit(int count)
    {
        for (count = Math.Min(count, Most - particles.Count); count > 0; count--)
            particles.Add(Make());
    }

    private Particle Make()
    {
        var (sine, cosine) = MathF.SinCos(Between(direction) * MathF.PI / 180);
        var way = new Vector2(cosine, sine);
        return new Particle
        {
            Position = way * radius * World.Random.NextSingle(),
            Velocity = way * Between(speed),
            Rotation = Between(rotation),
            Spin = Between(spin),
            Size = Between(size),
            Color = startColor,
            Lifetime = Between(lifetime),
        };
    }

    private float Between(Vector2 range) => float.Lerp(range.X, range.Y, World.Random.NextSingle());
}
