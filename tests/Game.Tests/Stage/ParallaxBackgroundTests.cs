/*
 * Moves a background step by step and checks how far a layer inside it goes.
 */
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class ParallaxBackgroundTests : StageTest
{
    [Theory]
    [InlineData(-1, 0)]
    [InlineData(0, 2)]
    [InlineData(0.5f, 3)]
    public void ALayerFollowsTheStageAsFarAsItsDepthSays(float factor, float moved)
    {
        var root = StartSong().background = new GameObject("background");
        var layer = new GameObject("layer", root).Add<ParallaxBackground>();
        layer.SetValue(factor);
        // One frame passes before the move, so the layer starts from rest. As a child it moves 2
        // anyway, and the factor adds its share: 2 + 0.5 * 2 = 3.
        Play();
        for (int step = 1; step <= 10; step++)
        {
            root.Transform.Position = new Vector2(step * 0.2f, 0);
            Play();
        }
        Assert.Equal(moved, layer.Transform.Position.X, 0.001f);
    }
}
