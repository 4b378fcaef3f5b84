/*
 * Checks where the won gift stands beside the result screen and that a click on it closes the
 * popup. For each test the constructor starts a driver with a wide window, opens the result scene
 * and shows the reward popup, with waits between so that each step has taken effect. The tests
 * then resize or click and read the popup again.
 */
using Lanternfall.Driving;
using Lanternfall.Engine.Interface;
using Lanternfall.Game.Economy;
using Lanternfall.Game.Songs;

namespace Lanternfall.Game.Tests.Economy;

public sealed class WonBesideTests : IDisposable
{
    private readonly Driver driver = new(new DriverOptions { Width = 1280, Height = 720 });

    public WonBesideTests()
    {
        driver.Wait(1);
        driver.Open(SceneController.SCENE_GAME_RESULT);
        driver.Wait(1);
        Popup.ShowRewardPopup(null, "x3", "", "Tickets");
        driver.Wait(1);
    }

    public void Dispose() => driver.Dispose();

    private static RewardReceivedPopup Popup => RewardSystem.ins.GetRewardReceivedPopup();

    /// <summary>On the screen, which begins at 0.</summary>
    private static Vector2 Thing
    {
        // Worked out anew on each read, so after a resize it gives the new place.
        get
        {
            var gift = Popup.gift!.Transform.Rectangle!;
            return Canvas.Of(gift.GameObject).WorldToScreen(gift.WorldBounds).Center;
        }
    }

    [Fact]
    public void LeapsUpOnTheStageBesideTheScreensAndAboveItsWordsElsewhere()
    {
        // The wide window leaves room beside the screen, and a negative X lies to the left of it.
        Assert.True(Thing.X < 0);

        driver.Resize(540, 960);
        driver.Wait(0.2);
        var name = Popup.nameText!.Rectangle.WorldBounds.Center;
        Assert.Equal(name.X, Thing.X, 1f);
        // Y grows upwards here, so the greater value is the higher place.
        Assert.True(Thing.Y > name.Y);
    }

    [Fact]
    public void AClickOnItPutsItAway()
    {
        driver.World.Input.Mouse.ClickBeside(Thing);
        driver.Wait(0.2);
        Assert.False(Popup.content!.IsActive);
        // The gift is checked apart from the content, because hiding one need not hide the other.
        Assert.False(Popup.gift!.IsActive);
    }
}
