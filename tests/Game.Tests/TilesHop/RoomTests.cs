/*
 * Checks how a Room finds solid boxes by ray and by touch, and that a star is collected by a
 * falling ball. Every test adds the Room to the same parent object that AddBox hangs its boxes
 * under. The boxes are 2 units wide, so each reaches 1 unit from its middle, and the expected
 * numbers follow from that.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.TilesHop;

namespace Lanternfall.Game.Tests.TilesHop;

public sealed class RoomTests : GameTest
{
    private const uint First = 1;
    private readonly GameObject room;

    public RoomTests() => room = new GameObject("room");

    [Theory]
    [InlineData(0, 0, 1, 9f)]
    [InlineData(0, 0, -1, null)]
    [InlineData(0, 1, 0, null)]
    public void ARayStopsAtTheNearestBoxOfItsLayers(float x, float y, float z, float? expected)
    {
        // The box at 10 begins at 9, where the ray stops; a ray of length 8 ends before it. The
        // box at 5 is nearer but lies in another layer, so the ray goes through.
        var canal = room.Add<Room>();
        AddBox(10);
        AddBox(20);
        AddBox(5).Layer = Layers.Named("elsewhere");
        var hit = canal.Cast(new(default, new(x, y, z)), 100, First);
        Assert.Equal(expected, hit?.Z);
        Assert.Null(canal.Cast(new(default, new(x, y, z)), 8, First));
    }

    [Fact]
    public void ABallTouchesABoxThatIsNearerThanItsRadius()
    {
        var canal = room.Add<Room>();
        var box = AddBox(0);
        // The side of the box is at 1, so 1.4 is 0.4 away and touches. At 1.5 the distance equals
        // the radius, which is not enough, and past the corner it is about 0.57.
        Assert.NotNull(canal.FindTouched(new(1.4f, 0, 0), 0.5f, First));
        Assert.Null(canal.FindTouched(new(1.5f, 0, 0), 0.5f, First));
        Assert.Null(canal.FindTouched(new(1.4f, 1.4f, 0), 0.5f, First));
        box.SetActive(false);
        Assert.Null(canal.FindTouched(default, 0.5f, First));
    }

    [Fact]
    public void AStarIsGoneAsSoonAsTheFallingBallTouchesIt()
    {
        room.Add<Room>();
        var star = AddBox(0);
        star.Add(new Star { collectedEffect = new GameObject("glitter") });
        var ball = AddBox(0);
        ball.Tag = Player.Tag;
        // Between the ball's lower side at 3 and the star's upper side at 1 there are 2 units to
        // fall, too far for the first 10 frames.
        ball.Transform.Position = new(0, 4);
        ball.Add(new RigidBody { isKinematic = false });
        Play(10);
        Assert.False(star.IsDestroyed);
        Play(50);
        Assert.True(star.IsDestroyed);
        // The template was made without a parent, so what is found in the room is a copy of it.
        Assert.Contains(
            room.Children,
            one => one.Name.StartsWith("glitter", StringComparison.Ordinal)
        );
        Play(200);
        Assert.DoesNotContain(
            room.Children,
            one => one.Name.StartsWith("glitter", StringComparison.Ordinal)
        );
    }

    private GameObject AddBox(float along)
    {
        var box = new GameObject("box", room);
        box.Add<Depth>().along = along;
        box.Add(new Solid { size = new(2) });
        return box;
    }
}
