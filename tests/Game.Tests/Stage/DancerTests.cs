/*
 * Compares a dancer on a canvas with the singer it holds: the enabled images must show the same
 * sprites in the same order as the singer's renderers, at the same places.
 */
using Lanternfall.Engine.Drawing;
using Lanternfall.Engine.Interface;
using Lanternfall.Engine.Scenes;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class DancerTests : StageTest
{
    /// <summary>Whoever is put together from many parts is seen whole on a screen, each part where it is on a stage.</summary>
    [Theory]
    [InlineData("wick")]
    [InlineData("lustre")]
    public void ShowsAllThatIsSeenOfASinger(string who)
    {
        var dancer = Screens.AddCanvas("screen").AddDancer(who, 1);
        Play(3);
        // Sorted by drawing order, because the images are expected in that order among the
        // children.
        var sprites = dancer
            .singer.GameObject.AllInChildren<SpriteRenderer>()
            .OrderBy(one => one.sortingOrder)
            .ToList();
        var pictures = dancer.GameObject.AllInChildren<Image>().FindAll(one => one.IsEnabled);

        Assert.Equal(
            sprites.ConvertAll(one => one.sprite!.Name),
            pictures.ConvertAll(one => one.Sprite!.Name)
        );
        foreach (var (part, picture) in sprites.Zip(pictures))
        {
            // Both places are taken in local coordinates, the singer's scaled by Dancer.Unit; up
            // to 6 canvas units of difference are let through.
            var place = dancer.singer.Transform.ToLocal(part.Bounds.Center) * Dancer.Unit;
            var shown = dancer.Transform.ToLocal(picture.Transform.Position);
            Assert.Equal(0, (place - shown).Length(), 6f);
        }
    }
}
