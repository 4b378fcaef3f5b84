/*
 * Runs an ImageAnimate on a sprite renderer and notes which picture is shown after each frame of
 * 0.02 s.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;
using SkiaSharp;

namespace Lanternfall.Game.Tests.Stage;

public sealed class ImageAnimateTests : GameTest
{
    private static readonly Picture Blank = new(SKImage.Create(new SKImageInfo(1, 1)));
    /// <summary>
    /// All three share one blank picture and differ only as objects, which is enough for
    /// Array.IndexOf.
    /// </summary>
    private static readonly Sprite[] Pictures = [new(Blank), new(Blank), new(Blank)];

    /// <summary>
    /// The first change shows picture 0 again, and time left over is carried on: 0.04 passes 0.033
    /// in frame 2, 0.047 in frame 4, 0.034 in frame 5. At 0.005 there is still only one change a
    /// frame, and 0 stands still.
    /// </summary>
    [Theory]
    [InlineData(false, 0.033f, "0 0 0 1 2 2 2 2 2 2")]
    [InlineData(true, 0.033f, "0 0 0 1 2 2 0 0 1 2")]
    [InlineData(true, 0.005f, "0 1 2 0 1 2 0 1 2 0")]
    [InlineData(true, 0, "0 0 0 0 0 0 0 0 0 0")]
    public void ShowsItsPicturesOneAfterTheOther(bool isLoop, float timeChange, string shown)
    {
        var screen = Make(new ImageAnimate { isLoop = isLoop, timeChange = timeChange });
        var seen = new List<int>();
        for (int frame = 0; frame < 10; frame++)
        {
            Play();
            seen.Add(Array.IndexOf(Pictures, screen.sprite));
        }
        Assert.Equal(shown, string.Join(' ', seen));
    }

    [Fact]
    public void PlaysASequenceByNameOrElseTheUsualOne()
    {
        var press = new ImageAnimateData { name = "press", spriteList = [Pictures[2]] };
        var player = new ImageAnimate { dataList = [press], autoPlay = false };
        var screen = Make(player);
        player.Play("press");
        Assert.Equal(Pictures[2], screen.sprite);
        player.Play("pull");
        Assert.Equal(Pictures[0], screen.sprite);
        player.Stop();
        // Stopping jumps to the last picture of the usual sequence.
        Assert.Equal(Pictures[2], screen.sprite);
        Assert.False(player.isPlaying);
    }

    private static SpriteRenderer Make(ImageAnimate player)
    {
        var screen = new GameObject("screen").Add<SpriteRenderer>();
        // The pictures are set before the player joins the object, so it has them from the start.
        player.spriteList = Pictures;
        screen.GameObject.Add(player);
        return screen;
    }
}
