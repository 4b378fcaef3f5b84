/*
 * Starts the landscape modes without asking for a window size, so the game itself has to make the
 * screen wider than high, then checks that the lanes are in view and that auto play misses
 * nothing.
 */
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Gameplay;

public sealed class WideWindowTests : SongTest
{
    [Theory]
    [InlineData(GameMode.FreePlayLandscape)]
    [InlineData(GameMode.FreePlayNoteUpLandscape)]
    public void TheWindowTurnsAndEveryLaneCanBePressed(GameMode mode)
    {
        Start(mode);

        Assert.True(Driver.World.Screen.Size.X > Driver.World.Screen.Size.Y);
        var lanes = Game.mainCamera.View;
        Assert.All(
            Game.defaulBoxPos,
            place => Assert.InRange(place.Position.X, lanes.Min.X, lanes.Max.X)
        );
        Driver.Auto(true);
        Driver.Wait(14);
        Assert.True(Game.Score.Tally.Perfect > 5);
        Assert.Equal(0, Game.Score.Tally.Miss);
    }
}
