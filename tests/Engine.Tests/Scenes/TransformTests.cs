/*
 * Checks that an object keeps its place in the world when it gets a parent, and that a parent
 * scale of zero does its child no lasting harm.
 */
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Engine.Tests.Scenes;

public class TransformTests : IDisposable
{
    private readonly World world = new();

    public void Dispose() => world.Close();

    [Theory]
    [InlineData(2, 3, 0)]
    [InlineData(-1, 1, 30)]
    [InlineData(-2, -2, 90)]
    public void StaysWhereItIsWhenItsParentChanges(float scaleX, float scaleY, float rotation)
    {
        var parent = new GameObject("parent");
        parent.Transform.LocalScale = new Vector2(scaleX, scaleY);
        parent.Transform.LocalRotation = rotation;
        parent.Transform.LocalPosition = new Vector2(5, -1);
        var child = new GameObject("child");
        child.Transform.Position = new Vector2(1, 2);
        // A point one unit from the child, at (1, 3), shows whether its direction and size survive
        // in height, not just its place.
        var before = child.Transform.ToWorld(new Vector2(0, 1));

        // In the first row the child's local position becomes ((1 - 5) / 2, (2 + 1) / 3) = (-2,
        // 1).
        child.SetParent(parent);

        Assert.Equal(1, child.Transform.Position.X, 3);
        Assert.Equal(2, child.Transform.Position.Y, 3);
        Assert.Equal(before.Y, child.Transform.ToWorld(new Vector2(0, 1)).Y, 3);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0, 0)]
    public void SurvivesAScaleOfZero(float scaleX, float scaleY)
    {
        var parent = new GameObject("parent");
        var child = new GameObject("child", parent);
        parent.Transform.LocalScale = new Vector2(scaleX, scaleY);
        // An axis scaled by zero cannot be divided back, so the child's place on it becomes 0; the
        // other axis keeps its 4.
        child.Transform.Position = new Vector2(3, 4);
        parent.Transform.LocalScale = Vector2.One;
        Assert.Equal(new Vector2(0, scaleY == 0 ? 0 : 4), child.Transform.Position);
    }
}
