/*
 * Tests the parts that tie objects to places: boxes that notice each other, a world object kept
 * under a button, a stage fitted to the view and an object moved by a stick. Put builds each box
 * at the origin, so all overlap from the start, and its Bell writes the box's name into the shared
 * rings list. Camera and canvas tests build their own scene and compare places after a frame or a
 * direct update.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class PlacingTests : GameTest
{
    private readonly List<string> rings = [];

    [Fact]
    public void BoxesAnswerOnceToThoseTheyKnow()
    {
        Put(new ColliderDetector { myID = "hand", otherIDs = ["bell"] });
        var bell = Put(new ColliderDetector { myID = "bell", otherIDs = ["hand"] });
        Put(new ColliderDetector { myID = "stone", otherIDs = ["stone"] });
        // It shares the name "bell" and knows both others, yet no extra ring is expected: the two
        // kinds of detector do not answer each other.
        Put(new UIColliderDetector { myID = "bell", otherIDs = ["hand", "bell"] });
        Play(5);
        // Five frames of touching give one ring each. The stone knows only its own name and finds
        // no other stone. Sorted, because the order of ringing does not matter.
        Assert.Equal(["bell", "hand"], rings.Order());
        // Only after the boxes have parted for a while does a new touch ring again.
        bell.Transform.Position = new(9, 0);
        Play(2);
        bell.Transform.Position = default;
        Play(5);
        Assert.Equal(["bell", "bell", "hand", "hand"], rings.Order());
    }

    [Fact]
    public void AnObjectFollowsThePlaceOfAButton()
    {
        var camera = AddCamera();
        var canvas = new GameObject("canvas").Add<Canvas>();
        var button = new GameObject("button", canvas.GameObject).Add<Rectangle>();
        button.Place(Vector2.One, new(-50), new(20));
        var spark = new GameObject("spark");
        var link = new GameObject("link").Add(
            new UIToWorld
            {
                uiElement = button,
                targetCamera = camera,
                worldObject = spark,
            }
        );
        link.UpdatePosition();
        // Compared on the screen, since the button lives there and the spark in the world.
        var shown = camera.WorldToScreen(spark.Transform.Position);
        Assert.Equal(0, Vector2.Distance(button.Transform.Position, shown), 0.1f);
    }

    [Fact]
    public void AWideStageFitsIntoTheScreen()
    {
        var camera = AddCamera();
        var stage = new GameObject("stage");
        var left = new GameObject("left", stage);
        // At -20 the point lies far outside the view of a camera of size 4, so something must be
        // done to bring it to the edge.
        left.Transform.LocalPosition = new(-20, 1);
        stage.Add(new FitLeftPointToScreen { leftPoint = left });
        Play();
        Assert.Equal(camera.View.Min.X, left.Transform.Position.X, 0.01f);
    }

    [Fact]
    public void AStickMovesAnObjectWithinItsCorners()
    {
        var canvas = new GameObject("canvas").Add<Canvas>();
        var stick = new GameObject("stick", canvas.GameObject).Add<Joystick>();
        stick.Rectangle.Place(Vector2.Zero, default, new(200));
        var player = new GameObject("player");
        var corner = new GameObject("corner");
        corner.Transform.Position = new(12, 100);
        player.Add(
            new PlayerMoveController
            {
                inputControl = stick,
                target = player,
                boundaryTransform2 = corner,
            }
        );
        Play();
        Assert.Equal(default, player.Transform.Position);
        // The finger is given in screen pixels, hence the scale factor. It is (50, 25) from the
        // middle of a stick with radius 100, so (0.5, 0.25), which moves the player by (5, 2.5) a
        // frame.
        var finger = new Vector2(150, 125) * canvas.ScaleFactor;
        World.Input.Touches.Begin(1, finger);
        Play();
        Assert.Equal(0, Vector2.Distance(new(5, 2.5f), player.Transform.Position), 0.01f);
        Play(3);
        // Four frames would lead to (20, 10); the corner holds x at 12, while y is far below its
        // limit of 100.
        Assert.Equal(0, Vector2.Distance(new(12, 10), player.Transform.Position), 0.01f);
    }

    private static Camera AddCamera() =>
        new GameObject("camera") { Tag = "MainCamera" }.Add(new Camera { size = 4 });

    private T Put<T>(T detector)
        where T : ColliderDetector
    {
        var box = new GameObject(detector.myID);
        box.Add<BoxCollider>();
        detector.triggers = [box.Add(new Bell { Rings = rings })];
        // The detector comes last, when its collider and its trigger are already in place.
        return box.Add(detector);
    }

    private sealed class Bell : DoTrigger
    {
        public List<string> Rings { get; init; } = [];

        public override void Trigger() => Rings.Add(GameObject.Name);
    }
}
