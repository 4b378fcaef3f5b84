/*
 * Cuts a sheet into frames by its XML list, and writes the screen to numbered picture files while
 * frames are played.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

/// <summary>From a sheet to its frames, and from an animation to pictures.</summary>
public sealed class SheetTests : GameTest
{
    [Fact]
    public void CutsFramesFromTheTopAndEachPlaceOnce()
    {
        var picture = Picture.Paint(64, 512, _ => { });

        var frames = SheetSpriteConverter.Convert(
            picture,
            """
            <?xml version="1.0"?>
            <TextureAtlas imagePath="singer.png">
              <SubTexture name="idle0" x="10.7" y="0" width="20" height="100" frameX="3"/>
              <SubTexture name="idle1" x="10.2" y="0" width="20" height="100"/>
              <SubTexture name="sing0" x="30" y="112" width="20" height="50"/>
            </TextureAtlas>
            """
        );

        // Both idle entries cut to x = 10 and cover the same place, so only the first is kept.
        Assert.Equal(["idle0", "sing0"], frames.Select(frame => frame.Name));
        // The list counts y from the top, the frames from the bottom: 512 - 0 - 100 = 412 and 512
        // - 112 - 50 = 350.
        Assert.Equal([412, 350], frames.Select(frame => frame.Area.Min.Y));
    }

    /// <summary>
    /// The first has a word where a number belongs, the second is never closed. Any exception will
    /// do, but an empty result will not.
    /// </summary>
    [Theory]
    [InlineData("<a><SubTexture x='left'/></a>")]
    [InlineData("<a>")]
    public void RefusesAListThatMakesNoSense(string xml) =>
        Assert.ThrowsAny<Exception>(() =>
            SheetSpriteConverter.Convert(Picture.Paint(4, 4, _ => { }), xml)
        );

    [Fact]
    public void WritesPicturesAtItsOwnRate()
    {
        World.Renderer.ScreenSize = new(32, 32);
        new GameObject("capture").Add(new AnimationCapture { frameRate = 10 });

        // 0.4 seconds: at once, and whenever more than a tenth has passed.
        Play(20);

        var files = Directory.GetFiles(Path.Combine(World.Data.Path, "AnimationFrames"));
        Assert.Equal(4, files.Length);
        // Numbers start at 0, so the fourth file is 3; the leading zeros let Max find the last one
        // by name.
        Assert.EndsWith("frame_0003.png", files.Max());
    }
}
