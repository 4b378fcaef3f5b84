/*
 * Invites a visitor to a canvas, through EventHost or directly, and checks that exactly one Dancer
 * is there at the end.
 */
using Lanternfall.Game.Events;
using Lanternfall.Game.Paper;
using Lanternfall.Game.Stage;

namespace Lanternfall.Game.Tests.Stage;

public sealed class VisitorTests : StageTest
{
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public async Task ComesOnceToAScreenThatWasHiddenMeanwhile(bool isHost)
    {
        var screen = Screens.AddCanvas("screen");
        if (isHost)
            EventHost.Add(screen, "baron", 1);
        else
            screen.AddVisitor("baron", 1);
        Play();
        for (int i = 0; i < 2; i++)
        {
            // The screen is hidden and shown before preloading is awaited; the second round must
            // not bring another dancer.
            screen.SetActive(false);
            screen.SetActive(true);
            await World.Resources.Preloading;
            Play(3);
        }
        Assert.Single(screen.AllInChildren<Dancer>());
    }
}
