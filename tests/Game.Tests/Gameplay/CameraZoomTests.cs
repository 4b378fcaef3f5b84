/*
 * Drives the zooms and shakes of the stage through GameController and compares camera size, stage
 * scale and display scale with numbers worked out from a resting camera size of 6. The constructor
 * builds the song, both cameras and the display once for each test case. The tests then call the
 * controller directly and use Play to let timed effects run.
 */
using Lanternfall.Engine.Animation;
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Gameplay;
using Lanternfall.Game.Hud;
using Lanternfall.Game.Settings;
using Lanternfall.Game.Stage;
using Lanternfall.Game.Tests.Stage;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class CameraZoomTests : StageTest
{
    private readonly GameController game;
    private readonly Camera camera;
    private readonly Transform display;
    private readonly Transform stage;

    public CameraZoomTests()
    {
        game = StartSong(new GameObject("stage").Add<MapData>());
        stage = game.mapData!.Transform;
        game.mainCamera = new GameObject("main").Add<Camera>();
        game.mapCamera = camera = new GameObject("map").Add(new Camera { size = 6 });
        // The resting size is what zooms divide: zoom 2 gives 6 / 2 = 3.
        game.StageCamera.Rest(6);
        display = new GameObject("display").Transform;
        game.gameUI = new GameObject("ui").Add(new GameUI { hudContainer = display });
    }

    [Fact]
    public void ABumpComesBackToTheLastZoomThatWasSet()
    {
        game.SetCameraZoom(2, 0);
        // A zoom below zero leaves the 2 in force, so the bump starts from 3: 3 * (1 - 0.1) = 2.7,
        // while the display grows to 1 + 0.5.
        game.SetCameraZoom(-1, 0);
        game.AddCameraZoom(0.1f, 0.5f, 0.1f);
        Assert.Equal((2.7f, 1.5f), (camera.size, display.LocalScale.X));
        Play(10);
        Assert.Equal((3, 1), (camera.size, display.LocalScale.X));

        // A bump of 1 would shrink the camera to 3 * (1 - 1) = 0, and it is dropped whole: the
        // display does not move either.
        game.AddCameraZoom(1, 0.5f, 0.1f);
        Assert.Equal((3, 1), (camera.size, display.LocalScale.X));
    }

    [Fact]
    public void OnlyShakesAreLeftWhenThePlayerWantsNoZooms()
    {
        SettingController.IsCameraEffectEnable = false;
        game.SetCameraZoom(2, 0);
        game.AddCameraZoom(0.5f, 0.5f, 1);
        game.SetMapZoom(1, 0);
        game.SetCameraHudZoom54(2, 0, Easing.Linear);
        game.SetMainCamZoom46(1, 0);
        Play();
        Assert.Equal((6, 1, 1), (camera.size, stage.LocalScale.X, display.LocalScale.X));

        game.ScreenShakePosition("0.3,1", "0.3");
        Play(3);
        Assert.NotEqual(default, stage.Position);
        Assert.Equal(default, game.mainCamera.Transform.Position);
    }

    [Theory]
    [InlineData(0, 1)]
    [InlineData(0.5f, 1.5f)]
    [InlineData(-2, 1)]
    [InlineData(-3, 0.5f)]
    public void TheStageGrowsByAPartOfItsSize(float zoom, float size)
    {
        // Below zero the size is not 1 + zoom: -2 leaves the stage at 1 and -3 halves it.
        game.SetMapZoom(zoom, 0);
        Assert.Equal(size, stage.LocalScale.X);
    }

    [Fact]
    public void ShakesLeaveEverythingInItsPlaceWhateverComesBetween()
    {
        stage.Position = new Vector2(1, 0);
        game.ScreenShake("0.2,0.5", "0.2,0.5", position: true, rotation: true, scale: false);
        Play(4);
        game.SetMapZoom(0, 0.1f);
        // Starts while the first shake is still running. Were the place to return to read from the
        // shaken stage, it would not end at (1, 0) again.
        game.ScreenShakePosition("0.2,0.5", "");
        Play(20);
        Assert.Equal((new Vector2(1, 0), 0), (stage.Position, stage.Rotation));
        Assert.Equal(default, game.mainCamera.Transform.Position);
    }
}
