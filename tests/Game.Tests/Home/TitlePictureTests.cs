/*
 * Opens the title in windows of several shapes and checks that the whole cast fits into the
 * camera's view, then watches the singers for a while to see them move and greet. Both tests wait
 * for the words of the title before they look for the cast, which the helpers gather from the live
 * scene and measure by the bounds of their sprites.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;

namespace Lanternfall.Game.Tests.Home;

public sealed class TitlePictureTests
{
    [Theory]
    [InlineData(400, 960)]
    [InlineData(540, 960)]
    [InlineData(720, 960)]
    [InlineData(1280, 720)]
    [InlineData(1440, 720)]
    [InlineData(3440, 1440)]
    public void ShowsAllOfTheCastInEveryWindow(int width, int height)
    {
        using var driver = new Driver(new DriverOptions { Width = width, Height = height });
        driver.See("Press to start", 5);
        driver.Wait(2);
        // A wide window must get a wide scene: at 1440 by 720 the area is wider than 720, at 720
        // by 960 no wider than 960.
        Assert.Equal(width > height, driver.World.Screen.SceneArea.Width > height);
        var seen = Camera.Main!.View;
        var cast = Cast(driver);
        Assert.Equal(11, cast.Count);
        foreach (var singer in cast)
            Assert.True(Contains(seen, FaceOf(singer)), singer.GameObject.Name);
        Assert.True(Contains(seen, BoundsOf(driver.World.Find("title")!)));
    }

    [Fact]
    public void DancesAndSaysHello()
    {
        using var driver = new Driver();
        driver.See("Press to start", 5);
        var body = Cast(driver)[0].GameObject.Find("figure/body")!.Transform;
        var states = new HashSet<string>();
        var sizes = new HashSet<float>();
        // Forty looks, a quarter of a second apart, cover ten seconds of dancing.
        for (int i = 0; i < 40; i++)
        {
            driver.Wait(0.25);
            sizes.Add(body.LocalScale.Y);
            states.UnionWith(Cast(driver).Select(singer => singer.StateName));
        }
        Assert.True(sizes.Count > 5);
        Assert.Contains("Hey", states);
        // Somebody is doing something else at the last look, so the greeting does not hold
        // everyone for good.
        Assert.Contains(Cast(driver), singer => singer.StateName != "Hey");
    }

    /// <summary>
    /// An animator counts as a singer if its parent also holds a "light", which keeps other
    /// animated things out.
    /// </summary>
    private static List<Animator> Cast(Driver driver) =>
        [
            .. driver
                .World.FindAll<Animator>()
                .Where(one => one.GameObject.Parent?.Find("light") != null),
        ];

    private static Bounds FaceOf(Animator singer) =>
        BoundsOf(
            singer
                .GameObject.AllInChildren<SpriteRenderer>()
                .Single(part => part.GameObject.Name == "face")
                .GameObject
        );

    private static Bounds BoundsOf(GameObject part) =>
        part.Get<SpriteRenderer>()!.WorldBounds!.Value;

    /// <summary>
    /// Two opposite corners are enough, since both boxes lie along the axes.
    /// </summary>
    private static bool Contains(Bounds room, Bounds part) =>
        room.Contains(part.Min) && room.Contains(part.Max);
}
