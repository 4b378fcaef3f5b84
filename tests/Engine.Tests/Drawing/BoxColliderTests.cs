/*
 * Checks that box colliders report an entry once to both sides, and that a turned and shifted box
 * is hit where it lies. Box builds an object with a listener and a collider; Step runs one fixed
 * step and returns what all listeners heard, through a static list that it empties first.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Drawing;

public sealed class BoxColliderTests : IDisposable
{
    private readonly World world = new();

    public void Dispose() => world.Close();

    [Fact]
    public void ReportsEachEntryOnceToBoth()
    {
        var still = Box("still", 0);
        var moving = Box("moving", 3);
        Assert.Equal("", Step());

        moving.Transform.Position = new Vector2(1, 0);
        Assert.Equal("", Step()); // Touching edges are no overlap.

        moving.Transform.Position = new Vector2(0.5f, 0);
        Assert.Equal("moving in still, still in moving", Step());
        Assert.Equal("", Step());

        // Moved on to the other side, but overlapping before and after, so this is no new entry.
        // Only after a step apart does the next overlap count again.
        moving.Transform.Position = new Vector2(-0.5f, 0);
        Assert.Equal("", Step());

        moving.Transform.Position = new Vector2(3, 0);
        Step();
        moving.Transform.Position = default;
        Assert.Equal("moving in still, still in moving", Step());

        // Another box in the same place is a new one to enter, although the moving box has not
        // stirred.
        still.GameObject.Destroy();
        Box("new", 0);
        Assert.Equal("moving in new, new in moving", Step());
    }

    [Fact]
    public void IsHitWhereItLies()
    {
        var box = Box("box", 2);
        box.size = new Vector2(4, 1);
        box.offset = new Vector2(1, 0);
        box.Transform.LocalRotation = 45;
        // Turned by 45 degrees, the box stretches along the diagonal from (2, 0). The first point
        // lies on that line, 2.12 along, where the box reaches from -1 to 3. The second is 1.06
        // beside it, more than half the height of 0.5; an unturned box would give the opposite
        // answers.
        Assert.True(box.Contains(new Vector2(3.5f, 1.5f)));
        Assert.False(box.Contains(new Vector2(3.5f, 0)));
    }

    private static BoxCollider Box(string name, float x)
    {
        var one = new GameObject(name);
        one.Transform.Position = new Vector2(x, 0);
        one.Add<Listener>();
        return one.Add<BoxCollider>();
    }

    private string Step()
    {
        Listener.Heard.Clear();
        world.RunFrame(Clock.FixedStep);
        // Makes the result independent of which collider is told first.
        Listener.Heard.Sort();
        return string.Join(", ", Listener.Heard);
    }

    private sealed class Listener : Component
    {
        public static readonly List<string> Heard = [];

        protected internal override void OnColliderEntered(BoxCollider other) =>
            Heard.Add($"{other.GameObject} in {GameObject}");
    }
}
