using Lanternfall.Driving;
using Lanternfall.Engine.Drawing;
using Lanternfall.Game.Selection;
using Lanternfall.Game.Songs;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Town;

public sealed class StageBesideTests : IDisposable
{
    private readonly Driver driver = new(new DriverOptions { Width = 1280, Height = 720 });

    public void Dispose() => driver.Dispose();

    [Fact]
    public void FollowsTheScreensFromTheSquareThroughAWeekToTheEndOfASong()
    {
        driver.Wait(2);
        Assert.Equal("square", Shown);

        driver.Open(SceneController.SCENE_MODE_SELECT);
        driver.Wait(2);
        ModeSelectController.ins!.OpenStoryAt(2);
        driver.Wait(3);
        Assert.Equal("moss-on-the-chimney", Shown);

        driver.Play("low-tide-lullaby", GameDifficulty.normal, GameMode.FreePlay);
        driver.Wait(8);
        Assert.Null(Shown); // The song has its own.

        DataTransaction.Instance.gameResult = SongResult.WIN;
        driver.Open(SceneController.SCENE_GAME_RESULT);
        driver.Wait(3);
        Assert.Equal("low-tide-lullaby", Shown);
    }

    [Theory]
    [InlineData(540, 960)]
    [InlineData(900, 720)]
    public void ComesOnlyWhereAWideSceneHasRoom(int width, int height)
    {
        driver.Resize(width, height);
        driver.Wait(3);
        Assert.Null(Shown);
    }

    /// <summary>Scenes of another shape would see it otherwise.</summary>
    [Fact]
    public void StandsWhereNoCameraOfAScreenLooks()
    {
        driver.Wait(2);
        var stage = Assert.Single(driver.World.FindAll<MapData>());
        Assert.DoesNotContain(
            driver.World.FindAll<Camera>(),
            camera => camera.View.Contains(stage.Transform.Position)
        );
    }

    /// <summary>Scenes can have stages of their own.</summary>
    private string? Shown =>
        driver
            .World.FindAll<MapData>()
            .SingleOrDefault(stage => stage.GameObject.Scene == driver.World.Scenes.Kept)
            ?.GameObject.Name.Replace("(Clone)", "");
}
