using SkiaSharp;

namespace Lanternfall.Engine.Drawing;

/// <summary>One small sprite in the air, in the space of its emitter.</summary>
internal struct Particle
{
    public Vector2 Position;
    public Vector2 Velocity;

    /// <summary>In degrees, and its change a second.</summary>
    public float Rotation;
    public float Spin;
    public float Size;
    public SKColorF Color;
    public float Age;
    public float Lifetime;

    public readonly bool IsOver => Age >= Lifetime;
    public readonly float PartLived => Age / Lifetime;

    public void Fly(float time, Vector2 gravity)
    {
        Age += time;
        Velocity += gravity * time;
        Position += Velocity * time;
        Rotation += Spin * time;
    }

    public readonly Matrix3x2 Placement(float scale) =>
        Matrix3x2.CreateScale(Size * scale)
        * Matrix3x2.CreateRotation(Rotation * MathF.PI / 180)
        * Matrix3x2.CreateTranslation(Position);
}
