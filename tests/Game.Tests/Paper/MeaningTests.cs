/*
 * Rests the mouse on an icon button and follows the bubble that Means gives it, by looking for
 * labels under the canvas.
 */
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Paper;

namespace Lanternfall.Game.Tests.Paper;

public sealed class MeaningTests : GameTest
{
    [Fact]
    public void ASignIsExplainedOnlyWhileTheMouseRestsOnIt()
    {
        var screen = Screens.AddCanvas("screen");
        var sign = screen.AddIconButton(Icon.Energy, Skin.Paper).Means("Help for your next song");
        sign.At(Anchor.TopRight);
        Play(2);
        var place = Canvas.Of(sign.GameObject).WorldToScreen(sign.Rectangle.WorldBounds);

        World.Input.Mouse.Hover(place.Center);
        // The bubble is still missing after 10 frames and there after 30, so a mouse passing over
        // opens nothing.
        Play(10);
        Assert.Empty(screen.AllInChildren<Label>());
        Play(20);
        var said = Assert.Single(screen.AllInChildren<Label>());
        var bubble = said.GameObject.Parent!.Transform.Rectangle!.WorldBounds;
        // The sign is in the right corner, where a bubble centred on it could stick out.
        Assert.True(bubble.Max.X <= screen.Transform.Rectangle!.WorldBounds.Max.X);

        World.Input.Mouse.Hover(default);
        Play(2);
        Assert.Empty(screen.AllInChildren<Label>());
    }
}
