namespace Lanternfall.Engine.Interface;

/// <summary>How a scroll area moves: it follows the finger, glides on after a fling, and is drawn back to its edges.</summary>
internal sealed class ScrollMotion
{
    // All a second. The larger, the sooner it has the finger's speed, comes to rest, or is back at the edge.
    private const float Following = 25;
    private const float Slowing = 2.6f;
    private const float Returning = 12;

    /// <summary>In units a second: what is slower stands still.</summary>
    private const float Rest = 25;

    /// <summary>What is faster is stopped by a finger, which then presses nothing else.</summary>
    private const float Fast = 150;

    private Vector2 velocity;
    private Vector2 dragged;
    private Vector2 from;
    private float duration;
    private float passed;
    private bool isGliding;

    /// <summary>Where it is being led.</summary>
    public Vector2? Goal { get; private set; }

    public bool IsMoving { get; private set; }

    public bool IsFast => velocity.Length() > Fast;

    public void Stop()
    {
        Goal = null;
        velocity = default;
        isGliding = false;
    }

    public void LeadTo(Vector2 start, Vector2 goal, float seconds)
    {
        Stop();
        (from, Goal, duration, passed) = (start, goal, seconds, 0);
    }

    /// <summary>How far it follows the finger: less and less beyond the edge.</summary>
    public Vector2 Drag(Vector2 position, Vector2 way, Vector2 range, Vector2 view)
    {
        var beyond = Vector2.Abs(position - Vector2.Clamp(position, Vector2.Zero, range));
        var followed = way * (Vector2.One - Vector2.Min(beyond * 2 / view, Vector2.One));
        if (beyond != Vector2.Zero)
            followed /= 2;
        dragged += followed;
        return followed;
    }

    /// <summary>The finger let go.</summary>
    public void Fling() => isGliding = true;

    /// <summary>Where it is one frame later.</summary>
    public Vector2 Step(Vector2 position, Vector2 range, float time, bool isHeld)
    {
        if (time <= 0)
            return position;
        IsMoving = true;
        if (Goal is { } goal)
            return Lead(position, goal, time);
        if (isHeld)
        {
            velocity = Vector2.Lerp(velocity, dragged / time, 1 - MathF.Exp(-Following * time));
            IsMoving = dragged != default;
            dragged = default;
            return position;
        }
        return Glide(position, range, time);
    }

    private Vector2 Lead(Vector2 position, Vector2 goal, float time)
    {
        passed += time;
        float left = MathF.Max(0, 1 - passed / duration);
        if (left == 0)
            Goal = null;
        var next = Vector2.Lerp(goal, from, left * left * left);
        velocity = (next - position) / time;
        return next;
    }

    private Vector2 Glide(Vector2 position, Vector2 range, float time)
    {
        dragged = default;
        if (!isGliding)
            velocity = default;
        var edge = Vector2.Clamp(position, Vector2.Zero, range);
        bool isBeyond = edge != position;
        velocity *= MathF.Exp(-(isBeyond ? Returning * 2 : Slowing) * time);
        if (velocity.Length() < Rest)
            velocity = default;
        position += velocity * time;
        if (isBeyond)
            position = edge + (position - edge) * MathF.Exp(-Returning * time);
        if (velocity != default || Vector2.Distance(position, edge) > 0.5f)
            return position;
        IsMoving = false;
        return edge;
    }
}
