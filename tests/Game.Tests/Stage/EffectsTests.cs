/*
 * Covers full-screen shader effects on the map camera and the echoes that trail a singer. The
 * constructor registers the camera with a song, which is how an effect of kind MapCamera finds it.
 * Effects put their materials as passes into one FullScreenShaderEffect on that camera, and the
 * tests read these passes or the materials' numbers. Echoes are children of the singer, so
 * counting children counts echoes.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class EffectsTests : StageTest
{
    private const string Code = """
        uniform shader picture;
        uniform float _Strength;
        half4 main(float2 point) { return picture.eval(point) * half(_Strength); }
        """;
    private readonly Camera camera = new();

    public EffectsTests()
    {
        new GameObject("camera").Add(camera);
        StartSong().mapCamera = camera;
    }

    [Fact]
    public void SeveralThingsShareACameraAndLeaveItAsItWas()
    {
        var (first, second) = (Effect("first"), Effect("second"));
        first.AddEffect();
        second.AddEffect();
        first.AddEffect();
        // Adding the first one again moves it to the end instead of listing it twice.
        Assert.Equal(["second", "first"], Passes());
        first.RemoveEffect();
        Assert.Equal(["second"], Passes());
        second.RemoveEffect();
        // The shared component goes with its last pass, so the camera is left without it.
        Assert.Null(camera.Get<FullScreenShaderEffect>());
    }

    [Fact]
    public void WeakMachinesAreSpared()
    {
        // The level must be set before AddEffect, which then only logs a warning and leaves the
        // camera alone.
        SettingController.Quality = (int)QualityLevel.Low;
        Effect("costly").AddEffect();
        Assert.Null(camera.Get<FullScreenShaderEffect>());
        Assert.Contains("Warning: AddEffect: Quality level not supported", Logged);
    }

    [Fact]
    public void ANumberGoesWhereItIsSentAndComesBackByItself()
    {
        var effect = Effect("wave");
        // The text reads name, seconds, value. This one has no effect, since the effect has not
        // been added to the camera yet.
        effect.SetShaderProperty("_Strength:0:1");
        Assert.Equal(0, effect.material!.GetNumber("_Strength"));
        effect.AddEffect();
        effect.SetShaderProperty("_Strength:0:0.2");
        // Adds 0.5 over one second to the 0.2 set at once: 0.2 + 0.25 = 0.45 after 25 frames, and
        // 0.7 when done.
        effect.AddShaderPropertyValue("_Strength:1:0.5");
        Play(25);
        Assert.Equal(0.45f, effect.material.GetNumber("_Strength"), 0.02f);
        Play(30);
        Assert.Equal(0.7f, effect.material.GetNumber("_Strength"), 0.0001f);
        effect.SetShaderPropertyAutoResetValueToDefaultData("_Strength:0.1::");
        Play(50);
        // The number creeps from 0.7 back to 0.1. About 0.605 of the gap of 0.6 is left after 50
        // frames, so 0.463.
        Assert.Equal(0.1f + 0.6f * 0.605f, effect.material.GetNumber("_Strength"), 0.01f);
    }

    [Fact]
    public void EchoesFadeAndAreUsedAgainAndStayBehindWhenTheirSingerIsCopied()
    {
        var singer = new GameObject("singer");
        var subject = new GameObject("subject", singer).Add<SpriteRenderer>();
        singer.Add(
            new EchoFX
            {
                subject = subject.GameObject,
                timeBtwSpawns = 0.05f,
                timeExist = 0.1f,
                relativePositionTarget = Vector2.UnitX,
            }
        );
        Play(100);
        // The first child is the subject itself. Two seconds have room for some forty echoes, so
        // so few children means that faded ones are used again.
        var echoes = singer.Children.Skip(1).ToList();
        Assert.InRange(echoes.Count, 2, 4);
        Assert.All(echoes, echo => Assert.True(echo.Get<SpriteRenderer>()!.sortingOrder < 0));
        Assert.Single(EchoFX.CopyAlone(singer, null).Children);
    }

    /// <summary>A file can let one follow in every frame, and none ever fade.</summary>
    [Fact]
    public void EchoesWithoutAnEndStayFew()
    {
        var singer = new GameObject("singer");
        var subject = new GameObject("subject", singer).Add<SpriteRenderer>();
        singer.Add(new EchoFX { subject = subject.GameObject, timeExist = 1e9f });
        Play(300);
        // 300 frames pass with no echo fading, so the upper bound holds only if their number is
        // limited.
        Assert.InRange(singer.Children.Count, 10, 60);
    }

    private SetFullScreenEffect Effect(string name) =>
        new GameObject(name).Add(
            new SetFullScreenEffect
            {
                cameraType = CameraKind.MapCamera,
                material = new Material(new Shader(Code)) { Name = name },
            }
        );

    private IEnumerable<string> Passes() =>
        camera.Get<FullScreenShaderEffect>()!.Passes.Select(one => one!.Name);
}
