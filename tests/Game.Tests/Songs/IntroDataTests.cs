/*
 * Checks that the intro countdown shows one picture after another and leaves out a first picture
 * that isn't set. The pictures are children of the intro, so the test finds the shown one by its
 * being active.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Songs;

public sealed class IntroDataTests : GameTest
{
    [Theory]
    [InlineData(true, "- first ready set go")]
    [InlineData(false, "- ready set go")]
    public void ShowsOnePictureAStep(bool hasFirst, string expected)
    {
        var intro = new GameObject("intro").Add<IntroData>();
        intro.firstSprite = hasFirst ? Picture("first", intro) : null;
        intro.readySprite = Picture("ready", intro);
        intro.setSprite = Picture("set", intro);
        intro.goSprite = Picture("go", intro);
        var countdown = intro.Preview();
        var shown = new List<string>();
        while (!countdown.IsDone)
        {
            // One name is noted before each Play(25), so the expected text fixes the pace too: a
            // picture that stayed for two turns would be listed twice.
            shown.Add(intro.GameObject.Children.FirstOrDefault(one => one.IsActive)?.Name ?? "-");
            Play(25);
        }
        Assert.Equal(expected, string.Join(" ", shown));
        Assert.Equal(1, intro.goSprite.Get<SpriteRenderer>()!.color.Alpha);
    }

    private static GameObject Picture(string name, IntroData intro)
    {
        var picture = new GameObject(name, intro.GameObject);
        picture.Add<SpriteRenderer>();
        return picture;
    }
}
